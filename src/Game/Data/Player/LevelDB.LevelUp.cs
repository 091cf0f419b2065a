using System.Xml;

namespace Game.Data.Player;

/// <summary>The last level-up, kept until the chain after the spin has shown it.</summary>
public partial class LevelDB
{
    public bool m_IsLvUped, m_GetLvUpBonue;
    public long m_LvUpBouns;
    public float V_LvUpGetBonusVipMult = 1;
    public float m_NewBetCanUse = -1;
    public string m_LvUpOpenMission = "";
    public string V_LevelspecialLvBonus = "0";
    public string V_LeveltaskOpen = "false", V_LeveltournamenOpen = "false";
    public int V_LevelVipPoint;

    /// <summary>Offer that the next shop request asks for.</summary>
    public string? V_LevelShop;

    public string AmazingCardUnLock = "false";
    public bool AmazingCardUnLockCard;

    /// <summary>Machines whose download was interrupted, the latest first.</summary>
    public List<string> m_NextOpenMission = [];

    public bool V_IsLvUped { get => m_IsLvUped; set => m_IsLvUped = value; }
    public bool V_GetLvUpBonue { get => m_GetLvUpBonue; set => m_GetLvUpBonue = value; }
    public long V_LvUpGetBonus => m_LvUpBouns;
    public float V_NewBet => m_NewBetCanUse;
    public string V_LvUpOpenMission => m_LvUpOpenMission;
    public List<string> V_NextOpenMission { get => m_NextOpenMission; set => m_NextOpenMission = value; }

    public void F_Insert(string machine)
    {
        if (!m_NextOpenMission.Contains(machine))
            m_NextOpenMission.Insert(0, machine);
    }

    public void F_GetUserCanLevelUp() { }

    public void CanLevelUp_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
