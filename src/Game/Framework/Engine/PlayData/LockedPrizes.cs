namespace Game.Framework.Engine.PlayData;

/// <summary>Prizes on cells: coins, or below 0 the number of a jackpot. Some labels have a colour of their own.</summary>
public record LockedPrizes(Dictionary<int, long> Values, Dictionary<int, int> Colors)
{
    /// <summary>Reads items of cell, kind, value and perhaps a colour, joined by "~".</summary>
    public static LockedPrizes Read(PlayText list)
    {
        var prizes = new LockedPrizes([], []);
        foreach (PlayTexts item in list.Items('~'))
        {
            int slot = item[0].Int();
            item[1].Int();
            prizes.Values.Add(slot, item[2].Long());
            if (item.Present(3) is { } color)
                prizes.Colors.Add(slot, color.Int());
        }
        return prizes;
    }
}
