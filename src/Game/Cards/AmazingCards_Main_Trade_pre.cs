using System.Xml;

namespace Game.Cards;

/// <summary>The album's trade machine, which turns spare cards into coins. Here: the tiers, and choosing the cards for one.</summary>
public partial class AmazingCards_Main_Trade_pre : ViewBase
{
    public AmazingCards_Main_pre father = null!;
    public Node MainObj = null!, HelpObj = null!, SelectObj = null!, Loading = null!;

    public Label Main_TotalStart = null!;

    /// <summary>By tier: the stars that it takes, its prize and its button.</summary>
    public Label[] Main_Start = [], Main_Bonus = [];
    public Node[] Main_Go = [];

    public Label Select_Bouns = null!, Select_TotalStart = null!, Select_SelectStart = null!, Select_moreStart1 = null!, Select_moreStart2 = null!;
    public Sprite Select_Filled = null!;
    public Node Select_tradeButton = null!;

    /// <summary>Nothing is chosen yet; more is chosen than needed.</summary>
    public Node[] Select_Tips = [];

    /// <summary>By season: its list with the grid in it, its tab and the tab's light.</summary>
    public Node[] CardPanel = [], season = [], seasonBg = [];
    public Grid[] CardRoot = [];

    public Template CardPre = null!;

    readonly List<Node> CardObjList = [];

    /// <summary>Copies chosen, by the kind of card.</summary>
    readonly OrderedDictionary<string, int> AddCardDic = [];

    List<List<CardEntry>> CardLists = [];
    List<int> m_needs = [];
    int m_stars, changeId, selectSeason, nowStart;

    int Need => m_needs.ElementAtOrDefault(changeId - 1);

    void Show(Node? screen)
    {
        foreach (Node one in (Node[])[MainObj, HelpObj, SelectObj, SpinObj])
            one.SetActive(one == screen);
    }

    public void F_GetChangeMachine()
    {
        nowStart = 0;
        AddCardDic.Clear();
        Show(null);
        Loading.SetActive(true);
        this.AskServer("changeMachine", ShowTiers);
    }

    void ShowTiers(string xml, XmlDocument? document)
    {
        Loading.SetActive(false);
        if (!Reply.Open(xml, document, out Reply root))
        {
            TellIfLost(onTop: true);
            father.ShowTrade(false);
            return;
        }
        Reply result = root["result"];
        (m_stars, m_needs) = (result.Int("totalNum"), result.Split("startNeed").Ints());
        Main_TotalStart.Text = $"{m_stars}";
        for (int i = 0; i < Main_Bonus.Length; i++)
        {
            Main_Start[i].Text = $"{m_needs.ElementAtOrDefault(i)}";
            Main_Go[i].SetActive(i < m_needs.Count && m_stars >= m_needs[i]);
            Main_Bonus[i].Text = $"{result.Split("bonus").Long(i):n0}";
        }
        Show(MainObj);
    }

    public void OnClickHelp() => Show(HelpObj);

    public void OnClickBack() => Show(MainObj);

    public void OnClickGo(int tier)
    {
        changeId = tier;
        Select_Bouns.Text = Main_Bonus[tier - 1].Text;
        Loading.SetActive(true);
        this.AskServer("changeMachineCard", ShowCards, ("changeId", changeId));
    }

    void ShowCards(string xml, XmlDocument? document)
    {
        Loading.SetActive(false);
        if (!Reply.Open(xml, document, out Reply root) || root["result"] is not { Exists: true } result)
        {
            TellIfLost(onTop: true);
            return;
        }
        selectSeason = result.Int("season", selectSeason);
        CardLists = [.. result.Split("card", '~').Each(',').Select(CardEntry.ReadAll)];
        Show(SelectObj);
        FunctionUtil.DestroyLsObjs(CardObjList);
        foreach ((Grid grid, List<CardEntry> cards) in CardRoot.Zip(CardLists))
        {
            foreach ((int i, CardEntry card) in cards.Index())
            {
                var view = AmazingCards_Card_pre.Make(CardPre, grid.Node, i);
                view.InitCard(this, card with { IsNew = false });
                CardObjList.Add(view.Node);
            }
            grid.Reposition();
        }
        foreach ((int i, Node tab) in season.Index())
            tab.SetActive(i < selectSeason);
        OnSeason(selectSeason);
        ShowCounters();
    }

    public void OnSeason(int number)
    {
        selectSeason = number;
        for (int i = 0; i < CardPanel.Length; i++)
        {
            seasonBg[i].SetActive(i == number - 1);
            CardPanel[i].SetActive(i == number - 1);
        }
    }

    public void OnClickCardAdd(int index, int season) => Choose(CardLists[season - 1][index], 1);

    public void OnClickCardMinus(int index, int season) => Choose(CardLists[season - 1][index], -1);

    void Choose(CardEntry card, int copies)
    {
        if ((AddCardDic[card.Kind] = AddCardDic.GetValueOrDefault(card.Kind) + copies) == 0)
            AddCardDic.Remove(card.Kind);
        nowStart += copies * card.Worth;
        ShowCounters();
    }

    void ShowCounters()
    {
        int surplus = nowStart - Need;
        Select_SelectStart.Text = $"{nowStart}/{Need}";
        Select_TotalStart.Text = $"{m_stars - nowStart}";
        Select_Tips[0].SetActive(nowStart < 1);
        Select_Tips[1].SetActive(surplus > 0);
        Select_moreStart1.Text = $"{Need}";
        Select_moreStart2.Text = surplus == 1 ? "1 star" : $"{surplus} stars";
        Select_tradeButton.SetActive(surplus >= 0);
        Select_Filled.Fill = surplus >= 0 ? 1 : nowStart / (float)Need;
    }

    public void OnClickBack2() => F_GetChangeMachine();

    /// <summary>Not from the cards that are chosen: the server may be taking them.</summary>
    public void OnClickClose1()
    {
        if (!SelectObj.ActiveSelf)
            father.ShowTrade(false);
    }

    /// <summary>The back key. A trade that is under way is played to its end.</summary>
    public void StepBack()
    {
        if (Bonus.ActiveSelf)
            OnClickClose();
        else if (HelpObj.ActiveSelf)
            OnClickBack();
        else if (SelectObj.ActiveSelf && !Loading.ActiveSelf)
            OnClickBack2();
        else if (!SpinObj.ActiveSelf)
            OnClickClose1();
    }
}
