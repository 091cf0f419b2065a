namespace Game.Classic.FeatureBars;

/// <summary>How the bars write amounts.</summary>
public static class Amounts
{
    /// <summary>With two decimals, unless it is whole.</summary>
    public static string Exact(double coins) => Math.Round(coins, 2) % 1 == 0 ? $"{coins:n0}" : $"{coins:n2}";

    /// <summary>Writes what a cell holds: a jackpot by its code -1 to -4, which the chain then pays, or coins.</summary>
    /// <param name="colors">Of the four jackpots, then of coins.</param>
    public static void ShowPrize(Label label, string value, List<Color> colors)
    {
        _ = long.TryParse(value, out long number);
        bool isJackpot = number is >= -4 and <= -1;
        label.Text = isJackpot ? $"{(JackpotTier)(-number - 1)}".ToUpperInvariant() : ReelPlayType.ChangeKM(number);
        label.Color = colors[isJackpot ? (int)-number - 1 : ^1];
        if (isJackpot)
            Slots.V_NowMission.ComJackpotBonusIndex = (int)number;
    }
}
