/*
 * Handles the rating reward and, beside it, the figures on the way to the next machine. Each F_
 * method posts a request and names the callback for its reply. RateBonus_CallBack takes in the
 * coins and SelfLog_CallBack fills m_SelfLog; both send their event on failure too, so a waiting
 * window gets an answer.
 */
using System.Xml;

namespace Game.Data.Players;

/// <summary>The reward for rating the app in the store.</summary>
public partial class SettingDB
{
    public int m_RateBonus;
    public long V_RateCoins;

    public int V_RateBonus { get => m_RateBonus; set => m_RateBonus = value; }

    public void F_GetRateUsResult()
    {
        Log.Info("F_GetRateUsResultHeHe");
        Post("getRateBonus", RateBonus_CallBack);
    }

    public void RateBonus_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            (Player.V_IfRate, RateBonus) = ("0", "");       // he may try again
            Send(EM_GAMEEVENT.RateUsWindow, "lost");
            return;
        }
        Reply reward = root["ad"];
        m_RateBonus = reward.Int("bonus", m_RateBonus);
        TakeIn(reward.Long("bonus"));
        // "1" means that the reply held an ad element, "0" that it opened without one; "lost"
        // above stands for a reply that didn't open.
        Send(EM_GAMEEVENT.RateUsWindow, reward.Exists ? "1" : "0");
    }

    /// <summary>Back from the store's page: the server grants what it grants.</summary>
    public void F_GetRateUsResult2()
    {
        Log.Info("F_GetRateUsResult2HeHe");
        Post("getReviewBonus", RateBag_CallBack);
    }

    public void RateBag_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    /// <summary>Asks for the road to the next machine, which the level panel shows.</summary>
    public void F_GetSelfLog() => Post("getSelfLog", SelfLog_CallBack);

    public void SelfLog_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        bool hasRoad = Open(xml, tmpXmlDoc, out Reply root);
        if (hasRoad)
        {
            Reply road = root["road"];
            (m_SelfLog.MyLevel, m_SelfLog.LeftLevel, m_SelfLog.RightLevel) = (road.Int("lv"), road.Int("left"), road.Int("right"));
            (m_SelfLog.LeftName, m_SelfLog.RightName) = (road.Text("leftName"), road.Text("rightName"));
            (m_SelfLog.NextLevelExp, m_SelfLog.NextLevelBonus, m_SelfLog.NextLevelBet) =
                ($"{road.Long("exp"):n0}", $"{road.Long("bonus"):n0}", $"{road.Long("bet"):n0}");
        }
        // Sent last, so that m_SelfLog is filled when listeners read it; with "0" it still holds
        // what was there before.
        Send(EM_GAMEEVENT.SelfLog, hasRoad ? "1" : "0");
    }
}
