using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Big wilds fly in. In free spins tokens fill twelve marks, and every fourth makes a reel wild for the rest of them, from the right.</summary>
sealed class FlyingBlocks : Bar
{
    const int Marks = 12, Given = 2, ForEach = 4;

    public override Trick[] Tricks =>
        [new("blocks", 118, spin => spin.Say("chunkIconChange", $"{Symbols.Wild}_{Land(spin)}")), new("marks", 3, Collect, InFreeSpins: true)];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        $"109:{(state.FreeLeft > 0 ? $"{Kept(state).Count}_{List(WildReels(Kept(state)))}" : "")}";

    /// <summary>Some blocks, in the words of the protocol: size-cells, the lowest left one first.</summary>
    public static string Choose(Draft spin, out int[] cells)
    {
        (int Reel, int Width, int Height)[] blocks = spin.OneOf<(int, int, int)[]>(
            [(1, 2, 2)], [(2, 2, 2), (0, 1, 1)], [(1, 1, 3), (3, 1, 1)], [(2, 1, 3), (3, 2, 2)], [(2, 3, 3)]);
        int[][] covered = [.. blocks.Select(block =>
        {
            int row = spin.Random.Next(spin.Rows - block.Height + 1);
            return Enumerable.Range(block.Reel, block.Width).SelectMany(reel => spin.Reel(reel).Skip(row).Take(block.Height)).ToArray();
        })];
        cells = [.. covered.SelectMany(block => block)];
        return string.Join('|', blocks.Zip(covered, (block, its) => $"{block.Width}*{block.Height}-{List(its)}"));
    }

    public static string Land(Draft spin)
    {
        string blocks = Choose(spin, out int[] cells);
        spin.LetWin(spin.Put(Symbols.Wild, cells));
        return blocks;
    }

    static IEnumerable<int> WildReels(Progress marks) => Enumerable.Range(0, marks.Count / ForEach).Select(number => 4 - number);

    public override void Prepare(Draft spin)
    {
        Progress marks = Kept(spin.State);
        marks.Count = spin.IsFreeSpin ? Math.Max(Given, marks.Count) : 0;
        spin.Put(Symbols.Wild, WildReels(marks).SelectMany(spin.Reel));
    }

    void Collect(Draft spin)
    {
        Progress marks = Kept(spin.State);
        if (marks.Count == Marks)
            return;
        int[] cells = spin.Strew(Token, 1, Math.Min(2, Marks - marks.Count));
        marks.Count += cells.Length;
        spin.TurnWild(WildReels(marks).SelectMany(spin.Reel));      // a reel that turns now is wild before the wins are shown
        spin.Tell(109, $"{marks.Count}_{List(cells)}_{List(WildReels(marks))}");
    }
}
