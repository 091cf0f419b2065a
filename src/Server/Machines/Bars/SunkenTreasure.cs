/*
 * Open shuffles the chests and opens them from the front; the running total decides how many more
 * are opened and what multiplies the sum.
 */
namespace Server.Machines.Bars;

/// <summary>Three tokens open twelve chests. The coins that are found reach levels, which add picks and multiply them all.</summary>
sealed class SunkenTreasure : Bar
{
    const int Picks = 4;

    /// <summary>Coins are in half stakes.</summary>
    static readonly (int Coins, int Times, int Picks)[] s_levels = [(12, 2, 2), (22, 3, 2), (34, 5, 0)];
    static readonly int[] s_chests = [1, 1, 1, 2, 2, 2, 3, 3, 4, 5, 6, 10];

    public override Trick[] Tricks => [new("treasure", 280, Open)];

    static void Open(Draft spin)
    {
        long unit = spin.Stake / 2;
        int[] chests = [.. s_chests];
        spin.Random.Shuffle(chests);
        int picks = Picks, level = 0, found = 0;
        // Chests 10, 5, 6, 4, 3, 3, 2, 2 reach 12 at the second, 22 at the fourth and 34 at the
        // last: eight picks, 35 coins, times 5, so 175 units. Past the last level
        // ElementAtOrDefault gives zeros, and the test of level keeps the index in range.
        for (int pick = 0; pick < picks; pick++)
            if ((found += chests[pick]) >= s_levels.ElementAtOrDefault(level).Coins && level < s_levels.Length)
                picks += s_levels[level++].Picks;
        int times = level == 0 ? 1 : s_levels[level - 1].Times;
        spin.Prize += found * times * unit;
        spin.Celebrate(Token);
        spin.Tell(101, $"{List(s_levels.Select(each => $"{each.Coins * unit}-{each.Times}-{each.Picks}"))}_{List(chests.Select(coins => coins * unit))}_{Picks}"
            + $"_{List(Enumerable.Range(0, picks))}_{picks}_{times}_{spin.Prize}");
    }
}
