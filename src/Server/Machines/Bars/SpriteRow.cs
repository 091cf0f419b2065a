using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>In free spins tokens fill a row of nine; every third one makes another symbol wild for the rest of them.</summary>
sealed class SpriteRow : Bar
{
    const int Length = 9, ForEach = 3;

    static readonly int[] s_turned = [6, 5, 4];

    public override Trick[] Tricks => [new("sprites", 3, Collect, InFreeSpins: true)];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"54:{(state.FreeLeft > 0 ? Kept(state).Count : 0)}";

    public override void Prepare(Draft spin)
    {
        if (!spin.IsFreeSpin)
            Kept(spin.State).Clear();
        spin.Put(Symbols.Wild, spin.Find(s_turned[..(Kept(spin.State).Count / ForEach)]));
    }

    void Collect(Draft spin)
    {
        Progress row = Kept(spin.State);
        if (row.Count == Length)
            return;
        int[] cells = spin.PickCells(spin.Random.Next(1, Math.Min(2, Length - row.Count) + 1));      // they hang on other symbols
        spin.Say("collect191", $"{row.Count += cells.Length}_{List(cells)}");
    }
}
