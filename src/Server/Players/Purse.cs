namespace Server.Players;

/// <summary>How many coins a player has got from where.</summary>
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
        if (coins == 0)
            return;
        Dictionary<string, long> earned = player.Get<Earnings>().Coins;
        earned[source] = earned.GetValueOrDefault(source) + coins;
    }

    /// <summary>The measure of gifts and prizes: it grows with the player's level, as his bets do.</summary>
    public static long Unit(this Player player) => UnitAt(player.Account.Level);

    /// <summary>What a spin at the usual bet costs, more or less.</summary>
    public static long UsualStake(this Player player) => StakeOf(player.Unit());

    public static long StakeOf(long unit) => 5 * unit;

    public static long UnitAt(int level) => 1000L + 250L * (level - 1);
}
