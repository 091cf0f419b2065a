using System.Xml.Linq;
using Server.Machines.Features;

namespace Server.Machines.Bars;

/// <summary>Tokens are collected on a bar; when it is full, a chest holds one of three jackpots. On some machines diamonds tell which.</summary>
sealed class Chests(bool hasDiamonds) : Bar
{
    const int Needed = 80, Type = 108;

    /// <summary>The jackpots: what they pay in stakes, and how often each is in the chest. Whichever the player doubles is worth the same.</summary>
    static readonly (int Stakes, int Weight)[] s_jackpots = [(7, 9), (21, 3), (63, 1)];

    public override Trick[] Tricks => [new("tokens", 3, spin => Collect(spin, 2)), new(hasDiamonds ? "diamonds" : "chests", 0, Fill)];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        Draft.Entry(Type, Stand(Kept(state)), Jackpots(Kept(state)).Select(jackpot => jackpot.Growth));

    public override void Prepare(Draft spin) => spin.Tell(Type, Stand(Kept(spin.State)));

    static IEnumerable<JackpotWorth> Jackpots(Progress bar) => s_jackpots.Select(jackpot => bar.Promise(jackpot.Stakes, Needed));

    static string Stand(Progress bar) => $"{bar.Count}_{Needed}_{List(Jackpots(bar).Select(jackpot => jackpot.Held))}";

    void Fill(Draft spin)
    {
        Kept(spin.State).Add(Needed - 1 - Kept(spin.State).Count, spin.Stake);
        Collect(spin, 1);
    }

    void Collect(Draft spin, int most)
    {
        Progress bar = Kept(spin.State);
        int[] cells = spin.Strew(Token, 1, most);
        bar.Add(cells.Length, spin.Stake);
        string play = $"{Stand(bar)}_{List(cells.Select(cell => $"{cell}-1"))}";
        if (bar.Count >= Needed)
        {
            int won = spin.Weigh([.. s_jackpots.Select(jackpot => jackpot.Weight)]);
            spin.Prize = bar.Promise(s_jackpots[won].Stakes, Needed).Held * (won == spin.State.ChosenJackpot && !hasDiamonds ? 2 : 1);
            spin.HasJackpot = true;
            bar.Take(Needed);
            play += $"_{won + 1}_{spin.Prize}";
            if (hasDiamonds)
                spin.Tell(47, Covers.Hide(won + 1, 3, 16, spin.Random));
        }
        spin.Tell(Type, play);
    }
}
