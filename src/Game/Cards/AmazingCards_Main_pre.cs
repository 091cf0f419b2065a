using System.Xml;

namespace Game.Cards;

/// <summary>The card album, a book. Here: its cover with the seasons and the trade machine, and the ways out.</summary>
public partial class AmazingCards_Main_pre : AlbumPopup
{
    public const int AlbumMusic = 0, TradeMusic = 1;
    const int WildSound = 5;

    /// <summary>Where the row of season buttons stands for one to four of them.</summary>
    static readonly float[] s_rowPlaces = [350, 235, 100, 0];

    public Node AmazingCards_Main_Book = null!, AllLock = null!, BackButton = null!;
    public StateAnimation bookAnimation = null!;

    /// <summary>The cover's button, the row of seasons, and the panels that tell of the chosen one.</summary>
    public Node Enter = null!, SessionButton = null!, SessionObj = null!, SessionObjT = null!;

    /// <summary>By season: its button, the button's plain and chosen look, and its badges.</summary>
    public Node[] Seasons = [], SeasonObj = [], SeasonTipsObj = [], superTips = [], wildTips = [], newTips = [];

    public Node TipBg = null!;
    public Sprite CoverSprite = null!, BackSprite = null!, CoverBackSprite = null!, bigSeason = null!;
    public Label BigCollectLabel = null!, coverBonus = null!;

    /// <summary>Above the season's prize, on the cover and in the book.</summary>
    public Label[] prizeTitles = [];

    public AmazingCards_Main_Trade_pre AmazingCards_Main_Trade = null!;

    /// <summary>The machine's buttons on the cover and in the open book, and how long it still rests.</summary>
    public Node TradeObj1 = null!, TradeTime1 = null!, TradeObj = null!, TradeTime = null!;
    public Label tradeLeft1 = null!, tradeLeft = null!, tradeStar = null!;

    readonly Countdown m_countdown = new();
    readonly AlbumSummary m_album = new();
    readonly HashSet<int> HasTipsBg = [];
    int selectSeason;

    /// <summary>The trade machine has had its rest.</summary>
    static bool CanClick => Settings.AmazingCards_TradeLeftTime <= 0;

    protected override void OnCreate() => ShowCover(false);

    protected override void OnStart()
    {
        base.OnStart();
        Player.AmazingCards_Main_NeedOpen = false;
        InitAllData();
        SceneMusic.Pause();
    }

    void InitAllData()
    {
        CollectLabel.Text = BigCollectLabel.Text = "";
        F_GetAmazingCards();
        LoadRes.PlayMusic(AlbumMusic);
    }

    void ShowCover(bool shown)
    {
        foreach (Node part in (Node[])[Enter, TradeObj1, SessionObj, SessionObjT, SessionButton])
            part.SetActive(shown);
    }

    void F_GetAmazingCards()
    {
        AllLock.SetActive(true);
        this.AskServer("amazingCards", AmazingCards_CallBack);
    }

    void AmazingCards_CallBack(string xml, XmlDocument? document)
    {
        AllLock.SetActive(false);
        if (!Reply.Open(xml, document, out Reply root))
        {
            TellIfLost();
            OnClickClose1();
            return;
        }
        if (root["result"] is { Exists: true } result)
        {
            m_album.Read(result);
            Settings.AmazingCards_TradeLeftTime = result.Long("changeTime", Settings.AmazingCards_TradeLeftTime);
            tradeStar.Text = result.Text("changeStar", tradeStar.Text);
            ShowSeasons();
        }
        Player.AmazingCards_CardBox_seasonBonus = root["seasonBonus"].Text("bonus", "0");
        TakeIn(root["seasonBonus"].Long("bonus"));
        if (Player.AmazingCards_CardBox_seasonBonus == "0")
            return;
        Player.AmazingCards_CardBox_season = root["seasonBonus"].Text("season", $"{m_album.seasonNow}");
        Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_AllThemeBox, priority: true);
    }

    void ShowSeasons()
    {
        foreach ((int season, int code) in m_album.seasonTipsList)
        {
            if (code is < 0 or > 3 || season < 1 || season > Seasons.Length)
                continue;
            _ = code == 0 ? HasTipsBg.Remove(season) : HasTipsBg.Add(season);
            newTips[season - 1].SetActive(code == 1);
            wildTips[season - 1].SetActive(code == 2);
            superTips[season - 1].SetActive(code == 3);
        }
        if (m_album.seasonNow >= 1 && m_album.seasonNow <= Seasons.Length)
        {
            foreach ((int i, Node button) in Seasons.Index())
                button.SetActive(i < m_album.seasonNow);
            SessionButton.Position = new(s_rowPlaces[m_album.seasonNow - 1], -325, -50);
            OnClickSeason(m_album.seasonNow);
        }
        ShowCover(true);
    }

    public void OnClickSeason(int season)
    {
        if (season > m_album.seasonNow)
            return;
        selectSeason = season;
        TipBg.SetActive(HasTipsBg.Contains(season));
        for (int i = 0; i < Seasons.Length; i++)
        {
            SeasonTipsObj[i].SetActive(i == season - 1);
            SeasonObj[i].SetActive(i != season - 1);
        }
        bigSeason.SpriteName = $"bigSeason{season}";
        CoverSprite.SpriteName = $"cover_{season}";
        BackSprite.SpriteName = $"back_{season}";
        CoverBackSprite.SpriteName = $"coverback_{season}";
        (int collected, int total) = m_album.CountOf(season);
        BigCollectLabel.Text = $"{collected}/{total}";
        ShowPrize(coverBonus, coverBonus.Node, m_album.PrizeOf(season));
        foreach (Label title in prizeTitles)
            title.Text = total > 0 && collected >= total ? "PRIZE WON" : "GRAND PRIZE";
    }

    protected override void OnFrame()
    {
        TradeTime.SetActive(!CanClick);
        TradeTime1.SetActive(!CanClick);
        if (!CanClick)
            tradeLeft.Text = tradeLeft1.Text = m_countdown.Of(Settings.AmazingCards_TradeLeftTime);
    }

    public void onClickTrade()
    {
        if (!CanClick)
            return;
        ShowTrade(true);
        AmazingCards_Main_Trade.F_GetChangeMachine();
    }

    public void ShowTrade(bool shown)
    {
        AmazingCards_Main_Trade.Node.SetActive(shown);
        AmazingCards_Main_Book.SetActive(!shown);
        LoadRes.StopAudioClip(shown ? AlbumMusic : TradeMusic);
        LoadRes.PlayMusic(shown ? TradeMusic : AlbumMusic);
    }

    public void OnClickUseWild(string index)
    {
        LoadRes.LetRing(WildSound);
        Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_Wild, index);
        Close(EM_AlertRetVal.Cancel);
    }

    public void OnClickUseSuper(string index)
    {
        Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_Super, index);
        Send(EM_GAMEEVENT.AmazingCardRefresh);
        Close(EM_AlertRetVal.Cancel);
    }

    public void OnClickClose1()
    {
        Send(EM_GAMEEVENT.AmazingCardRefresh);
        SceneMusic.GoOn();
        Close(EM_AlertRetVal.Cancel);
    }

    /// <summary>The back key goes one step at a time.</summary>
    public override void OnClickClose()
    {
        if (AmazingCards_Main_Trade.Node.ActiveSelf)
            AmazingCards_Main_Trade.StepBack();
        else if (CardDetail.ActiveSelf)
            OnClickClose2();
        else if (BackButton.ActiveSelf)
            OnClickBack();
        else
            OnClickClose1();
    }
}
