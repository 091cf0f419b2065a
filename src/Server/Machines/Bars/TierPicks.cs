namespace Server.Machines.Bars;

/// <summary>The game in which the player draws his number of picks, and each pick raises one of four jackpots by a step.</summary>
static class TierPicks
{
    /// <summary>For each jackpot what it is worth after one find, two and so on, in stakes.</summary>
    static readonly int[][] s_steps = [[1, 2, 3, 5], [3, 5, 8, 12], [8, 15, 25, 40], [25, 50, 100, 250]];

    /// <summary>What a pick may find; no jackpot is in it more often than it has steps.</summary>
    static readonly int[] s_finds = [0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 3];

    /// <summary>The game's part of the play data, and what it wins.</summary>
    public static (string Text, long Coins) Play(long stake, Random random)
    {
        int[] options = [3, 4, 5], finds = [.. s_finds];
        random.Shuffle(options);
        random.Shuffle(finds);
        finds = finds[..options[0]];
        long jackpots = finds.CountBy(tier => tier).Sum(found => s_steps[found.Key][found.Value - 1]) * stake;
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
