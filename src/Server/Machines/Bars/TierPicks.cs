namespace Server.Machines.Bars;

/// <summary>The game in which the player draws his number of picks, and each pick raises one of four jackpots by a step.</summary>
static class TierPicks
{
    /// <summary>For each jackpot what it is worth after one find, two and so on, in stakes.</summary>
    static readonly int[][] s_steps = [[1, 2, 3, 5], [3, 5, 8, 12], [8, 15, 25, 40], [25, 50, 100, 250]];

    /// <summary>How likely a pick finds each of them.</summary>
    static readonly int[] s_weights = [4, 4, 2, 1];

    /// <summary>The game's part of the play data, and what it wins.</summary>
    public static (string Text, long Coins) Play(long stake, Random random)
    {
        int[] options = [3, 4, 5], found = new int[s_steps.Length];
        random.Shuffle(options);
        var finds = new int[options[0]];
        for (int pick = 0; pick < finds.Length; pick++)
            found[finds[pick] = random.Weigh([.. s_weights.Select((weight, tier) => found[tier] < s_steps[tier].Length ? weight : 0)])]++;
        long jackpots = found.Select((count, tier) => count > 0 ? s_steps[tier][count - 1] : 0).Sum() * stake;
        string tables = string.Join('|',
            s_steps.Select(steps => string.Join(',', steps.Select((stakes, step) => $"{step + 1}-{stakes}-{stakes * stake}").Append("0-0-0"))));
        return ($"{tables}_{string.Join(',', finds)}_{options[0]}_{string.Join(',', options)}_{stake}_{jackpots}_{stake + jackpots}", stake + jackpots);
    }

    /// <summary>Three wilds open it.</summary>
    public static void Win(Draft spin)
    {
        (string game, long coins) = Play(spin.Stake, spin.Random);
        spin.Prize += coins;
        spin.Celebrate(Symbols.Wild);
        spin.Tell(103, "0,0,0,0___" + game);
    }
}
