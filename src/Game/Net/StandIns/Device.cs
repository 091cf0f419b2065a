namespace Game.Net.StandIns;

/// <summary>Who this installation is.</summary>
public static class Device
{
    const string Key = "DeviceId";

    /// <summary>Made at the first start and kept: the guest's account hangs on it.</summary>
    public static string Id
    {
        get
        {
            SavedSettings settings = World.Current.Settings;
            if (!settings.Has(Key))
            {
                settings.Set(Key, Guid.NewGuid().ToString("N"));
                settings.Save();
            }
            return settings.Text(Key);
        }
    }
}
