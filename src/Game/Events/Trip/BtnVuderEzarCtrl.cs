namespace Game.Events.Trip;

public class BtnVuderEzarCtrl : EventButtonSkin
{
    protected override string Module => TripPopup.TripModule;
}
