namespace Game.Data.Machines;

/// <summary>
/// What the last spin or pick game has won, when its lines aren't all. The balance has it at once, but a wheel or a game still has to show
/// it: who leaves in the middle of that is told in the lobby. So is at the next start who ends the game before any other prize has been shown.
/// </summary>
public static class UnseenPrize
{
    /// <summary>Others may play on the same device.</summary>
    static string Key => "UnseenPrize" + Player.Identity;

    /// <summary>Coins that have come in beside the machine's, and that the screen doesn't show yet.</summary>
    static string AwaitedKey => "UnseenCoins" + Player.Identity;

    static long Awaited
    {
        get => Number(Saved.Text(AwaitedKey));
        set
        {
            if (value == Awaited)
                return;
            if (value == 0)
                Saved.Delete(AwaitedKey);
            else
                Saved.Set(AwaitedKey, $"{value}");
            Saved.Save();
        }
    }

    /// <summary>What goes on at the next visit tells its win itself.</summary>
    static readonly string[] s_goesOn = ["free", "newfree", "freerst", "selfree", "game"];

    static SavedSettings Saved => Engine.World.Current.Settings;

    /// <summary>Notes what the machine has paid for a spin. Badges and the like, paid with the same reply, have windows of their own.</summary>
    public static void Note(Reply spin)
    {
        long won = spin.Long("won"), lines = spin.Split("line", '|').Each(',').Sum(win => win.Long(3));
        if (spin.Has("freerst") && spin.Long("free") == 0)
            Note(spin.Split("freerst").Long(1));        // the total of free spins, which are over
        else
            Note(won > lines && !s_goesOn.Any(spin.Has) ? won : 0);
    }

    /// <summary>Takes the balance and the news out of a pick game's result, and notes its prize.</summary>
    public static void TakeGame(Reply game)
    {
        if (game.Read("gold", out long balance))
            Player.F_SetPlayerPoint(balance);
        SpinReaders.HandOn("", game.Document, SpinReaders.GameReaders);
        Note(game.Long("win"));
    }

    public static void Note(long coins)
    {
        if (coins == 0)
        {
            Forget();
            return;
        }
        Saved.Set(Key, $"{Machine.Title}^{coins}");
        Saved.Save();
    }

    /// <summary>The machine has shown it.</summary>
    public static void Forget()
    {
        if (!Saved.Has(Key))
            return;
        Saved.Delete(Key);
        Saved.Save();
    }

    /// <summary>The balance has coins that a window is still to show; below 0 they count up now.</summary>
    public static void Await(long coins) => Awaited = Math.Max(0, Awaited + coins);

    /// <summary>Awaited coins that no window of this game is still to bring.</summary>
    static long WithoutWindow => Math.Max(0, Awaited - CoinsToCome);

    /// <summary>They have been seen, or never will be.</summary>
    public static void Settle()
    {
        if (!Popups.HasPopups)
            Awaited -= WithoutWindow;
    }

    /// <summary>The game starts, or the player has to log in again, before they could be shown.</summary>
    public static void Begin()
    {
        long coins = WithoutWindow;
        if (coins == 0)
            return;
        Saved.Set(Key, $"^{coins + Noted.Long(1)}");
        Awaited -= coins;
    }

    static Fields Noted => new(Saved.Text(Key), '^', Key);

    /// <summary>Title and words of the message; null when there is nothing to tell.</summary>
    public static string? Take()
    {
        Fields prize = Noted;
        Forget();
        string what = prize[0] == "" ? "prize" : $"spin on {prize[0]}";
        return prize.Any ? $"WELCOME BACK!^Your last {what} has brought you {prize.Long(1):n0} coins." : null;
    }
}
