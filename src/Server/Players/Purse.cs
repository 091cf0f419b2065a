namespace Server.Players;

/// <summary>Where a player's coins have come from.</summary>
public sealed class Earnings
{
    public Dictionary<string, long> Coins = [];
}

static class Purse
{
    /// <summary>Pays coins that are not a machine's win.</summary>
    /// <param name="source">As the player reads it in the list of his earnings.</param>
    public static void Pay(this Player player, long coins, string source)
    {
        player.Account.Coins += coins;
        Dictionary<string, long> earned = player.Get<Earnings>().Coins;
        earned[source] = earned.GetValueOrDefault(source) + coins;
    }

    /// <summary>The measure of gifts and prizes: it grows with the player's level, as his bets do.</summary>
    public static long Unit(this Player player) => 1000L + 250L * (player.Account.Level - 1);
}
