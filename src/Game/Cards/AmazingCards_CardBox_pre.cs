namespace Game.Cards;

/// <summary>A pack of cards opens. They are the player's already; its parameter says where they came from.</summary>
public class AmazingCards_CardBox_pre : AlbumPopup
{
    const int CardsSound = 0, BoxSound = 1, ManySound = 2;

    /// <summary>So many cards have places of their own; more come in a list.</summary>
    const int Few = 3;

    /// <summary>What a player looks at; more are the next pack's.</summary>
    const int Most = 12;

    /// <summary>The arrow lets so many cards pass in a second.</summary>
    const float Pace = 3;

    public Node Main = null!, Lock = null!, OpenButton = null!, CollectButton = null!, CloseObj = null!, Eff = null!, SuperEff = null!;
    public Sprite TitleSprite = null!, BoxSprite = null!, seasonSprite = null!;
    public StateAnimation boxAnimation = null!;

    /// <summary>Lies at the foot of a landscape screen.</summary>
    public Node treasure = null!;

    public Node Panel = null!;
    public Label TextFrom = null!;

    public Template CardPre = null!;
    public Node CardPanelRoot2 = null!;
    public Grid CardPanelRoot = null!;
    public ScrollPanel list = null!;

    /// <summary>The arrow that says that the list goes on.</summary>
    public Node jiantou = null!;

    /// <summary>Tells of a wild card in the pack, whose time runs.</summary>
    public Node WildCardOut = null!;
    public Label WildCardTime = null!;

    readonly Countdown m_countdown = new();
    List<CardEntry> CardList = [];

    /// <summary>The same as the server wrote them.</summary>
    List<string> m_entries = [];

    string fromStr = "";
    bool canAutoMove, HasWildCard;

    protected override void ShowAlert(string Parameter)
    {
        if (CardList.Count > 0)
            return;     // back from under another popup
        if (!HasPack)
        {
            Close(EM_AlertRetVal.Cancel);
            return;
        }
        fromStr = Parameter;
        m_entries = [.. Player.AmazingCards_CardBox_card.OrderByDescending(card => CardEntry.Read(card).IsNew).Take(Most)];
        CardList = [.. m_entries.Select(card => CardEntry.Read(card))];
        HasWildCard = Player.AmazingCards_CardBox_wildPro > 0 && CardList.Exists(card => card.IsWild);
        seasonSprite.SpriteName = "season" + Player.AmazingCards_CardBox_season;

        bool isBoxed = Player.AmazingCards_CardBox_showType != "1", isSuper = isBoxed && Player.AmazingCards_CardBox_cardBag != "1";
        TitleSprite.SpriteName = isSuper ? "Title2" : "Title1";
        BoxSprite.SpriteName = isSuper ? "box2" : "box1";
        treasure.SetActive(!World.Portrait);
        Eff.SetActive(isBoxed);
        SuperEff.SetActive(isSuper);
        OpenButton.SetActive(isBoxed);
        TextFrom.Text = !isBoxed || fromStr == "" ? "" : (isSuper ? "A super pack " : "A pack ") + fromStr;
        if (isBoxed)
            LoadRes.PlayAudioClip(BoxSound);
        Invoke(nameof(onClickOpen), isBoxed ? 6 : 0.8f);
    }

    public void onClickOpen()
    {
        CancelInvoke(nameof(onClickOpen));
        Lock.SetActive(true);
        boxAnimation.SetFlag("open", true);
        OpenButton.SetActive(false);
        if (CardList.Count <= Few)
        {
            Deal(CardPanelRoot2, 1);
            foreach ((int i, Node card) in CardPanelRoot2.Children.Index())
                card.X = 240 * i - 120 * (CardList.Count - 1);
            return;
        }
        LoadRes.PlayAudioClip(ManySound);
        Invoke(nameof(LateOpen), 1);
    }

    void LateOpen()
    {
        Deal(CardPanelRoot.Node, 1.2f);
        CardPanelRoot.RepositionNow();
        jiantou.SetActive(CardList.Count > Few + 1);
    }

    void Deal(Node parent, float locked)
    {
        LoadRes.PlayAudioClip(CardsSound);
        foreach ((int i, CardEntry card) in CardList.Index())
            AmazingCards_Card_pre.Make(CardPre, parent, i).InitCard(this, card, new(0, 500, 0), Math.Min(0.2f * i, 0.8f), cardPack: true);
        CloseObj.SetActive(true);
        CollectButton.SetActive(!IsInAlbumScene);
        TextFrom.Text = $"You won {CardList.Count} Dazozuz {(CardList.Count == 1 ? "Card" : "Cards")} {fromStr}".TrimEnd() + "!";
        Panel.Position = new(0, -80, -5);
        Invoke(nameof(unLock), locked);
    }

    void unLock() => Lock.SetActive(false);

    public void OnClickJianTou()
    {
        jiantou.SetActive(false);
        canAutoMove = true;
    }

    protected override void OnFrame()
    {
        if (canAutoMove)
            list.ValueX += World.Delta * Pace / (CardList.Count - Few - 1);
        if ((canAutoMove || jiantou.ActiveSelf) && list.ValueX > 0.999f)
        {
            canAutoMove = false;
            jiantou.SetActive(false);
        }
        if (WildCardOut.ActiveSelf)
            WildCardTime.Text = m_countdown.Of(Player.AmazingCards_CardBox_wildPro);
    }

    public void OnClickCollect()
    {
        Player.AmazingCards_Main_NeedOpen = true;
        HandOver();
    }

    public override void OnClickClose()
    {
        if (OpenButton.ActiveSelf)
            onClickOpen();
        else if (CloseObj.ActiveSelf && !TellOfWildCard())
        {
            Player.AmazingCards_Main_NeedOpen &= !IsInAlbumScene;
            HandOver();
        }
    }

    public void OnClickSave()
    {
        if (!TellOfWildCard())
            HandOver();
    }

    /// <summary>A wild card has its time, so who takes the pack is asked once whether he uses it now.</summary>
    bool TellOfWildCard()
    {
        if (!HasWildCard || !Main.ActiveSelf)
            return false;
        Main.SetActive(false);
        WildCardOut.SetActive(true);
        return true;
    }

    public void UseNow()
    {
        Player.AmazingCards_Wild_NeedOpen = true;
        HandOver();
    }

    protected override void CheckOtherAlert()
    {
        Player.AmazingCards_CardBox_card.RemoveAll(m_entries.Remove);
        Send(EM_GAMEEVENT.AmazingCardRefresh);
        if (HasPack)
            Popups.F_PutToNextAlert(EM_AlertStyle.AmazingCards_CardBox, fromStr);
        else if (Player.AmazingCards_CardBox_superPro != "")
            Popups.F_PutToNextAlert(EM_AlertStyle.AmazingCards_SuperBox);
        else
            base.CheckOtherAlert();
    }
}
