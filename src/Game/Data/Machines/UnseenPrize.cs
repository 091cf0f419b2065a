namespace Game.Data.Machines;

/// <summary>
/// What the last spin has brought, when its lines aren't all. The balance has it at once, but a wheel or a game still has to show it: who
/// leaves in the middle of that is told at the next start.
/// </summary>
public static class UnseenPrize
{
    const string Key = "UnseenPrize";

    /// <summary>What goes on at the next visit tells its win itself.</summary>
    static readonly string[] s_goesOn = ["free", "newfree", "freerst", "selfree", "game"];

    static SavedSettings Saved => Engine.World.Current.Settings;

    /// <summary>Takes the balance out of a spin's result.</summary>
    public static void TakeBalance(Reply result)
    {
        long before = Player.V_GetNowPoint;
        Player.TakeBalance(result);
        long brought = Player.V_GetNowPoint - before, lines = result.Split("line", '|').Each(',').Sum(win => win.Long(3));
        if (brought <= lines || s_goesOn.Any(result.Has))
        {
            Forget();
            return;
        }
        Saved.Set(Key, $"{Machine.Title}^{brought}");
        Saved.Save();
    }

    /// <summary>The machine is at rest: all has been shown.</summary>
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
