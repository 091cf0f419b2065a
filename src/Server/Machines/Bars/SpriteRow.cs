using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>In free spins tokens fill a row of nine or twelve; every third one makes another symbol wild for the rest of them.</summary>
sealed class SpriteRow(int length) : Bar
{
    const int ForEach = 3;

    static readonly int[] s_turned = [6, 5, 4, 3];

    /// <summary>The number of each row's data.</summary>
    int Type => length == 9 ? 54 : 64;

    public override Trick[] Tricks => [new("sprites", 3, Collect, InFreeSpins: true)];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"{Type}:{(state.FreeLeft > 0 ? Kept(state).Count : 0)}";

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
        int[] cells = spin.Strew(Token, 1, Math.Min(2, length - row.Count));
        spin.Say($"collect{Type}", $"{row.Count += cells.Length}_{List(cells)}");
    }
}
