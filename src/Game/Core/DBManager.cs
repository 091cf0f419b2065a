using Game.Net;
using Game.Resources;
using Game.Resources.Startup;

namespace Game.Core;

/// <summary>The data hub on the root: owns the data objects and the built-in tables, and switches scenes.</summary>
public partial class DBManager : ViewBase
{
    /// <summary>Frame-rate display.</summary>
    public FpsGUI? fpsGUI;

    /// <summary>The developers' panel, until the game has started.</summary>
    [Unused("the boot scene of a test build has the panel")]
    public ServerSelec_pre? serverSet;

    /// <summary>Mirror the log into a file.</summary>
    public bool OutLogOpen;

    public LevelDB m_LvDB = null!;
    public MissionDB m_MissionDB = null!;
    public SlotsMachineDB m_slotsDB = null!;
    public RedoubleDB m_RedoubleDB = null!;
    public SettingDB m_SettingDB = null!;
    public SDKCtrl m_SDKCtrl = null!;
    public RaceDB m_RaceDB = null!;
    public ShopDB m_ShopDB = null!;
    public FriendGiftDB m_FriendGiftDB = null!;
    public VIPDB m_VipDB = null!;
    public BagDB m_BagDB = null!;
    public PropDB m_PropDB = null!;
    public GlobalDB globalDB = null!;
    public GameFlow m_GameFlow = null!;

    /// <summary>How far the host has led the player; only in edition 900.</summary>
    public MirethVersionDB? m_MirethVersionDB;

    public StringInfoConfig m_StringConfig = null!;
    public RewardInfoConfig m_RewardConfig = null!;
    public RuleInfoConfig m_RuleConfig = null!;

    // the machine being entered, set by whoever starts entering it

    public int Packindex;

    /// <summary>The machine's name, which is the key of its sounds and textures.</summary>
    public string PackName = "";

    /// <summary>The machine's name, "_" and its IconType.</summary>
    public string PackNameRes = "";

    /// <summary>Path of the machine's package, below the data folder.</summary>
    public string PackPath = "";

    /// <summary>The folder of everything that the game stores.</summary>
    public string V_ResPath => World.DataFolder;

    /// <summary>The folder of files that come with the game.</summary>
    public string V_StreamPath => World.BuiltInFolder;

    public int V_ScreenW => (int)World.ScreenSize.X;

    public int V_ScreenH => (int)World.ScreenSize.Y;

    protected override void OnCreate()
    {
        Log.Info("进入程序");
        World.Keep(Node);
        World.SceneLoaded += () => Invoke(nameof(ExpectNext), 0.1f);        // the scene itself is seen first
        CreatConfigDB();
        (m_SDKCtrl = new()).F_InitData();
        CreatGameDB();
        if (serverSet.OrNull() is { Node.Active: true } panel)
            panel.SetInfo();
        serverSet = null;
        SetFpsShowState(Phone.showFps);
    }

    void CreatConfigDB()
    {
        m_StringConfig = new();
        m_StringConfig.F_LoadConfig();
        m_RewardConfig = new();
        m_RuleConfig = new();
        m_RuleConfig.F_LoadConfig();
    }

    /// <summary>In this order: each may use those before it while it is initialised, and none that follows.</summary>
    void CreatGameDB()
    {
        (m_LvDB = new()).F_InitData();
        (m_MissionDB = new()).F_InitData();
        (m_slotsDB = new()).F_InitData();
        (m_RedoubleDB = new()).F_InitData();
        (m_SettingDB = new()).F_InitData();
        (m_RaceDB = new()).F_InitData();
        (m_ShopDB = new()).F_InitData();
        (m_FriendGiftDB = new()).F_InitData();
        (m_VipDB = new()).F_InitData();
        (m_BagDB = new()).F_InitData();
        (m_PropDB = new()).F_InitData();
        ModulesResManager.Instance.Init();
        (globalDB = new()).Init();
        (m_GameFlow = new()).F_InitData();
        if (IsMirethvaleReel)
            m_MirethVersionDB = new();
    }

    protected override void OnStart()
    {
        if (OutLogOpen)
            WaitForOutLog();
    }

    public void WaitForOutLog() => Node.Add<OutLog>();

    public void SetFpsShowState(bool show)
    {
        if (fpsGUI.Exists())
            fpsGUI.Node.SetActive(show);
    }

    public string F_GetStrById(int id) => m_StringConfig?.F_GetStrById(id) ?? "";

    /// <summary>Prepares the machine being entered.</summary>
    public void InitSlots()
    {
        m_slotsDB = new(m_slotsDB);
        m_slotsDB.F_InitSlots(m_slotsDB.m_NowMission);
    }
}
