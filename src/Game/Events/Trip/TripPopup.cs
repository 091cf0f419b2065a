namespace Game.Events.Trip;

/// <summary>A popup of the trip: a row of stages, each a machine with three tasks.</summary>
public abstract class TripPopup : EventPopup
{
    /// <summary>The tag with which a stage's machine is entered.</summary>
    public const string EntryTag = "5";

    /// <summary>Seconds after which a reply is no longer waited for.</summary>
    protected const float Patience = 122;

    public static string TripModule => $"vuderezar{Settings.VuderEzar_Type + 1}";

    protected override string Module => TripModule;

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
