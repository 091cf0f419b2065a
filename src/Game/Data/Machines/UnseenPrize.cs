namespace Game.Data.Machines;

/// <summary>
/// What the last spin or pick game has won, when its lines aren't all. The balance has it at once, but a wheel or a game still has to show
/// it: who leaves in the middle of that is told in the lobby.
/// </summary>
public static class UnseenPrize
{
    /// <summary>Others may play on the same device.</summary>
    static string Key => "UnseenPrize" + Player.Identity;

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

    /// <summary>All has been shown.</summary>
    public static void Forget()
    {
        if (!Saved.Has(Key))
            return;
        Saved.Delete(Key);
        Saved.Save();
    }

    /// <summary>Title and words of the message; null when there is nothing to tell.</summary>
    public static string? Take()
    {
        var prize = new Fields(Saved.Text(Key), '^', Key);
        Forget();
        return prize.Any ? $"WELCOME BACK!^Your last spin on {prize[0]} has brought you {prize.Long(1):n0} coins." : null;
    }
}
