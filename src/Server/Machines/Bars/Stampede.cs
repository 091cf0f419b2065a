namespace Server.Machines.Bars;

/// <summary>A herd runs over the reels: all of a low symbol or two turn wild. In free spins up to four symbols become the best one.</summary>
sealed class Stampede : Bar
{
    const int Best = 1;

    public override Trick[] Tricks => [new("stampede", 11, Run, InFreeSpins: true), new("herd", 290, TurnAll)];

    static void TurnAll(Draft spin)
    {
        if (Pick(spin, spin.OneOf(1, 2), 7, 8, 9, 10) is { Length: > 0 } symbols)
            spin.Tell(120, symbols.Length, symbols, spin.TurnWild(spin.Find(symbols)));
    }

    static void Run(Draft spin)
    {
        if (Pick(spin, spin.OneOf(1, 1, 1, 2, 2, 2, 3, 4), 2, 3, 4, 5) is { Length: > 0 } symbols)
            spin.Tell(121, $"{List(symbols)}_{List(spin.Put(Best, spin.Find(symbols)))}_{Best}_1");
    }

    /// <summary>Among those that have landed: the game names them.</summary>
    static int[] Pick(Draft spin, int count, params int[] symbols) => spin.Pick(count, symbols.Intersect(spin.Cells));
}
