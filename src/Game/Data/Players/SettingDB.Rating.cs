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
            return;
        Reply reward = root["ad"];
        m_RateBonus = reward.Int("bonus", m_RateBonus);
        TakeIn(reward.Long("bonus"));
        Send(EM_GAMEEVENT.RateUsWindow, reward.Exists ? "1" : "0");
    }

    /// <summary>Back from the store's page: the server grants what it grants.</summary>
    public void F_GetRateUsResult2()
    {
        Log.Info("F_GetRateUsResult2HeHe");
        Post("getReviewBonus", RateBag_CallBack);
    }

    public void RateBag_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    // The level panel calls this when it is clicked; the server has no statistics for it.
    public void F_GetSelfLog() { }

    public void SelfLog_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
