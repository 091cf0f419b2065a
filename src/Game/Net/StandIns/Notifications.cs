namespace Game.Net.StandIns;

/// <summary>Reminders that a phone would show. A desktop shows none: only the player's choice is kept.</summary>
public static class Notifications
{
    const string Key = "Notifications";

    public static bool Allowed
    {
        get => World.Current.Settings.Int(Key, 1) == 1;
        set => World.Current.Settings.Set(Key, value ? 1 : 0);
    }

    public static void Remind(int seconds) => Log.Info($"The bonus is ready in {seconds} s");

    public static void Clear() { }
}
