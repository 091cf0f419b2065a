/*
 * Reads the running promotions and the packs they draw from, and finds them again by place, event
 * id or effect. ActivityPurchases_CallBack fills the packs; PreferentialInfo_CallBack2 rebuilds
 * three tables that must agree: promotions by number, numbers by event id, and effect values by
 * type. Some effects also set values in Shop and Player, so the old promotions have to pass
 * through EndEffects before the new ones are taken. Packs are drawn while a promotion is read, so
 * the packs should arrive first.
 */
using System.Numerics;
using System.Xml;

namespace Game.Data.Players;

/// <summary>The promotions that run: pop-ups with their boost effects, and the packs that some of them draw from.</summary>
public partial class SettingDB
{
    public class APurchases
    {
        public string pid = "";
        public long value;
        public int vippo;
        public float price;
        public List<PropDetail> propDetails = [];
    }

    public class ActivityInfo
    {
        public string piggy = "";

        /// <summary>Place of the drawn pack in the list of packs.</summary>
        public int randomPurchases;

        public string Id = "";
        public int index, type;
        public string ActiveImgAdd = "", CloseImgAdd = "", GotoImgAdd = "", GotoUrl = "";

        /// <summary>Button places: x, y, width, height.</summary>
        public Vector4 CloseInfo, GotoInfo;

        /// <summary>
        /// A limited purchase counts as running only while this is above 0.
        /// </summary>
        public int CountTime;

        /// <summary>Place of the countdown; (99999, 99999) for none.</summary>
        public Vector2 TimePos = new(99999, 99999);

        public string? info;
        public float PassTime, Rate = 1, RateFirst = 1;
        public int BtnType = -1;
        public string Pid = "", Gold = "", TimeCoins = "", TimePrice = "";

        /// <summary>The boost effects that this promotion was the first to bring.</summary>
        public List<int> ActType = [];

        public List<PropDetail> propDetails = [];
    }

    /// <summary>
    /// Promotions and banners hold places in this list, drawn when they were read.
    /// </summary>
    public List<APurchases> m_aPurchases = [];

    /// <summary>The promotions, numbered from 1 in the server's order.</summary>
    public OrderedDictionary<int, ActivityInfo> m_ActiveInfo = [];

    /// <summary>Value of each boost effect that runs.</summary>
    public Dictionary<int, string> m_ActiveEff = [];

    /// <summary>Number of each promotion by its event id.</summary>
    public Dictionary<int, int> m_ActiveEidIndex = [];

    public int V_ActivityInfoNum => m_ActiveInfo.Count;

