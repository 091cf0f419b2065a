namespace Game.Net.StandIns;

/// <summary>The service that knows which campaign has brought an install. Here none has: it tells so once, and of each start.</summary>
public static class Attribution
{
    const string Key = "AttributionId", TroubleKey = "AttributionTrouble";

    /// <param name="appToken">By which the service would know the game: never logged.</param>
    public static void Start(string appToken, AdjustHelper listener)
    {
        SavedSettings settings = World.Current.Settings;
        string trouble = settings.Text(TroubleKey);
        bool isInstall = settings.Text(Key) == "";
        if (trouble == "" && isInstall)
            settings.Set(Key, Guid.NewGuid().ToString("N"));
        (string, string?)[] Record(string message) =>
            [("Message", message), ("Timestamp", $"{DateTime.UtcNow:s}"), ("Ad id", settings.Text(Key)), ("JSON response", null)];

        if (trouble != "")
        {
            if (isInstall)
                listener.EventFailureCallback(willRetry: true, Record(trouble));
            listener.SessionFailureCallback(willRetry: true, Record(trouble));
            return;
        }
        if (isInstall)
        {
            listener.EventSuccessCallback(Record("Install tracked"));
            listener.AttributionChangedCallback(("Tracker name", "Organic"), ("Ad id", settings.Text(Key)));
            listener.DeferredDeeplinkCallback(null);
        }
        listener.SessionSuccessCallback(Record("Session tracked"));
    }
}
