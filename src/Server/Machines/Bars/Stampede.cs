namespace Server.Machines.Bars;

/// <summary>A herd runs over the reels: all of a low symbol or two turn wild. In free spins up to four symbols become the best one.</summary>
sealed class Stampede : Bar
{
    const int Best = 1;

    public override Trick[] Tricks => [new("stampede", 9, Run, InFreeSpins: true), new("herd", 260, TurnAll)];

    static void TurnAll(Draft spin)
    {
        int[] symbols = spin.Pick(spin.OneOf(1, 2), [7, 8, 9, 10]);
        spin.Tell(120, symbols.Length, symbols, spin.TurnWild(spin.Find(symbols)));
    }

    static void Run(Draft spin)
    {
        int[] symbols = spin.Pick(spin.OneOf(1, 1, 1, 2, 2, 2, 3, 4), [2, 3, 4, 5]);
        spin.Tell(121, $"{List(symbols)}_{List(spin.Put(Best, spin.Find(symbols)))}_{Best}_1");
    }
}
