/*
 * Takes in four kinds of offer, each from its own reply or part of one, and keeps the latest of
 * each for the views. The random offer runs from F_GetRandomAct through GetRandomActInfo_CallBack
 * to TakeOfferValue, and ActiveOk2 is sent once the record is filled. The other offers raise no
 * event here, so views read their fields. Records are mostly updated in place: what a reply leaves
 * out may still hold the value of an earlier offer, except in TakeInboxOffers, which overwrites
 * all its fields.
 */
using System.Numerics;
using System.Xml;

namespace Game.Data.Players;

/// <summary>Single offers: the random offer, the first buy, the first purchase, and the pack in the inbox.</summary>
public partial class SettingDB
{
    public class ActivityInfo2
    {
        public string Id = "";
        /// <summary>
        /// The type decides which parts of the record TakeOfferValue fills; check it before reading
        /// Pid, Price or Coins.
        /// </summary>
        public int index, type;
        public string ActiveImgAdd = "", CloseImgAdd = "", GotoImgAdd = "", GotoUrl = "";

        /// <summary>Places of the buttons and labels: x, y, width, height.</summary>
        public Vector4 CloseInfo, GotoInfo, CoinsInfo, PriceInfo;

        public string Pid = "", Coins = "", Price = "";
        public List<int> ActType = [];
        public List<PropDetail> propDetails = [];
    }

    public class FirstPurchInfo
    {
        public string BG = "", ID = "";
        /// <summary>
        /// The four lists run in parallel: position 2 in each belongs to the same pack. Anything
        /// that sorts or filters one must do so to all.
        /// </summary>
        public List<string> Pid = [], Coins = [], Price = [], vippo = [];
        public List<PropDetail>? propDetails;
    }

    /// <summary>
    /// Static, so all SettingDB objects share it, and it is refilled rather than replaced: a view
    /// that holds on to it sees the next offer's values.
    /// </summary>
    public static ActivityInfo2 m_RActiveInfo = new();

    /// <summary>The random offer was closed before its reply came: drop that reply.</summary>
    public bool StopRandomCallBack;

    /// <summary>Empty while there is no first-buy offer.</summary>
    public string FiristBuy_pid = "";
    public long FirstBuy_value, FirstBuy_vippo, FirstBuy_remainder;
    public float FirstBuy_price, FirstBuy_percent;
    /// <summary>
    /// Null until a reply has carried a first-buy offer.
    /// </summary>
    public List<PropDetail>? FirstBuy_propDetails;

    public FirstPurchInfo m_PurchInfo = new();

    /// <summary>The inbox's offers to buy and to play; none while there is none.</summary>
    public string? V_BagPid, V_BagValue, V_BagPrice, V_BagContent, V_VpiPoint, V_BagPayLeftTime;
    public string? V_BagPlayId, V_BagPlayName, V_BagPlayContent, V_BagLeftTime;

    public FirstPurchInfo V_PurchInfo { get => m_PurchInfo; set => m_PurchInfo = value; }

    internal void TakeInboxOffers(Reply machine, Reply pack)
    {
        V_RateCoins = 0;
        // The null fallback turns a missing attribute into null, so an absent offer also wipes
        // what the call before had stored.
        V_BagPlayId = machine.Text("id", null);
        V_BagPlayName = machine.Text("name", null);
        V_BagPlayContent = machine.Text("content", null);
        V_BagLeftTime = machine.Text("leftTime", null);
        V_BagPid = pack.Text("pid", null);
        V_BagValue = pack.Text("value", null);
        V_BagPrice = pack.Text("price", null);
        V_BagContent = pack.Text("content", null);
        V_VpiPoint = pack.Text("vippo", null);
        // A pack without a "leftTime" gets the default of Text here instead of null; null is kept
        // for the case of no pack.
        V_BagPayLeftTime = pack.Exists ? pack.Text("leftTime") : null;
    }

    public void F_GetRandomAct(IReadOnlyDictionary<string, object> fields) =>
        Web.F_PostInfoGetResult("rAct", fields, GetRandomActInfo_CallBack, false);

