using System.Xml;

namespace Game.Data.Players;

public partial class LevelDB
{
    /// <summary>The offer to buy the ads away.</summary>
    public class SkipAds
    {
        public int more;
        public string pid = "";
        public long value;
        public int vippo;
        public float price;
        public List<PropDetail> propDetails = [];
    }

    /// <summary>Another game that is promoted.</summary>
    public class Video777
    {
        public string m_Url777 = "";
    }

    public SkipAds? m_SkipAds;
    public Video777 m_Video777 = new();
    public string[]? interstitialArr;
    public string beforegameAd = "false";
    public bool m_IFAd;
    public string m_AdCoins = "", m_ifRebate = "";

    /// <summary>The ad networks in the server's order, each followed by its parameters.</summary>
    public List<string> m_advertiser = [];

    /// <summary>A video ad is ready, so windows may offer one.</summary>
    public bool HasFirstNoOffersYesAD;

    /// <summary>What was won where a video is offered that makes more of it.</summary>
    public long V_AdCoins2;

    public Video777 V_Video777 => m_Video777;
    public bool V_IFAd { get => m_IFAd; set => m_IFAd = value; }
    public string V_AdCoins { get => m_AdCoins; set => m_AdCoins = value; }
    public string V_ifRebate { get => m_ifRebate; set => m_ifRebate = value; }

    public void F_GetVideo777Info() => Post("getAds", Video777_CallBack, ("random", "1"), ("v", Phone.V_GameVer));

    public void F_GetGoogleBag(string packId) => Post("getPromotionBag", GoogleBag_CallBack, ("downloadId", packId));

    public void F_GetGoogleCoins(string packId) => Post("getPromotionBonus", GoogleCoins_CallBack, ("downloadId", packId));

    public void F_GetVideo777Bag(string packId) => Post("getDownloadBonus", Video777Bag_CallBack, ("downloadId", packId));

    /// <param name="prop">The offer's id.</param>
    public void F_GetPropPurchase(int prop) => Post("getPropPurchase", PropPurchaseInfo_CallBack, ("prop", prop));

    public void Video777_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out _))
            RefreshAdData(m_xmlDoc, true);
    }

    public void RefreshAdData(XmlDocument document, bool sendEvent)
    {
        var root = new Reply(document.DocumentElement);
        m_SkipAds = root["skipAds/purchase"] is { Exists: true } offer ? ReadSkipAds(offer) : null;
        TakeAdvertisers(root["sceneChangeAd"]);
        if (root["video"] is { Exists: true } video)
        {
            interstitialArr = video.Text("interstitial", null)?.Split('_');
            beforegameAd = video.Text("beforegame", "false");
            m_IFAd = video.Text("isAd") == "1";
            TakeAdSwitches(video);
            m_AdCoins = video.Text("bonus", m_AdCoins);
            TakeAdvertisers(video);
        }
        m_Video777.m_Url777 = root["moregames/game"].Text("downloadUrl", m_Video777.m_Url777);
        if (sendEvent)
            Send(EM_GAMEEVENT.ReceiveVideo777);
    }

    static SkipAds ReadSkipAds(Reply offer) => new()
    {
        more = offer.Int("more"),
        pid = offer.Text("pid"),
        value = offer.Long("value"),
        vippo = offer.Int("vippo"),
        price = offer.Float("price"),
        propDetails = PropDetail.ReadAll(offer),
    };

    /// <summary>Where the phone side may offer videos and interrupt with ads.</summary>
    void TakeAdSwitches(Reply video)
    {
        string Place(string name) => video.Text(name, "false");
        bool IsOn(string name) => bool.TryParse(video.Text(name), out bool on) && on;

        Phone.noCoinsBonus = video.Long("noCoinsBonus");
        Phone.IsADbigwin = Place("bigwin");
        Phone.IsADfreespin = Place("freespin");
        Phone.IsADtournament = Place("tournament");
        Phone.IsADbonus = Place("bonus");
        Phone.lobbyInterstitial = IsOn("lobbyinterstitial");
        Phone.shopInterstitial = IsOn("shopinterstitial");
        Phone.spinInterstitial = IsOn("spininterstitial");
        Phone.spinReward = IsOn("spinreward");
        Phone.outreward = IsOn("outreward");
        Phone.outinterstitial = IsOn("outinterstitial");
        Phone.IsADgame = Place("game");
        Phone.IsADMail = Place("mail");
        Phone.IsADlvlup = Place("lvlup");
        Phone.IsADLobby = Place("lobby");
        Phone.IsADBackLobby = Place("backlobby");
        Phone.IsADLoadingLobby = Place("loadinglobby");
        Phone.IsADCloseBuy = Place("closebuy");
        Phone.IsADExit = Place("exit");
        Phone.IsADCollect = Place("collect");
    }

    void TakeAdvertisers(Reply element)
    {
        if (element.Has("advertiser"))
            m_advertiser = ChooseAdNetwork(element.Text("advertiser"));
    }

    /// <summary>The networks of the reply. Only the first reply of a run that names any can start one.</summary>
    internal List<string> ChooseAdNetwork(string advertiser)
    {
        List<string> networks = [.. advertiser.Split('_')];
        if (!Phone.IFInitAd && networks is ["vungle", var id, ..])
            Phone.InitVungle(id);
        Phone.IFInitAd = true;
        return networks;
    }

    // The server grants these by itself.
    public void GoogleBag_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void Video777Bag_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void GoogleCoins_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root) || !root["result"].Exists)
            return;
        TakeIn(root["result"].Long("bonus"));
        Show(EM_AlertStyle.GoogleAd, root["result"].Text("bonus"));
    }

    /// <summary>A booster bought with coins or diamonds: what came decides which flight of coins or boosters is shown.</summary>
    public void PropPurchaseInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            TellIfLost();
            return;
        }
        Boosters.PropInfo_CallBack(xml, m_xmlDoc);
        AmazingCard_CardBox_CallBack(xml, m_xmlDoc, false);
        if (root["result"] is not { Exists: true } result)
            return;
        if (result.Read("diam", out int diamonds) && diamonds != m_NowDaim)
            F_SetPlayerDiam(diamonds);

        const int wildItem = 1001;
        long coins = result.Long("plg", m_NowPoint);
        Fields items = result.Split("prop", ',');
        if (items.Count > 0)
        {
            F_SetPlayerPoint(coins);
            Send(EM_GAMEEVENT.PropCoinDiamEff, items.Count > 1 ? "0" : items.Split(0, '*').Int(0) == wildItem ? "5" : "4");
        }
        else
            CountInUpTo(coins);
    }
}
