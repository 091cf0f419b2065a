namespace Game.Lobby.Events;

/// <summary>In a machine: gives the modules of the events that run the look that the server asks for, and lets go of the others.</summary>
[Unused("each event looks after its own art: EventArt")]
public class SceneModuleActivityMgr_pre : ViewBase
{
    public SimpleModuleSkinHelper? vuderEzarSkinMgr, razizIvezeSkinMgr, vezazevOdeviSkinMgr, thanksgivingDaySkinMgr;

    protected override void OnCreate()
    {
        if (DB.IsInGameScene)
            UpdateSkins();
    }

    public void UpdateSkins()
    {
        bool onTrip = DB.IsInVuderEzarModel;
        if (DB.IsInHallScene ? Settings.VuderEzarState : onTrip)
            UpdateVuderEzarSkin();
        else
            ReleaseVuderEzar();
        // the trip has the machine for itself
        Choose(!onTrip && Settings.vezazevOdeviData.status == 1, UpdateAmazingMath, ReleaseAmazingMath);
        Choose(!onTrip && Settings.beachStatus == 1, UpdateRazizIvezeSkin, ReleaseRazizIveze);
        Choose(!onTrip && Settings.thanksgivingData.status == 1, UpdateThanksgiveingDaySkin, ReleaseThanksgiveingDay);
    }

    static void Choose(bool runs, Action dress, Action release) => (runs ? dress : release)();

    public void UpdateVuderEzarSkin() => Dress(vuderEzarSkinMgr, Settings.VuderEzar_Type);

    public void UpdateRazizIvezeSkin() => Dress(razizIvezeSkinMgr, Settings.razizIvezeType);

    public void UpdateThanksgiveingDaySkin() => Dress(thanksgivingDaySkinMgr, Settings.thanksgivingData.type);

    public void UpdateAmazingMath() => Dress(vezazevOdeviSkinMgr, 0);

    public void ReleaseVuderEzar() => Release(ref vuderEzarSkinMgr);

    public void ReleaseRazizIveze() => Release(ref razizIvezeSkinMgr);

    public void ReleaseAmazingMath() => Release(ref vezazevOdeviSkinMgr);

    public void ReleaseThanksgiveingDay() => Release(ref thanksgivingDaySkinMgr);

    static void Dress(SimpleModuleSkinHelper? module, int type)
    {
        if (module.Exists() && type is (0 or 1))
            module.SwitchSkin(type + 1);
    }

    static void Release(ref SimpleModuleSkinHelper? module)
    {
        if (!module.Exists())
            return;
        module.Release();
        module.Node.Destroy();
        module = null;
    }
}
