namespace Game.Lobby;

/// <summary>The lobby. It asks the server for the news, offers the popups that are due and keeps everything fresh.</summary>
public partial class ScenceView : ViewBase, EventHandler
{
    /// <summary>Covers the lobby while its news are asked for.</summary>
    public Node? CheckMisInfoBg;

    /// <summary>Holds the list of machines.</summary>
    public Node? ScencePanelFather;

    public ScrollPanel? ScenceDraggablePanel;

    /// <summary>Atlases whose pictures a machine has replaced.</summary>
    public List<Atlas> slotsAtlasArr = [];

    PhoneHelper Phone => m_ControlMgr.m_PhoneHelper;
    DBManager Data => m_ControlMgr.m_DBMgr;
    LevelDB Player => Data.m_LvDB;
    SettingDB Marks => Data.m_SettingDB;
    GlobalDB Global => Data.globalDB;
    AlertManager Popups => m_ControlMgr.m_AlertMgr;

    protected override void OnStart()
    {
        safeUseDB();
        CheckMisInfoBg?.SetActive(true);
        ForgetMachine();
        Phone.canAutoLoad = true;
        if (World.Settings.Has(PlayerPicture.Shown))
        {
            Player.InfoAvatar = World.Settings.Text(PlayerPicture.Shown);
            SetIcon();
        }
        Phone.HasCheckMission = false;
        SyncMissionAndPay(false);
        foreach (Atlas atlas in slotsAtlasArr)
            atlas.Texture = null;
        foreach (EM_GAMEEVENT id in s_events)
            RegisterEventHandle(id, this);
        if (Player.V_isNew)
            Player.V_isNew = Popups.F_ShowAlert(EM_AlertStyle.WelcomeBonus);        // which counts the first coins in
        ShowVipInfo();
        ShowBackground();
        PlayBGSound();
        if (Marks.V_NoviceTips == 0)
            Marks.SaveNoviceTipsInfo();
        ResumeVideo();
        Phone.CheckAppNum();
        if (Global.EnterHighRollerFromGame)
            HideVideoButton();
        Data.m_ShopDB.F_SendPendingPurchase();
    }

    protected override void OnDestroy()
    {
        UnregisterObjEvent(this);
        StopBGSound();
        m_BGSound = null;
    }

    void ForgetMachine()
    {
        SlotsMachineDB slots = Data.m_slotsDB;
        slots.M_RandomActivityType = Data.m_RaceDB.M_RandomActivityType = "";
        slots.UockSpin = slots.HasCollectIconJackPot = slots.HasCollectWild = slots.HasTopCollect = false;
        slots.m_hasOnceJackPotCollect = slots.m_hasCollectSprite = false;
        slots.FullScreenHeight = 1560;
    }

    /// <summary>The game was closed while a video ran: its reward is still to come.</summary>
    void ResumeVideo()
    {
        const string Running = "HasPlayAd";
        if (!World.Settings.Has(Running))
            return;
        Phone.ClickAdType = World.Settings.Text(Running);
        Marks.V_NoAlertCoins = "1";
        World.Settings.Delete(Running);
        World.Settings.Save();
    }
}
