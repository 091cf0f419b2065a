namespace Game.Core;

/// <summary>The data hub on the root: owns the data objects and the built-in tables, and switches scenes.</summary>
public partial class DBManager : ViewBase
{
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

    /// <summary>Only in edition 900.</summary>
    public MirethVersionDB? m_MirethVersionDB;

    public StringInfoConfig m_StringConfig = null!;
    public RewardInfoConfig m_RewardConfig = null!;
    public RuleInfoConfig m_RuleConfig = null!;

    // the machine being entered, set by whoever starts entering it

    public int Packindex;

    /// <summary>Its name, which is the key of its sounds and textures.</summary>
    public string PackName = "";

    /// <summary>Its name, "_" and its IconType.</summary>
    public string PackNameRes = "";

    /// <summary>Its package, below the data folder.</summary>
    public string PackPath = "";

    /// <summary>The folder of everything that the game stores.</summary>
    public string V_ResPath => World.DataFolder;

    /// <summary>The folder of files that come with the game.</summary>
    public string V_StreamPath => World.BuiltInFolder;

    public string F_GetStrById(int id) => m_StringConfig?.F_GetStrById(id) ?? "";
}
