namespace Server.Machines.Bars;

/// <summary>Two birds make two reels wild, or one of them some cells.</summary>
sealed class TwoBirds : Bar
{
    public override Trick[] Tricks => [new("birds", 170, Dive), new("swoop", 170, Swoop)];

    static void Swoop(Draft spin)
    {
        spin.Wilds.AddRange(spin.PickCells(3));
        spin.Say("isWildCh", List(spin.Wilds));
    }

    static void Dive(Draft spin)
    {
        int[] reels = spin.Pick(2, Enumerable.Range(0, 5));
        spin.Wilds.AddRange(reels.SelectMany(spin.Reel));
        spin.Tell(51, List(reels));
    }
}
