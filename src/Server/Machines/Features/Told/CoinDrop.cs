namespace Server.Machines.Features.Told;

/// <summary>Coins on the symbols fly to a panel of twelve places. Six of them in a spin win the smallest of four jackpots, all twelve the Grand.</summary>
static class CoinDrop
{
    static readonly int[] s_jackpots = [8, 25, 80, 400], s_coins = [6, 8, 10, 12];

    public static string Describe() => Draft.Entry(156, "0,0,0,0", s_jackpots);

    /// <param name="coins">Asks for coins that win nothing, or comes once in so many spins; the same for the jackpots.</param>
    public static void Play(Draft spin, double coins, double jackpots)
    {
        int tier = spin.Comes("jackpot", jackpots) ? spin.Weigh(150, 40, 9, 1) : -1;
        if (tier < 0 && !spin.Comes("coins", coins))
            return;
        int count = tier < 0 ? 1 + spin.Weigh(10, 12, 10, 6, 3) : s_coins[tier];
        long jackpot = tier < 0 ? 0 : s_jackpots[tier] * spin.Stake;
        spin.Show(jackpot, jackpot > 0);
        spin.Tell(156, "0,0,0,0", spin.Pick(count, Enumerable.Range(0, spin.Cells.Length)), tier < 0 ? -1 : tier + 1, jackpot);
    }
}
