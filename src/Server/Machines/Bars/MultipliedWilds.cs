namespace Server.Machines.Bars;

/// <summary>Wilds that multiply the spin's win, and four jackpots that come out of nothing.</summary>
sealed class MultipliedWilds() : JackpotBar(103, hasMini: true)
{
    public override Trick[] Tricks => [new("times", 45, Multiply), new("surprise", 170, Surprise), new("tiers", 1500, TierPicks.Win)];

    /// <summary>The two multipliers are multiplied with each other.</summary>
    static void Multiply(Draft spin)
    {
        spin.DrawPlain(() => spin.Count(Symbols.Wild) is 1 or 2 && spin.Win is > 0.5 and < 3);
        foreach ((int cell, int type) in spin.Find(Symbols.Wild).Zip([105, 104]))
        {
            int times = spin.OneOf(2, 2, 3, 3, 5);
            spin.Times *= times;
            spin.Tell(type, $"{cell}_{times}");
        }
    }

    void Surprise(Draft spin)
    {
        int tier = DrawTier(spin);
        spin.Tell(901, $"{-tier - 1}_{Award(spin, tier)}");
    }
}
