using System.Xml;

namespace Game.Data.Players;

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
    public int TasksOpenLvl = -1, TournamentsOpenLvl;

    public int AmazingSlotStatus, AmazingSlotDay;

    /// <summary>What a running promotion makes of the hourly bonus and of its waiting time.</summary>
    public int TimeBonusActivity = 1, TimeCostActivity = 1;

    public PlayerPay V_PlayerPay => m_PlayerPayInfo;
    public DayBonusPay V_PlayerDayPayBonus => m_PlayerDayBonus;

    /// <param name="isCollect">1 collects the bonus, 0 only asks for its state.</param>
    public void F_GetUserCollect(int isCollect) => Post("getSlotClaim", UserCollect_CallBack, ("stu", isCollect));

    /// <summary>A failed request also ends in an event: the collect button waits for it.</summary>
    public void UserCollect_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        Open(xml, tmpXmlDoc, out Reply root);
        Reply claim = root["playerclaim"];
        if (claim.Exists)
        {
            TakeHourlyBonus(claim);
            TakeDayBonus(claim);
        }
        AnnounceHourlyBonus(claim);
        m_PlayerPayInfo.m_GetPay = 0;
        if (m_PlayerDayBonus.Bonus > 0)
            GetRactType_CallBack(xml, tmpXmlDoc);
        Send(EM_GAMEEVENT.TimeTurntableOk);
    }

    void TakeHourlyBonus(Reply claim)
    {
        PlayerPay pay = m_PlayerPayInfo;
        pay.m_coolPayTime = claim.Int("claimtime", pay.m_coolPayTime);
        pay.m_PassTime = claim.Int("lasttime", pay.m_PassTime);
        pay.m_PayInterval = claim.Int("onetime", pay.m_PayInterval);
        pay.m_PartPay = claim.Float("onegold", pay.m_PartPay);
        pay.m_GetPay = claim.Long("bonus");
        pay.m_stu = claim.Int("stu") == 1;
        pay.propDetails = PropDetail.ReadAll(claim);
        pay.m_Progress = claim.Float("progress");
        m_bagNum = claim.Int("bagnum", m_bagNum);
    }

    void TakeDayBonus(Reply claim)
    {
        DayBonusPay day = m_PlayerDayBonus;
        if (claim.Has("megagold"))
            day.dayBonus = [.. claim.Text("megagold").Split(',')];
        day.Bonus = claim.Long("bonus", day.Bonus);
        day.VipBonus = claim.Float("vipBonus", 1);
        if (day.VipBonus == 0)
            day.VipBonus = 1;
        day.gold = claim.Long("gold", day.gold);
        if (m_NowPoint < day.gold)
            Log.Info($"{m_NowPoint}工资");
        if (claim.Has("gold") && m_PlayerPayInfo.m_GetPay > 0)
            TakePrize(day.gold);
        else if (claim.Has("gold"))
            m_told = day.gold;
        if (claim.Has("extragold"))
            day.dayBonus2 = [.. claim.Text("extragold").Split(',')];
        if (claim.Split("extraprice", '_') is { Count: > 0 } price)
            (day.Pid2, day.Price2, day.Rate2) = (price[0], price[1], price[2]);
    }

    void AnnounceHourlyBonus(Reply claim)
    {
        PlayerPay pay = m_PlayerPayInfo;
        if (!claim.Exists || pay.m_stu && pay.m_GetPay < 1)
        {
            Send(EM_GAMEEVENT.CollectNotOk, claim.Exists ? "0" : null);
            return;
        }
        Send(EM_GAMEEVENT.CollectOk, !claim.Has("extragold") ? "0" : pay.m_stu ? "2" : "1");
        if (pay.m_GetPay > 0)
            Phone.F_LocalGcm(pay.m_coolPayTime);
    }

    public void DailyTasksOpenLvl_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out Reply root))
        {
            TasksOpenLvl = root["dailyTasksOpenLvl"].Int("lvl", -1);
            TournamentsOpenLvl = root["dailyTasksOpenLvl"].Int("tournaments", TournamentsOpenLvl);
        }
    }

    public void AmazingSlotInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply slot = root["amazingSlot"];
        AmazingSlotStatus = slot.Int("status", AmazingSlotStatus);
        AmazingSlotDay = slot.Int("days", AmazingSlotDay);
    }

    public void F_SendCoin() => Post("sendCoin", SendCoin_CallBack, ("type", "1"));

    public void SendCoin_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out Reply root))
            TakePrize(root["result"].Long("plg", m_NowPoint));
        else
            TellIfLost();
    }
}
