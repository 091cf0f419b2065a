namespace Server.Machines.Bars;

/// <summary>A figure hops over the reels and leaves wilds, some of which spread to their neighbours. In free spins a wheel multiplies each win.</summary>
sealed class Jumper : Bar
{
    const int Hop = 0, Plain = 1, Spreading = 2;

    public override Trick[] Tricks => [new("jump", 76, Jump)];

    public override void Prepare(Draft spin)
    {
        if (spin.IsFreeSpin)
            spin.Tell(110, $"{spin.Times = spin.OneOf(1, 1, 2, 2, 3, 5)}");
    }

    static void Jump(Draft spin)
    {
        int[] cells = spin.PickCells(3);
        spin.Random.Shuffle(cells);
        int[] kinds = [Plain, spin.OneOf(Hop, Plain, Plain), spin.OneOf(Plain, Spreading, Spreading)];
        spin.LetWin(spin.Put(Symbols.Wild, cells.Zip(kinds, (cell, kind) => kind switch { Hop => [], Plain => [cell], _ => Around(spin, cell) })
            .SelectMany(wilds => wilds)));
        spin.Say("frog", $"{cells[0]}-{cells[1]}_{kinds[1]},{cells[2]}_{kinds[2]}");
    }

    static int[] Around(Draft spin, int cell) => [.. Enumerable.Range(0, spin.Cells.Length)
        .Where(other => Math.Abs(other / spin.Rows - cell / spin.Rows) + Math.Abs(other % spin.Rows - cell % spin.Rows) <= 1)];
}
