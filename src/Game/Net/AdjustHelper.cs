namespace Game.Net;

/// <summary>Tells a campaign which installs it brought. Nothing is sent from a desktop.</summary>
public class AdjustHelper : ViewBase
{
    public bool isEnabled;

    public void Init() => isEnabled = true;

    public void DeferredDeeplinkCallback(string? address) =>
        Log.Info("Deferred deeplink reported!\n" + (address is null ? "Deeplink URL is null!" : "Deeplink URL: " + address));
}
