using System.Xml;

namespace Game.Cards;

/// <summary>Inside the book: the themes, the cards of one, a card up close, and the help.</summary>
public partial class AmazingCards_Main_pre
{
    const float Opening = 0.5f;

    static readonly float[] s_wildFrameHeights = [130, 235, 345];

    public Node AmazingCards_Main_T = null!;
    public Template ThemePre = null!;
    public Grid ThemePanelRoot = null!;
    public Sprite miniSeason = null!, CollectFilled = null!, wildkuang = null!;
    public Label CollectLabel = null!, ThemeFinalBonus = null!;
    public AmazingCards_Card_pre[] WildCards = [];

    public ThemePage AmazingCards_Main_C = null!;
    public Label CardFinalBonus = null!, CardGoal = null!;

    public Node CardDetail = null!, LeftButtonCard = null!, RightButtonCard = null!;

    /// <summary>The grounds behind a plain card, and behind a special one.</summary>
    public Node[] detail = [];

    public AmazingCards_Card_pre CardDetail_Icon = null!;
    public Label CardNum = null!;

    public Node AmazingCards_Main_H = null!, LeftButtonHelp = null!, RightButtonHelp = null!;
    public Sprite PageHelp = null!;
    public Label PageNum = null!;
    public Node[] helpTexts = [];

    readonly List<Node> ThemeList = [];
    List<CardEntry> CardList = [];
    int superWheel, iconPage = 1, page = 1;
    long cardFinalBonus;

    /// <summary>The page to which Back leads; null is the cover.</summary>
    Node? BackPage;

    void ShowPage(Node? shown, Node? back)
    {
        BackPage = back;
        foreach (Node one in (Node[])[AmazingCards_Main_T, AmazingCards_Main_C.Node, AmazingCards_Main_H])
            one.SetActive(one == shown);
        BackButton.SetActive(shown != null);
        TradeObj.SetActive(shown != null);
    }

    public void OnClickBack()
    {
        if (AllLock.ActiveSelf)
            return;
        if (BackPage != null)
        {
            ShowPage(BackPage, BackPage == AmazingCards_Main_T ? null : AmazingCards_Main_T);
            return;
        }
        ShowPage(null, null);
        bookAnimation.SetFlag("enter", false);
        InitAllData();
    }

    public void OnClickBook()
    {
        bookAnimation.SetFlag("enter", true);
        ShowCover(false);
        Invoke(nameof(OpenBookLate), Opening);
    }

    void OpenBookLate()
    {
        ShowPage(AmazingCards_Main_T, null);
        InitTheme();
        InitWildCard();
    }

    void InitTheme()
    {
        (int collected, int total) = m_album.CountOf(selectSeason);
        CollectLabel.Text = $"{collected}/{total}";
        CollectFilled.Fill = collected / (float)Math.Max(1, total);
        miniSeason.SpriteName = $"miniSeason{selectSeason}";
        ShowPrize(ThemeFinalBonus, ThemeFinalBonus.Node.Parent!, m_album.PrizeOf(selectSeason));
        FunctionUtil.DestroyLsObjs(ThemeList);
        foreach ((int i, ThemeEntry theme) in m_album.ThemesOf(selectSeason).Index())
        {
            Node tile = ThemePre.Create(ThemePanelRoot.Node);
            (tile.Name, tile.Scale) = ($"Theme{i}", new(0.85f, 0.85f, 1));
            tile.Get<AmazingCards_Theme_pre>()!.InitCard(this, theme);
            ThemeList.Add(tile);
        }
        ThemePanelRoot.RepositionNow();
    }

    void InitWildCard()
    {
        int count = selectSeason == m_album.seasonNow ? Math.Min(m_album.wildCard.Count, WildCards.Length) : 0;
        wildkuang.Node.SetActive(count > 0);
        wildkuang.Size = new(110, s_wildFrameHeights.ElementAtOrDefault(count - 1));
        foreach ((int i, AmazingCards_Card_pre view) in WildCards.Index())
        {
            view.Node.SetActive(i < count);
            if (i >= count)
                continue;
            Player.AmazingCards_Card_WildTime[i] = m_album.wildCard[i].Seconds;
            view.InitCard(this, m_album.wildCard[i].Card);
            view.StartWildTime(i);
        }
    }

