namespace Server.Machines.Bars;

/// <summary>Two birds make two reels wild.</summary>
sealed class TwoBirds : Bar
{
    public override Trick[] Tricks => [new("birds", 120, Dive)];

    static void Dive(Draft spin)
    {
        int[] reels = spin.Pick(2, Enumerable.Range(0, 5));
        spin.Wilds.AddRange(reels.SelectMany(spin.Reel));
        spin.Tell(51, List(reels));
    }
}
