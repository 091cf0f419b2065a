using System.Xml;

namespace Game.Data.Player;

/// <summary>The reward for rating the app in the store.</summary>
public partial class SettingDB
{
    public int m_RateBonus;
    public long V_RateCoins;

    public int V_RateBonus { get => m_RateBonus; set => m_RateBonus = value; }

    public void F_GetRateUsResult() { }

    public void RateBonus_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void F_GetRateUsResult2() { }

    // The level panel calls this when it is clicked; the server has no statistics for it.
    public void F_GetSelfLog() { }
}
