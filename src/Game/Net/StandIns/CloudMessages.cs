namespace Game.Net.StandIns;

/// <summary>The service that brings messages to phones. It gives this device a token like a phone's; its only message says so.</summary>
public static class CloudMessages
{
    const string Key = "PushToken", TroubleKey = "PushTrouble";

    /// <summary>Tells what the device lacks for the service; nothing when it can start.</summary>
    public static void Check(Action<string> done) => done(World.Current.Settings.Text(TroubleKey));

    /// <param name="messageReceived">Gets the sender and the text.</param>
    public static void Listen(Action<string> tokenReceived, Action<string, string> messageReceived)
    {
        bool isNew = World.Current.Settings.Text(Key) == "";
        if (isNew)
            World.Current.Settings.Set(Key, Guid.NewGuid().ToString("N"));
        tokenReceived(World.Current.Settings.Text(Key));
        if (isNew)
            messageReceived("push service", "This device is registered");
    }
}
