namespace Server.Machines.Bars;

/// <summary>Three, four or five reels in a row that are full of roses win a jackpot.</summary>
sealed class RoseReels() : JackpotBar(79, hasMini: false)
{
    public override Trick[] Tricks => [new("roses", 170, Win), new("buds", 25, spin => spin.Put(Emblem, spin.Reel(spin.Random.Next(5))))];

    void Win(Draft spin)
    {
        int tier = DrawTier(spin);
        int[] reels = [.. Enumerable.Range(spin.Random.Next(3 - tier), 3 + tier)];
        spin.Put(Emblem, reels.SelectMany(spin.Reel));
        Award(spin, tier);
        Tell(spin, List(reels), tier);
    }
}
