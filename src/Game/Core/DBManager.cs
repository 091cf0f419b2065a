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
}
