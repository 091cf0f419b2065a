/*
 * Starts Attribution with this object as the receiver and logs what the callbacks are given.
 * Attribution, event and session records go through Write, while the ad id and the deep link are
 * logged directly.
 */
using Game.Net.StandIns;

namespace Game.Net;

/// <summary>Starts the service that tells a campaign which installs it has brought, and writes down what it says.</summary>
public class AdjustHelper : ViewBase
{
    public bool isEnabled;

    public void Init()
    {
        // The flag follows the call, so an exception in Start leaves isEnabled unchanged.
        Attribution.Start(Text(70019), this);
        isEnabled = true;
        Log.Info("Attribution has started");
    }

    public void AttributionChangedCallback(params (string Label, string? Value)[] record) => Write("Attribution changed!", record);

    public void EventSuccessCallback(params (string Label, string? Value)[] record) => Write("Event tracked successfully!", record);

    /// <summary>
    /// WillRetry is put behind the record's own fields and is never null, so it is logged last, as
    /// True or False.
    /// </summary>
    public void EventFailureCallback(bool willRetry, params (string Label, string? Value)[] record) =>
        Write("Event tracking failed!", [.. record, ("WillRetry", $"{willRetry}")]);

    public void SessionSuccessCallback(params (string Label, string? Value)[] record) => Write("Session tracked successfully!", record);

    public void SessionFailureCallback(bool willRetry, params (string Label, string? Value)[] record) =>
        Write("Session tracking failed!", [.. record, ("WillRetry", $"{willRetry}")]);

    public void HandleGooglePlayId(string adId) => Log.Info("Google Play Ad ID = " + adId);

    public void DeferredDeeplinkCallback(string? address) =>
        Log.Info("Deferred deeplink reported!\n" + (address is null ? "Deeplink URL is null!" : "Deeplink URL: " + address));

    /// <summary>
    /// The heading is logged even when the record is empty. A null value gets no line, but an empty
    /// one does: ("A", "") gives "A: ".
    /// </summary>
    static void Write(string heading, (string Label, string? Value)[] record)
    {
        Log.Info(heading);
        foreach ((string label, string? value) in record)
            if (value != null)
                Log.Info($"{label}: {value}");
    }
}
