namespace Server.Machines.Bars;

/// <summary>Coins land on symbols; now and then they open the game in which a jackpot has to be found three times.</summary>
sealed class LuckyCoins() : JackpotBar(165, hasMini: true)
{
    public override Trick[] Tricks => [new("coin-game", 68, Open), new("coins", 5, spin => Tell(spin, Coins(spin, 1)))];

    static string Coins(Draft spin, int least) => List(spin.PickCells(least + spin.Random.Next(3)));

    void Open(Draft spin)
    {
        int tier = DrawTier(spin);
        Tell(spin, Coins(spin, 3), Award(spin, tier), List(Features.Covers.Hide(tier + 1, 4, 12, spin.Random)));
    }
}
