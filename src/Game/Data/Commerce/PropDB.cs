using System.Xml;

namespace Game.Data.Commerce;

/// <summary>The player's boosters: what runs, what was just gained, what can be bought.</summary>
public partial class PropDB : ReplyDB
{
    /// <summary>A booster for free, until its popup has shown it.</summary>
    public PropDetail? surprisedProp;

    /// <summary>Gained with the last purchase, until the reward popup has shown them.</summary>
    public List<PropDetail> purchaseRewordProps = [];

    /// <summary>Running now. One that has run out stays with 0 seconds until the next reply.</summary>
    public List<PropDetail> playerLoginProps = [];

    public PropMall propMall = new();
    public long cashBackCoins, cashBackRate = 1;
    public bool showCashBackInfo;

    public void PropInfo_CallBack(string xml, XmlDocument? doc)
    {
        showCashBackInfo = false;
        if (!Open(xml, doc, out Reply root))
            return;
        Reply running = root["playerProp"], gained = root["gainProp"];
        if (running.Exists)
        {
            playerLoginProps = PropDetail.ReadAll(running, "leftTime");
            showCashBackInfo = GetLoginPropDetail((int)PropType.CashBack2x) != null;
        }
        if (root["cashback"] is { Exists: true } cashBack)
        {
            cashBackCoins = cashBack.Long("coins");
            if (playerLoginProps.Count > 0)
                cashBackRate = GetLoginPropDetail((int)PropType.CashBack2x) != null ? 2 : 1;
        }
        if (gained.Exists)
            TakeGains(gained, root);
        if (root["freeProp"] is { Exists: true } free)
            surprisedProp = PropDetail.ReadAll(free).FirstOrDefault();
        if (running.Exists || gained.Exists)
            Send(EM_GAMEEVENT.RefreshPropPerformance);
    }

    /// <summary>A purchase may also have brought cards and a lucky sticker; the reward popup lists them all.</summary>
    void TakeGains(Reply gained, Reply root)
    {
        purchaseRewordProps = PropDetail.ReadAll(gained);
        if (root["gainCard"].Exists && LevelDB.AlbumIsReady)
        {
            int cards = root["gainCard"].Split("card", ',').Count;
            purchaseRewordProps.Add(new() { propType = (int)PropType.AmazingCard, data = cards > 0 ? cards.ToString() : null });
        }
        if (root["luckyPay"] is { Exists: true } lucky)
        {
            ShopDB.LuckySticker sticker = Shop.luckySticker;
            sticker.num = lucky.Int("num");
            sticker.status = lucky.Int("status");
            sticker.leftTime = lucky.Float("leftTime");
            purchaseRewordProps.Add(new() { propType = (int)PropType.LuckySticker, data = sticker.num.ToString(), leftTime = sticker.leftTime });
        }
    }

    public void PropInfo_FromShop_CallBack(string xml, XmlDocument? doc)
    {
        if (!Open(xml, doc, out Reply root) || root["propMall"] is not { Exists: true } mall)
            return;
        propMall.propMallGroup = [.. mall.All("group").Select(group => new PropMallGroup
        {
            propType = group.Int("type"),
            propPays = [.. group.All("pay").Select(ReadPay)],
        })];
    }

    static PropPay ReadPay(Reply pay) => new()
    {
        index = pay.Int("index"),
        pid = pay.Text("pid"),
        day = pay.Int("day"),
        vippo = pay.Int("vippo"),
        price = pay.Float("price"),
        props = PropDetail.ReadAll(pay),
    };

    /// <summary>Asked in each frame.</summary>
    public PropDetail? GetLoginPropDetail(int propType)
    {
        foreach (PropDetail prop in playerLoginProps)
            if (prop.propType == propType)
                return prop;
        return null;
    }

    public List<PropPay> GetAllPropPays() => [.. propMall.propMallGroup.SelectMany(group => group.propPays)];

    /// <summary>Counts the boosters' times down; called once a second.</summary>
    public void BatchUpdateCd(int seconds = 1)
    {
        foreach (PropDetail prop in playerLoginProps)
            prop.leftTime = Math.Max(0, prop.leftTime - seconds);
    }
}
