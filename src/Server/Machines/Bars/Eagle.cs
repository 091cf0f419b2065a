using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The eagle multiplies a win. A token in free spins saves another choice of free spins, which follows them.</summary>
sealed class Eagle : Bar
{
    public override Trick[] Tricks => [new("soar", 170, Multiply), new("save", 0, Save, InFreeSpins: true)];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"89:{List(state.Bars.SavedBets)}";

    static void Multiply(Draft spin)
    {
        spin.DrawSmallWin();
        spin.Tell(86, $"{spin.Times = spin.OneOf(5, 5, 5, 5, 5, 8, 8, 8, 18, spin.OneOf(18, 38, 38, 88))}");
    }

    /// <summary>Once in four rounds, however long the player has chosen to make them.</summary>
    public override void Review(Draft spin)
    {
        if (spin.IsFreeSpin && spin.IsPlain && spin.IsAsked("") && spin.OnceIn(4 * spin.State.FreeAll))
            Save(spin);
    }

    static void Save(Draft spin)
    {
        spin.Strew(Token, 1, 1);
        spin.State.Bars.SavedBets.Add(spin.State.Bet);
        spin.Tell(89, List(spin.State.Bars.SavedBets));
    }
}
