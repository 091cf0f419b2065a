using System.Xml.Linq;
using Server.Machines.Features;

namespace Server.Machines.Bars;

/// <summary>The feature bars of a classic machine, as its file names them.</summary>
sealed class BarSet(Machine machine, string names)
{
    readonly Bar[] m_bars = [.. names.Split(' ').Select(FeatureList.CreateBar)];

    public IEnumerable<Trick> Tricks => m_bars.SelectMany(bar => bar.Tricks);

    /// <param name="asked">The name of a trick, the symbols to show, or anything else.</param>
    public Draft Play(MachineState state, string asked, DateTime now, Random random)
    {
        var spin = new Draft(machine, state, asked, now, random);
        bool isGiven = asked.Contains(',') && state.Bars.Running == "";
        if (isGiven)
            spin.Cells = Machine.Numbers(asked);
        else
            spin.Draw();

        Trick[] tricks = [.. Tricks.Where(trick => trick.InFreeSpins == spin.IsFreeSpin)];
        string wanted = state.Bars.Running != "" ? state.Bars.Running : asked;
        Trick? played = Array.Find(tricks, trick => trick.Name == wanted)
            ?? (asked == "" && spin.IsPlain ? Array.Find(tricks, trick => spin.OnceIn(trick.Every)) : null);
        spin.GoOn("", false);
        if (played != null)
            spin.DrawPlain();
        foreach (Bar bar in m_bars)
            bar.Prepare(spin);
        played?.Play(spin);
        foreach (Bar bar in m_bars)
            bar.Review(spin);
        return spin;
    }

    /// <summary>What they say when the game asks between spins.</summary>
    public string? Query(MachineState state, long bet, DateTime now) =>
        m_bars.Select(bar => bar.Query(state, bet, now)).FirstOrDefault(play => play != null);

    /// <summary>Their play data for the lobby.</summary>
    public string[] Describe(MachineState state, XElement entry) => [.. m_bars.Select(bar => bar.Describe(machine, state, entry)).OfType<string>()];
}
