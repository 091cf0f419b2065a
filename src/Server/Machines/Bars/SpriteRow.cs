using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>In free spins tokens fill a row of nine or twelve; every third one makes another symbol wild for the rest of them.</summary>
sealed class SpriteRow(int length) : Bar
{
    const int ForEach = 3;

    static readonly int[] s_turned = [6, 5, 4, 3];

    /// <summary>Tokens of the short row leave the symbol that they come with.</summary>
    bool HangsOnSymbols => length == 9;

    public override Trick[] Tricks => [new("sprites", 3, Collect, InFreeSpins: true)];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        $"{(length == 9 ? 54 : 64)}:{(state.FreeLeft > 0 ? Kept(state).Count : 0)}";

    public override void Prepare(Draft spin)
    {
        if (!spin.IsFreeSpin)
            Kept(spin.State).Clear();
        spin.Put(Symbols.Wild, spin.Find(s_turned[..(Kept(spin.State).Count / ForEach)]));
    }

    void Collect(Draft spin)
    {
        Progress row = Kept(spin.State);
        if (row.Count == length)
            return;
        int count = spin.Random.Next(1, Math.Min(2, length - row.Count) + 1);
        int[] cells = HangsOnSymbols ? spin.PickCells(count) : spin.Strew(Token, count, count);
        spin.Say(HangsOnSymbols ? "collect191" : "collect64", $"{row.Count += cells.Length}_{List(cells)}");
    }
}