    public void ActivityPurchases_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        List<APurchases> packs = [.. root.All("aPurchases/aPurchase").Select(pack => new APurchases
        {
            pid = pack.Text("pid"),
            value = pack.Long("value"),
            vippo = pack.Int("vippo"),
            price = pack.Float("price"),
            propDetails = PropDetail.ReadAll(pack),
        })];
        // A reply without packs keeps the earlier ones, whereas one without promotions clears the
        // promotions.
        if (packs.Count > 0)
            m_aPurchases = packs;
    }

    /// <summary>A reply without promotions ends them all.</summary>
    public void PreferentialInfo_CallBack2(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        // Has to come before the tables are cleared: EndEffects needs each old promotion's ActType
        // to know which values in Shop and Player to set back.
        foreach (ActivityInfo activity in m_ActiveInfo.Values)
            EndEffects(activity);
        m_ActiveInfo.Clear();
        m_ActiveEff.Clear();
        m_ActiveEidIndex.Clear();
        foreach (Reply element in root.All("activities/activity"))
        {
            ActivityInfo activity = ReadActivity(element);
            TakeEffects(activity, element.Split("eventValues", ';'));
            // The table was just emptied and only grows in this loop, so Count + 1 gives 1, 2, 3
            // without gaps.
            int number = m_ActiveInfo.Count + 1;
            m_ActiveInfo[number] = activity;
            // A second promotion with the same eid keeps its own number in m_ActiveInfo, but a
            // search by eid finds the first.
            if (!m_ActiveEidIndex.TryAdd(element.Int("eid"), number))
                Log.Error("已经存在相同eid" + activity.Id);
        }
        // The same xml goes on to Player and to the banners before ActiveOk is sent, so its
        // listeners find the new banners too.
        Player.Ctrls_CallBack(xml, m_xmlDoc, false);
        Propaganda_CallBack(xml, m_xmlDoc);
        Send(EM_GAMEEVENT.ActiveOk);
    }

    /// <summary>
    /// Builds the promotion without entering it in any table; ActType stays empty until TakeEffects
    /// fills it.
    /// </summary>
    ActivityInfo ReadActivity(Reply element)
    {
        int type = element.Int("type");
        var activity = new ActivityInfo
        {
            Id = element.Text("eid"),
            index = element.Int("index"),
            type = type,
            piggy = type == 7 ? element.Text("piggy") : "",
            propDetails = PropDetail.ReadAll(element),
            ActiveImgAdd = element.Text("img"),
            GotoImgAdd = element.Text("btnbg"),
            CloseImgAdd = element.Text("closebg"),
            Rate = element.Float("rate", 1),
            RateFirst = element.Float("rateF", 1),
            GotoUrl = element.Text("href"),
            GotoInfo = Layout.Rectangle(element, "btn"),
            CloseInfo = Layout.Rectangle(element, "close"),
            TimeCoins = element.Text("coins"),
            TimePrice = element.Text("price"),
            CountTime = element.Int("time"),
            info = type is 3 or 8 or 9 or 12 ? element.Text("proid", null) : null,
        };
        // "120,40" puts the countdown at (120, 40); without entries the marker for no countdown
        // stays.
        if (element.Split("timepos", ',') is { Count: > 0 } place)
            activity.TimePos = new(place.Int(0), place.Int(1));

        // Only type 0 draws a pack; for the others randomPurchases stays 0.
        if (type == 0)
        {
            activity.randomPurchases = DrawPack();
            activity.BtnType = element.Int("btnType", -1);
            activity.Gold = element.Text("gold");
            // While there are packs, the server's pid only says that one is wanted, and the drawn
            // pack's pid takes its place. The server's own value serves when the list is empty.
            if (element.Has("pid"))
                activity.Pid = m_aPurchases.Count > 0 ? m_aPurchases[activity.randomPurchases].pid : element.Text("pid");
        }
        // A promotion without items of its own shows those of its pack, which for types other than
        // 0 is the first. The comparison also covers an empty list, as 0 < 0 is false. The list is
        // shared with the pack, so a change to one shows in both.
        if (activity.propDetails.Count == 0 && activity.randomPurchases < m_aPurchases.Count)
            activity.propDetails = m_aPurchases[activity.randomPurchases].propDetails;
        return activity;
    }

    /// <summary>
    /// Next(n) gives 0 to n - 1. An empty list also gives 0, so a caller must check the count
    /// before it uses the place.
    /// </summary>
    int DrawPack() => m_aPurchases.Count > 0 ? World.Current.Random.Next(m_aPurchases.Count) : 0;

    /// <summary>Each effect belongs to the first promotion that brings it; the four that change other objects change them every time.</summary>
    void TakeEffects(ActivityInfo activity, Fields effects)
    {
        // Effects are split at ";" by the caller and at "_" here: "7_0.5;16_2" sets effect 7 to
        // 0.5 and effect 16 to "2". Entries without a value are skipped.
        foreach (Fields effect in effects.Each('_'))
        {
            if (effect.Count < 2)
                continue;
            int type = effect.Int(0);
            switch (type)
            {
                case 7: Shop.V_ShopInfoExtra = effect.Float(1); break;
                case 8: Player.TimeBonusActivity = effect.Int(1); break;
                case 9: Player.TimeCostActivity = effect.Int(1); break;
                case 16: Player.V_PigInfo.PigRate = effect[1]; break;
            }
            // Only the first promotion to bring a type lists it in ActType, and EndEffects resets
            // the type through that promotion.
            if (m_ActiveEff.TryAdd(type, effect[1]))
                activity.ActType.Add(type);
            else
                Log.Error("已经存在相同序号的活动，序号为：" + effect[0]);
        }
    }

    /// <summary>What a promotion has changed in other objects ends with it.</summary>
    public void EndEffects(ActivityInfo activity)
    {
        // The values set here mean no effect: 0 for the shop extra, 1 for the two time effects and
        // "0" for the pig rate. A type added to the switch in TakeEffects needs its reset here as
        // well. m_ActiveEff isn't touched; PreferentialInfo_CallBack2 clears it.
        foreach (int type in activity.ActType)
            switch (type)
            {
                case 7: Shop.V_ShopInfoExtra = 0; break;
                case 8: Player.TimeBonusActivity = 1; break;
                case 9: Player.TimeCostActivity = 1; break;
                case 16: Player.V_PigInfo.PigRate = "0"; break;
            }
    }

    /// <summary>
    /// Callers count from 0 and the table from 1, so index 0 looks up number 1.
    /// </summary>
    public ActivityInfo? F_GetActiveByIndex(int index) => m_ActiveInfo.Find(index + 1, "没有找到指定活动信息，序号为：" + index);

    /// <summary>The promotion's number from 1, or -1.</summary>
    public int F_GetActiveByEidIndex(int eid)
    {
        if (m_ActiveEidIndex.TryGetValue(eid, out int number))
            return number;
        Log.Error("没有找到指定活动信息Eid，序号为：" + eid);
        return -1;
    }

    /// <summary>The value of a boost effect, -1 while none runs.</summary>
    public float F_GetActiveEff(int type) =>
        m_ActiveEff.TryGetValue(type, out string? value) ? new Fields(value, '_', "eventValues").Float(0) : -1;

    /// <summary>
    /// The text behind the type as the server sent it, for values that aren't plain numbers; empty
    /// while the effect doesn't run, where F_GetActiveEff gives -1.
    /// </summary>
    public string F_GetActiveEffString(int type) => m_ActiveEff.GetValueOrDefault(type, "");

    /// <summary>The promotion that brought an effect.</summary>
    public ActivityInfo? F_GetDouble(int type)
    {
        foreach (ActivityInfo activity in m_ActiveInfo.Values)      // the lobby asks in every frame
            if (activity.ActType.Contains(type))
                return activity;
        return null;
    }

    public string F_GetDoubleIndex(int type) => PlaceOf(activity => activity.ActType.Contains(type));

    public bool F_IsDouble(int type) => F_GetDouble(type) != null;

    const int LimitedPurchase = 3;

    /// <summary>
    /// Searched anew at each read, so it follows the table after a new reply. It doesn't look at
    /// CountTime.
    /// </summary>
    ActivityInfo? Limited => m_ActiveInfo.Values.FirstOrDefault(activity => activity.type == LimitedPurchase);

    /// <summary>
    /// Without such a promotion this compares null with 0, which is false.
    /// </summary>
    public bool F_IsLimitShopping() => Limited?.CountTime > 0;

    /// <summary>
    /// Returns the promotion even when its CountTime is 0; null, with a log entry, only when there
    /// is none.
    /// </summary>
    public ActivityInfo? F_GetLimitShoppingTime()
    {
        if (Limited is null)
            Log.Error("没有找到合适的限时购买信息");
        return Limited;
    }

    public string F_GetLimitShoppingIndex() => PlaceOf(activity => activity.type == LimitedPurchase && activity.CountTime > 0);

    /// <summary>The first such promotion's place from 0, as the activity popup wants it; empty for none.</summary>
    string PlaceOf(Func<ActivityInfo, bool> wanted)
    {
        foreach ((int number, ActivityInfo activity) in m_ActiveInfo)
            if (wanted(activity))
                return (number - 1).ToString();
        return "";
    }
}
