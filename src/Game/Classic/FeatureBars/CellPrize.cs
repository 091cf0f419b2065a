namespace Game.Classic.FeatureBars;

/// <summary>What a bar lays on a cell.</summary>
public static class CellPrize
{
    /// <summary>Writes it: a jackpot by its code -1 to -4, which the chain then pays, or coins.</summary>
    /// <param name="colors">Of the four jackpots, then of coins.</param>
    public static void Show(Label label, string value, List<Color> colors)
    {
        _ = long.TryParse(value, out long number);
        bool isJackpot = number is >= -4 and <= -1;
        label.Text = isJackpot ? $"{(JackpotTier)(-number - 1)}".ToUpperInvariant() : FunctionUtil.ChangeKM(number);
        label.Color = colors[isJackpot ? (int)-number - 1 : ^1];
        if (isJackpot)
            Machine.ComJackpotBonusIndex = (int)number;
    }
}
