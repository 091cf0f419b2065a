namespace Server.Machines.Bars;

/// <summary>Two birds make two reels wild, or one of them some cells.</summary>
sealed class TwoBirds : Bar
{
    public override Trick[] Tricks => [new("birds", 170, Dive), new("swoop", 170, Swoop)];

    static void Swoop(Draft spin) => spin.Say("isWildCh", spin.TurnWild(spin.PickCells(3)));

    static void Dive(Draft spin)
    {
        int[] reels = spin.Pick(2, Enumerable.Range(0, 5));
        spin.TurnWild(reels.SelectMany(spin.Reel));
        spin.Tell(51, List(reels));
    }
}
