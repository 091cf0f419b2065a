using System.Xml;

namespace Game.Data.Commerce;

public partial class BagDB
{
    public class BagBonus
    {
        public string NumID = "";
        public int Id;

        /// <summary>7 is a request to accept or decline; the others are collected.</summary>
        public int Type;

        public string SendName = "", FBId = "";
        public int Valuetype;
        public string Msg = "", Msg2 = "", Time = "";
        public string? BagBG;
        public string Btn = "", Btn2 = "";

        /// <summary>A multiplier and the value that it multiplies; empty when the gift has none.</summary>
        public string Rate = "", Value = "";
    }

    public class StartGameBag
    {
        public int StartGameBagID;
        public string StartGameBagMsg = "", StartGameBagBtn = "", StartGameBagAid = "";
        public int StartGameBagType;
        public string StartGameBagDT = "";
    }

    public List<BagBonus> m_BonusList = [];
    public long m_getBonus;

    /// <summary>Gifts still to be shown, the next first.</summary>
    public List<StartGameBag> m_StartGameRewardList = [];

    public List<BagBonus> V_BagBonusList => m_BonusList;
    public int V_BagInfoNum => m_BonusList.Count;
    public long V_BagBonus => m_getBonus;
    public List<StartGameBag> V_StartGameBagList => m_StartGameRewardList;
    public int V_StartGameBagNum => m_StartGameRewardList.Count;
    public int V_StartGameBagID => m_StartGameRewardList[0].StartGameBagID;
    public string V_StartGameBagMsg => m_StartGameRewardList[0].StartGameBagMsg;
    public string V_StartGameBagBtn => m_StartGameRewardList[0].StartGameBagBtn;
    public int V_StartGameBagType => m_StartGameRewardList[0].StartGameBagType;
    public string V_StartGameBagAid => m_StartGameRewardList[0].StartGameBagAid;
    public string V_tartGameBagDT => m_StartGameRewardList[0].StartGameBagDT;

    public void F_GetALLGift() => Post("getGiftList", BagInfo_CallBack);

    /// <param name="Single">0 collects or accepts, 1 declines.</param>
    public void F_GetGiftById(int index, int Single)
    {
        m_StartGameRewardList.RemoveAll(gift => gift.StartGameBagID == index);      // whoever asks: the lobby doesn't offer it again
        Post("getCollectGift", RecvGift_CallBack, ("bid", index), ("op", Single));
    }

    public BagBonus? F_GetRankByIndex(int index) => Entry(m_BonusList, index);

    static T? Entry<T>(List<T> list, int index) where T : class
    {
        if ((uint)index < list.Count)
            return list[index];
        Log.Warning("背包信息不存在：" + index);
        return null;
    }

    public void BagInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            Send(EM_GAMEEVENT.bagListNotOK);
            return;
        }
        Settings.TakeInboxOffers(root["slot"], root["pay"]);
        m_BonusList = [.. root.All("bag").Select(ReadGift)];
        Send(EM_GAMEEVENT.bagListOK);
    }

    static BagBonus ReadGift(Reply gift) => new()
    {
        NumID = gift.Text("i"),
        Id = gift.Int("bid"),
        Type = gift.Int("type"),
        SendName = gift.Text("from"),
        FBId = gift.Text("aid"),
        Valuetype = gift.Int("btype"),
        Msg = gift.Text("msg"),
        Msg2 = gift.Text("coins"),
        Time = gift.Text("dt"),
        BagBG = gift.Text("bg", null),
        Btn = gift.Text("btn"),
        Btn2 = gift.Text("btn2"),
        Rate = gift.Text("double"),
        Value = gift.Text("bonus"),
    };

    /// <summary>A gift that the server refuses pays nothing, but the window that waits hears of it too.</summary>
    public void RecvGift_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            Send(EM_GAMEEVENT.bagListNotOK);
            return;
        }
        Reply result = root["result"];
        if (result.Text("suc") == "0" && result.Read("bonus", out long bonus))
            TakeGift(result, bonus);
        if (root["gainCard"].Exists)
            ShowCards(xml, root.Document);
        Send(EM_GAMEEVENT.GetBagOK);
    }

    void TakeGift(Reply result, long bonus)
    {
        const int fromInbox = 4;
        m_getBonus = bonus;
        TakeIn(bonus);
        Log.Info("OnlyAddCoinAdmin2");
        CountWin(bonus);
        LogGain(fromInbox, bonus, result.Long("plg"));

        bool hasDiamonds = result.Read("diam", out int diamonds) && diamonds != Player.V_GetNowDaim;
        if (hasDiamonds)
            Player.F_SetPlayerDiam(diamonds);
        foreach (Fields booster in result.Split("props", ',').Each('*'))
            Player.F_SetmPropNum(booster.Int(0), booster.Int(1));
        if (hasDiamonds)
            Send(EM_GAMEEVENT.PropCoinDiamEff, "3");
        Player.V_BagNum--;
    }

    /// <summary>The pack that came with a gift opens over the inbox.</summary>
    static void ShowCards(string xml, XmlDocument document)
    {
        Player.AmazingCard_CardBox_CallBack(xml, document, false);
        if (Player.AmazingCards_CardBox_card.Count > 0)
            Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_CardBox, "from daily tasks", priority: true);
    }

    public void StartGameBagInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        m_StartGameRewardList = [.. root.All("win").Select(gift => new StartGameBag
        {
            StartGameBagID = gift.Int("bid"),
            StartGameBagMsg = gift.Text("b_msg"),
            StartGameBagBtn = gift.Text("b_btn"),
            StartGameBagAid = gift.Text("b_aid"),
            StartGameBagType = gift.Int("b_type"),
            StartGameBagDT = gift.Text("b_dt"),
        })];
    }
}
