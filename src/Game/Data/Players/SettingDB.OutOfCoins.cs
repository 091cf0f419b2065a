/*
 * Takes in the offers for a player who is short of coins, the settings for ads, and the places
 * where interstitials are due. NotEnoughCoinsInfo_CallBack reads the packs and, for each "event"
 * in the reply, passes the same text on to Video777_CallBack for the ad part.
 * Interstitials_CallBack works on its own and rebuilds the list of places. Only a change of the
 * free-coins flag's source raises an event here; the rest is read from the fields.
 */
using System.Xml;

namespace Game.Data.Players;

/// <summary>What the server offers a player without coins, and where ads may interrupt.</summary>
public partial class SettingDB
{
    public class NotEnoughCoinsInfo
    {
        /// <summary>One entry for each pack in every list: product id, coins, VIP points, price, extra share, boosters.</summary>
        public List<string> info = [], coins = [], points = [], prices = [];
        /// <summary>
        /// -1 where the pack names no extra share, which keeps that apart from a stated 0.
        /// </summary>
        public List<float> mores = [];
        public int ifShopFirst;
        public bool IfAd;
        public List<List<PropDetail>> propDetailsLs = [];
    }

    /// <summary>
    /// The object stays the same while its lists are replaced, so hold on to the object and not to
    /// one of its lists.
    /// </summary>
    public NotEnoughCoinsInfo m_notEnoughCoinsInfo = new();
    public int m_notEnoughCoinId;

    /// <summary>1 opens the shop, 2 the offer box.</summary>
    public int m_ifShopFirst;

    public bool m_IfAd;
    public string m_ifRebate = "";
    public List<string> m_advertiser = [];

    /// <summary>Places where an interstitial is due; each is used up once.</summary>
    public List<string> InterstitialAD = [];

    public bool hasMallFreeCoins;

    public int V_NotEnoughCoinId => m_notEnoughCoinId;
    public int V_IfShopFirst => m_ifShopFirst;
    public bool V_IfAd => m_IfAd;
    public string V_ifRebate => m_ifRebate;

    public void NotEnoughCoinsInfo_CallBack(string xml)
    {
        Log.Info(xml);
        Open(xml, null, out Reply root);
        // With several events the last one wins; with none, the flags keep their former values.
        foreach (Reply happening in root.All("event"))
        {
            // The field and the record hold the same value and must be set together, as readers
            // use either.
            m_ifShopFirst = m_notEnoughCoinsInfo.ifShopFirst = happening.Int("flag");
            m_IfAd = m_notEnoughCoinsInfo.IfAd = happening.Int("isAd") == 1;
            Video777_CallBack(xml);
        }
        // All six lists come from this one, so position i means the same pack in each; a reply
        // without "pay" empties them.
        List<Reply> packs = [.. root.All("pay")];
        m_notEnoughCoinsInfo.info = [.. packs.Select(pack => pack.Text("pid"))];
        m_notEnoughCoinsInfo.coins = [.. packs.Select(pack => pack.Text("value"))];
        m_notEnoughCoinsInfo.prices = [.. packs.Select(pack => pack.Text("price"))];
        m_notEnoughCoinsInfo.points = [.. packs.Select(pack => pack.Text("vippo"))];
        m_notEnoughCoinsInfo.mores = [.. packs.Select(pack => pack.Float("more", -1))];
        m_notEnoughCoinsInfo.propDetailsLs = [.. packs.Select(pack => PropDetail.ReadAll(pack))];
    }

    public void Video777_CallBack(string xml)
    {
        Log.Info("Video777：" + xml);
        // The pattern binds video only if the element exists, so a reply without it changes
        // nothing.
        if (!Open(xml, null, out Reply root) || root["video"] is not { Exists: true } video)
            return;
        m_ifRebate = video.Text("rebate");
        Player.beforegameAd = video.Text("beforegame", "false");
        // Without "advertiser" the networks chosen before stay in force.
        if (video.Has("advertiser"))
            m_advertiser = Player.ChooseAdNetwork(video.Text("advertiser"));
    }

    /// <summary>
    /// Takes no index in spite of its name and returns the shared record, not a copy.
    /// </summary>
    public NotEnoughCoinsInfo F_GetNotEnoughCoinsByIndex() => m_notEnoughCoinsInfo;

    /// <summary>A reply without places closes them all.</summary>
    public void Interstitials_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        // Cleared only once the reply has opened, so a failed one keeps the places still due.
        InterstitialAD.Clear();
        // Places without a type are skipped and repeats are logged: "a", "a", "b" leaves "a" and
        // "b", so no place comes up twice.
        foreach (Reply place in root.All("interstitials/interstitial").Where(place => place.Has("type")))
            if (InterstitialAD.Contains(place.Text("type")))
                Log.Error("收到重复的广告任务index:" + place.Text("type"));
            else
                InterstitialAD.Add(place.Text("type"));

        // Without a value the flag keeps its state and no event is sent.
        if (!root["hasMallFreeCoins"].Has("value"))
            return;
        hasMallFreeCoins = root["hasMallFreeCoins"].IsTrue("value");
        Send(EM_GAMEEVENT.RefreshPropPerformance);
    }
}
