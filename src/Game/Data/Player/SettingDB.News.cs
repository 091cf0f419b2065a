using System.Xml;

namespace Game.Data.Player;

/// <summary>The inbox news and the bonus of a link shared on Facebook.</summary>
public partial class SettingDB
{
    public class NewInfo
    {
        public int Index;
        public string title = "", info = "";
        public bool HasBtn;
        public string BtnName = "", Url = "", NewsTime = "0_0_0_0_0_0";
    }

    public Dictionary<int, NewInfo> m_NewInfo = [];

    /// <summary>Time text of the last timed item; it marks the news as a whole as seen.</summary>
    public string FristIndexId = "0";

    /// <summary>Time of the last reply, and the least time between two requests, in ticks.</summary>
    public long m_LastNewTicks, m_differNewTicks = TimeSpan.FromMinutes(30).Ticks;

    public string m_FacebookBonusCoins = "", m_FacebookBonusBid = "", m_FacebookBonusDesc = "";
    public long m_FacebookBonusAddCoins;

    public int V_NewInfoNum => m_NewInfo.Count;
    public string V_FacebookBonusCoins { get => m_FacebookBonusCoins; set => m_FacebookBonusCoins = value; }
    public string V_FacebookBonusBid { get => m_FacebookBonusBid; set => m_FacebookBonusBid = value; }
    public string V_FacebookBonusDesc { get => m_FacebookBonusDesc; set => m_FacebookBonusDesc = value; }
    public long V_FacebookBonusAddCoins { get => m_FacebookBonusAddCoins; set => m_FacebookBonusAddCoins = value; }

    public void F_StartFacebookBonus() { }

    public void StartFacebookBonus_CallBackEff(string xml, XmlDocument? tmpXmlDoc) { }

    public void F_GetFacebookBonus() { }

    public void GetFacebookBonus_CallBackEff(string xml, XmlDocument? tmpXmlDoc) { }

    public void F_GetAllNews() { }

    public void newInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public NewInfo? F_GetNewByIndex(int index) => null;

    public bool F_IsHasNewsInToday() => false;
}
