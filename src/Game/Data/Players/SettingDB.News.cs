/*
 * Fetches the inbox news and runs the two steps of the Facebook bonus. F_StartFacebookBonus asks
 * what the bonus is, and its reply stores the bid that F_GetFacebookBonus sends to claim it, so
 * the steps must run in that order. Both replies report through FacebookBonusEvent, whose text
 * tells the outcome. News are asked for at most once in m_differNewTicks after a good reply, and
 * each good reply replaces the whole list.
 */
using System.Xml;

namespace Game.Data.Players;

/// <summary>The inbox news and the bonus of a link shared on Facebook.</summary>
public partial class SettingDB
{
    public class NewInfo
    {
        public int Index;
        public string title = "", info = "";
        public bool HasBtn;
        /// <summary>
        /// HasBtn follows from the presence of "href", so a button can exist while its label is
        /// missing.
        /// </summary>
        public string BtnName = "", Url = "", NewsTime = "0_0_0_0_0_0";
    }

    /// <summary>
    /// The key is the server's own index; F_GetNewByIndex adds 1 to turn a position counted from 0
    /// into it.
    /// </summary>
    public Dictionary<int, NewInfo> m_NewInfo = [];

    /// <summary>Time text of the last timed item; it marks the news as a whole as seen.</summary>
    public string FristIndexId = "0";

    /// <summary>Time of the last reply, and the least time between two requests, in ticks.</summary>
    public long m_LastNewTicks, m_differNewTicks = TimeSpan.FromMinutes(30).Ticks;

    public string m_FacebookBonusCoins = "", m_FacebookBonusBid = "", m_FacebookBonusDesc = "";
    /// <summary>
    /// Written only by a paid claim, so after a refused one it still shows the earlier amount.
    /// </summary>
    public long m_FacebookBonusAddCoins;

    public int V_NewInfoNum => m_NewInfo.Count;
    public string V_FacebookBonusCoins { get => m_FacebookBonusCoins; set => m_FacebookBonusCoins = value; }
    public string V_FacebookBonusBid { get => m_FacebookBonusBid; set => m_FacebookBonusBid = value; }
    public string V_FacebookBonusDesc { get => m_FacebookBonusDesc; set => m_FacebookBonusDesc = value; }
    public long V_FacebookBonusAddCoins { get => m_FacebookBonusAddCoins; set => m_FacebookBonusAddCoins = value; }

    public void F_StartFacebookBonus() => Post("fb", StartFacebookBonus_CallBackEff, ("bid", Phone.FacebookBonusBid));

    public void StartFacebookBonus_CallBackEff(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            MissFacebookBonus();
            return;
        }
        Reply result = root["result"];
        if (result.Exists)
        {
            m_FacebookBonusCoins = result.Text("coins");
            m_FacebookBonusBid = result.Text("bid");
            m_FacebookBonusDesc = result.Text("desc");
        }
        // "0" means the bonus was described, "1" that the reply opened but had no result; in the
        // second case the three texts keep their former values.
        Send(EM_GAMEEVENT.FacebookBonusEvent, result.Exists ? "0" : "1");
    }

    void MissFacebookBonus()
    {
        // A claim that the server refuses sends "3" too, so listeners can't tell the two cases
        // apart by the text.
        Send(EM_GAMEEVENT.FacebookBonusEvent, "3");
        TellIfLost();
    }

    public void F_GetFacebookBonus() => Post("getfb", GetFacebookBonus_CallBackEff, ("bid", m_FacebookBonusBid));

    public void GetFacebookBonus_CallBackEff(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            MissFacebookBonus();
            return;
        }
        Reply result = root["result"];
        bool paid = result.IsTrue("suc");
        if (paid)
        {
            // "gold" is only kept for readers; the amount handed to TakePrize comes from "plg" and
            // is skipped if that can't be read.
            m_FacebookBonusAddCoins = result.Long("gold");
            if (result.Read("plg", out long coins))
                Player.TakePrize(coins);
        }
        Send(EM_GAMEEVENT.FacebookBonusEvent, paid ? "2" : "3");
    }

    public void F_GetAllNews()
    {
        // m_LastNewTicks starts at 0, so the first call passes. After a reply at 12:00, a call at
        // 12:29 does nothing and one at 12:30 posts.
        if (World.Current.WallClock().Ticks - m_LastNewTicks >= m_differNewTicks)
            Post("getNews", newInfo_CallBack);
    }

    public void newInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        // A failed reply leaves the list and the time stamp alone, so the next call isn't held
        // back by it.
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        m_NewInfo.Clear();
        foreach (Reply item in root.All("news"))
        {
            // The current mark is the fallback: items timed "a", none, "b" end with "b", and a
            // reply without items keeps the old mark.
            FristIndexId = item.Text("time", FristIndexId);
            // Assigning by key lets a repeated index replace the earlier item, where Add would
            // throw.
            m_NewInfo[item.Int("index")] = new()
            {
                Index = item.Int("index"),
                title = item.Text("title"),
                info = item.Text("msg").Replace("\\n", "\n"),
                NewsTime = item.Text("time", "0_0_0_0_0_0"),
                HasBtn = item.Has("href"),
                BtnName = item.Text("hreft"),
                Url = item.Text("href"),
            };
        }
        m_LastNewTicks = World.Current.WallClock().Ticks;
        Send(EM_GAMEEVENT.AllNewsOk);
    }

    /// <summary>The item that the server numbered <paramref name="index"/> + 1.</summary>
    public NewInfo? F_GetNewByIndex(int index) => m_NewInfo.Find(index + 1, "新闻没有指定序号，序号为：" + (index + 1));

    /// <summary>There are news that the player hasn't opened.</summary>
    public bool F_IsHasNewsInToday() => FristIndexId != "0" && Stored.Text("InboxTips", "0") != FristIndexId;
}
