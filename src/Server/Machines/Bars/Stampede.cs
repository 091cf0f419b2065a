namespace Server.Machines.Bars;

/// <summary>In free spins a herd runs over the reels, and up to four symbols become the best one.</summary>
sealed class Stampede : Bar
{
    const int Best = 1;

    public override Trick[] Tricks => [new("stampede", 9, Run, InFreeSpins: true)];

    static void Run(Draft spin)
    {
        int[] symbols = spin.Pick(spin.OneOf(1, 1, 1, 2, 2, 2, 3, 4), [2, 3, 4, 5]);
        spin.Tell(121, $"{List(symbols)}_{List(spin.Put(Best, spin.Find(symbols)))}_{Best}_1");
    }
}