    public void OnClickTheme(int theme, bool isRight)
    {
        AmazingCards_Main_C.TurnTo(theme, isRight);
        AllLock.SetActive(true);
        this.AskServer("amazingCardsTheme", AmazingCardsTheme_CallBack, ("season", selectSeason), ("themeId", AmazingCards_Main_C.selectTheme));
    }

    public void OnClickLeft() => TurnTheme(-1);

    public void OnClickRight() => TurnTheme(1);

    void TurnTheme(int step)
    {
        if (AmazingCards_Main_C.canClickLeftOrRight)
            OnClickTheme(AmazingCards_Main_C.selectTheme + step, step > 0);
    }

    void AmazingCardsTheme_CallBack(string xml, XmlDocument? document)
    {
        AllLock.SetActive(false);
        if (!Reply.Open(xml, document, out Reply root))
        {
            AmazingCards_Main_C.TurnBack();
            TellIfLost(onTop: true);
            return;
        }
        AmazingCards_Main_C.canClickLeftOrRight = true;
        if (root["result"] is { Exists: true } result)
        {
            if (result.Has("card"))
                CardList = CardEntry.ReadAll(result.Split("card"));
            superWheel = result.Int("superWheel", superWheel);
            cardFinalBonus = result.Long("themeBonus", cardFinalBonus);
            InitCard();
        }
        Player.AmazingCards_CardBox_themeBonus = [.. root.All("themeBonus/theme").Select(theme => $"{theme.Text("id")}-{theme.Text("bonus")}")];
        TakeIn(root.All("themeBonus/theme").Sum(theme => theme.Long("bonus")));
        if (Player.AmazingCards_CardBox_themeBonus is [string first, ..])
            Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_ThemeBox, first, priority: true);
    }

    void InitCard()
    {
        ShowPage(AmazingCards_Main_C.Node, AmazingCards_Main_T);
        int theme = AmazingCards_Main_C.selectTheme;
        AmazingCards_Main_C.Show(this, m_album.ThemesOf(selectSeason).ElementAtOrDefault(theme - 1) ?? new(selectSeason, theme), CardList, superWheel);
        ShowPrize(CardFinalBonus, CardFinalBonus.Node, cardFinalBonus);
        CardGoal.Text = CardList.Exists(card => card.Count == 0) ? "Collect all ten cards to win"
            : cardFinalBonus != 0 ? "All ten cards have won you" : "You have won its prize";
    }

    /// <param name="coins">0 when it was paid some time ago.</param>
    static void ShowPrize(Label amount, Node all, long coins)
    {
        amount.Text = $"{coins:n0}";
        all.SetActive(coins != 0);
    }

    public void OnClickCard(string name)
    {
        CardDetail.SetActive(true);
        ShowCard(int.Parse(name) + 1);
    }

    public void OnClickLeftCard() => ShowCard(iconPage - 1);

    public void OnClickRightCard() => ShowCard(iconPage + 1);

    public void OnClickClose2() => CardDetail.SetActive(false);

    void ShowCard(int number)
    {
        iconPage = Leaf(number, CardList.Count, LeftButtonCard, RightButtonCard, CardNum);
        CardEntry card = CardList[iconPage - 1];
        bool isSpecial = card.Kuang is 3 or 6;
        detail[0].SetActive(!isSpecial);
        detail[1].SetActive(isSpecial);
        CardDetail_Icon.InitCard(null, card with { IsNew = false });
    }

    public void OnClickHelp()
    {
        ShowPage(AmazingCards_Main_H, AmazingCards_Main_T.ActiveSelf ? AmazingCards_Main_T : AmazingCards_Main_C.Node);
        ShowHelp(1);
    }

    public void OnClickLeftHelp() => ShowHelp(page - 1);

    public void OnClickRightHelp() => ShowHelp(page + 1);

    void ShowHelp(int number)
    {
        page = Leaf(number, helpTexts.Length, LeftButtonHelp, RightButtonHelp, PageNum);
        PageHelp.SpriteName = $"page{page}";
        foreach ((int i, Node text) in helpTexts.Index())
            text.SetActive(i == page - 1);
    }

    /// <summary>Holds a page number within its book, and shows it with the arrows that lead on.</summary>
    static int Leaf(int number, int count, Node left, Node right, Label label)
    {
        number = Math.Clamp(number, 1, count);
        left.SetActive(number > 1);
        right.SetActive(number < count);
        label.Text = $"{number}/{count}";
        return number;
    }
}
