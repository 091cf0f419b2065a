using System.Xml;

namespace Game.Data.Player;

public partial class LevelDB
{
    /// <summary>The hourly bonus, which fills part by part.</summary>
    public class PlayerPay
    {
        /// <summary>Seconds for the whole bonus, since the last collect, and for one part.</summary>
        public int m_coolPayTime, m_PassTime, m_PayInterval;

        public float m_PartPay;

        /// <summary>Coins just paid; only set while `CollectOk` is being sent.</summary>
        public long m_GetPay;

        /// <summary>The reply answers a collect, not a query.</summary>
        public bool m_stu;

        public float m_Progress;
        public List<PropDetail>? propDetails;
    }

    /// <summary>The day's bonus and the extra bonus that can be bought with it.</summary>
    public class DayBonusPay
    {
        public List<string> dayBonus = [];
        public int day;
        public long Bonus;
        public float VipBonus;
        public long gold;
        public List<string> dayBonus2 = [];
        public string Pid2 = "", Price2 = "", Rate2 = "";
    }

    public PlayerPay m_PlayerPayInfo = new();
    public DayBonusPay m_PlayerDayBonus = new();

    /// <summary>Level from which daily tasks are offered, -1 for never.</summary>
    public int TasksOpenLvl = -1;

    public int AmazingSlotStatus, AmazingSlotDay;

    /// <summary>What a running promotion makes of the hourly bonus and of its waiting time.</summary>
    public int TimeBonusActivity = 1, TimeCostActivity = 1;

    public PlayerPay V_PlayerPay => m_PlayerPayInfo;
    public DayBonusPay V_PlayerDayPayBonus => m_PlayerDayBonus;

    public void F_GetUserCollect(int isCollect) { }

    public void UserCollect_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void DailyTasksOpenLvl_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void AmazingSlotInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void F_SendCoin() { }

    public void SendCoin_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
