namespace Server.Machines.Bars;

/// <summary>Two birds make two reels wild, or one of them some cells.</summary>
sealed class TwoBirds : Bar
{
    public override Trick[] Tricks => [new("birds", 190, Dive), new("swoop", 182, Swoop)];

    static void Swoop(Draft spin) => spin.Say("isWildCh", spin.LetWin(spin.TurnWild(spin.PickCells(3))));

    static void Dive(Draft spin)
    {
        int[] reels = spin.Pick(2, Enumerable.Range(0, 5));
        spin.LetWin(spin.TurnWild(reels.SelectMany(spin.Reel)));
        spin.Tell(51, List(reels));
    }
}