    public void GetRandomActInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        // One flag drops one reply and is then used up. Set it only while a request is under way,
        // or it swallows the reply to a later one.
        if (StopRandomCallBack)
        {
            StopRandomCallBack = false;
            return;
        }
        Log.Info("活动信息xml：" + xml);
        // The result of Open isn't tested; offer.Exists below decides whether there is anything to
        // take.
        Open(xml, tmpXmlDoc, out Reply root);
        Reply offer = root["activity"];
        // Stored before the Exists check, so a reply without an activity still changes the type
        // while the other fields keep the former offer.
        m_RActiveInfo.type = offer.Int("type");
        if (!offer.Exists)
            return;
        m_RActiveInfo.Id = offer.Text("id");
        m_RActiveInfo.ActiveImgAdd = offer.Text("bg");
        m_RActiveInfo.GotoImgAdd = offer.Text("btn");
        m_RActiveInfo.CloseImgAdd = offer.Text("close");
        m_RActiveInfo.GotoInfo = Layout.Rectangle(offer, "btnp");
        m_RActiveInfo.CloseInfo = Layout.Rectangle(offer, "closep");
        m_RActiveInfo.CoinsInfo = Layout.Rectangle(offer, "p1");
        m_RActiveInfo.PriceInfo = Layout.Rectangle(offer, "p2");
        // Needs the new type, which must therefore be set before this call.
        TakeOfferValue(offer.Split("value", '_'));
        m_RActiveInfo.propDetails = PropDetail.ReadAll(offer);
        // Sent last, so that listeners find the whole record filled.
        Send(EM_GAMEEVENT.ActiveOk2);
    }

    /// <summary>What each kind of offer holds; what it doesn't name stays from the offer before.</summary>
    void TakeOfferValue(Fields value)
    {
        List<string> dayBonus = Player.V_PlayerDayPayBonus.dayBonus;
        // A type without a case changes nothing. The fields of "value" are joined by "_", and
        // their order differs from case to case.
        switch (m_RActiveInfo.type)
        {
            // "p1_4.99_1000" gives Pid "p1", Price "4.99" and Coins "1000".
            case 1:
                (m_RActiveInfo.Pid, m_RActiveInfo.Price, m_RActiveInfo.Coins) = (value[0], value[1], value[2]);
                break;
            // "4.99_1000" gives price and coins; the Pid isn't touched.
            case 2:
                (m_RActiveInfo.Price, m_RActiveInfo.Coins) = (value[0], value[1]);
                break;
            // "5,10,15" becomes three day bonuses. The list is cleared first, as AddRange would
            // otherwise append to the former offer's.
            case 3:
                dayBonus.Clear();
                dayBonus.AddRange(value.Split(0, ',').Texts());
                break;
            case 4:
                m_RActiveInfo.Coins = value[0];
                break;
            // "1000_5,10,15" gives Coins "1000" and three day bonuses.
            case 5:
                m_RActiveInfo.Coins = value[0];
                dayBonus.Clear();
                dayBonus.AddRange(value.Split(1, ',').Texts());
                break;
        }
    }

    public void FirstBuy_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply offer = root["first"];
        // The reply opened but has no offer: the empty pid marks that. A reply that fails to open
        // leaves the offer standing.
        if (!offer.Exists)
        {
            FiristBuy_pid = "";
            FirstBuy_value = FirstBuy_vippo = FirstBuy_remainder = 0;
            FirstBuy_price = 0;
            return;
        }
        // Each current value is its own fallback, so an attribute that is missing keeps what was
        // known before.
        FiristBuy_pid = offer.Text("pid", FiristBuy_pid);
        FirstBuy_value = offer.Long("value", FirstBuy_value);
        FirstBuy_vippo = offer.Long("vippo", FirstBuy_vippo);
        FirstBuy_price = offer.Float("price", FirstBuy_price);
        FirstBuy_remainder = offer.Long("remainder", FirstBuy_remainder);
        FirstBuy_percent = offer.Float("more", FirstBuy_percent);
        FirstBuy_propDetails = PropDetail.ReadAll(offer);
    }

    /// <summary>The packs for a player who has never bought; one store's builds have them.</summary>
    public void FirstPurch_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        // On other platforms the check stops before Open, so the reply isn't even parsed.
        if (m_ControlMgr.PlatformType != EM_PlatformType.Google || !Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply offer = root["firstPurchase"];
        if (!offer.Exists)
            return;
        m_PurchInfo.ID = PlainName(offer.Text("id"));
        m_PurchInfo.BG = offer.Text("firstBg");
        // Read into a list once, so that the four lists below have equal length and order; a
        // missing attribute gives a default entry, not a gap.
        List<Reply> packs = [.. root.All("firstPay")];
        m_PurchInfo.Pid = [.. packs.Select(pack => pack.Text("pid"))];
        m_PurchInfo.Coins = [.. packs.Select(pack => pack.Text("value"))];
        m_PurchInfo.Price = [.. packs.Select(pack => pack.Text("price"))];
        m_PurchInfo.vippo = [.. packs.Select(pack => pack.Text("vippo"))];
    }

    /// <summary>The popup keeps its picture under this name, so it must not lead to another folder.</summary>
    static string PlainName(string id)
    {
        // "pack_12" passes, while "a/b", "C:x" and "..x" don't.
        if (!id.AsSpan().ContainsAny('/', '\\', ':') && !id.Contains(".."))
            return id;
        Log.Error($"The offer's id \"{id}\" is no file name");
        // Only the name is replaced; the caller still takes the packs of the offer.
        return "0";
    }
}
