using Game.Features;
using Game.Framework.Engine;
using Game.PlayTypes.Garden;

namespace Game.MiniGames.Overlays;

/// <summary>Four pages of treasure boxes: it shows a new box arrive, lets the player leaf through them, and plays the page that is full.</summary>
public partial class ZezorIvidirerMiniGame_pre : BonusPopup
{
    const int maxPage = 4;

    /// <summary>Stars that each page lights.</summary>
    static readonly int[] s_lit = [5, 7, 9, 10];

    static readonly string[] s_ribbons = ["green", "blue", "coral", "gold"];

    public PickBoard safeBoxGos = null!;

    /// <summary>The banner: the page's name, how rich it is, and the jackpots that it may hold.</summary>
    public Sprite changeBgMr = null!;
    public Node betBalls = null!;
    public List<Sprite> jackpotsBalls = [];

    /// <summary>The marks of a finished and of a locked page, the counters, and the hint in their place.</summary>
    public Node gouObj = null!, lockObj = null!, settermentObj = null!, tipsGroup = null!;

    public Node PageBtns = null!, btnOut = null!;
    public Tween btnPreTwScale = null!, btnNextTwScale = null!;
    public Label NumberLabel = null!, DoubleLabel = null!, WinLabel = null!;

    PlayType_zezorividirer_collectwildpos_pre? pt;
    int curStep, curPage;
    bool playNewBoxFallDown;

    protected override void ShowAlert(string Parameter)
    {
        pt = World.Root.GetInChildren<PlayType_zezorividirer_collectwildpos_pre>();
        if (pt is null)
        {
            Invoke(nameof(OnClickClose), 0);
            return;
        }
        pt.isShowingMinigame = true;
        NewSlotCtrl.CleanSounds();
        playNewBoxFallDown = Parameter is "newBox" or "startMiniGame";
        PageBtns.SetActive(Parameter == "showBtnOut");
        foreach ((int number, PickCover box) in safeBoxGos.Covers.Index())
            box.Node.Get<ZezorIvidirerBoxItem_pre>()!.SetIndex(number + 1);
        curPage = curStep = Math.Clamp(pt.curStep, 1, maxPage);
        RefreshPageView();
        if (Parameter is not ("showBtnOut" or "startMiniGame"))
            Invoke(nameof(OnClickClose), 3);
    }

    /// <summary>The pages are only looked at, and close like any window; the game goes on.</summary>
    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.EscCloseAlert && PageBtns.Active)
            OnClickClose();
        else
            base.HandleEventMsg(EventId, Parameter1, Parameter2);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (pt != null)
            (pt.isShowingMinigame, pt.canClickCollect) = (false, true);
    }

    /// <summary>Tells the rules.</summary>
    public void OnClickHelp() => Popups.F_ShowAlert(EM_AlertStyle.ZezorIvidirerMinGame_Alert, priority: true);

    public void PrePage() => TurnPage(maxPage - 1, btnPreTwScale);

    public void NextPage() => TurnPage(1, btnNextTwScale);

    void TurnPage(int ahead, Tween button)
    {
        curPage = (curPage - 1 + ahead) % maxPage + 1;
        RefreshPageView();
        button.ResetToStart();
        button.PlayForward();
        Play("PageChangeClip");
    }

    void RefreshPageView()
    {
        var page = new BoxPage(pt!.stepData[curPage - 1]);
        bool isCurrent = curPage == curStep, isFinished = !isCurrent && page.Exists;
        int shown = isCurrent ? pt.curCollectBoxCount : isFinished ? safeBoxGos.count : 0;
        for (int i = 0; i < safeBoxGos.count; i++)
            safeBoxGos[i].Shut(hasLid: i < shown);
        safeBoxGos.Node.SetActive(isCurrent || isFinished);
        gouObj.SetActive(isFinished);
        lockObj.SetActive(!isCurrent && !isFinished);
        ShowOnly(isFinished ? settermentObj : tipsGroup, settermentObj, tipsGroup);
        SetTopBannerState();
        if (isFinished)
            ShowFinished(page);
        if (isCurrent && playNewBoxFallDown && safeBoxGos.Covers.ElementAtOrDefault(shown - 1) is { } newest)
        {
            StartRoutine(newest.Node.Get<ZezorIvidirerBoxItem_pre>()!.PlayFallDown(0.1f, 0.7f));
            Play("BoxDrop");
        }
        if (isCurrent && page.Exists)
            StartRoutine(SetUpGame(page));
    }

    void ShowFinished(BoxPage page)
    {
        foreach (PickCover box in safeBoxGos.Covers)
            box.Open("", "Kit/star-off", isMissed: true);
        foreach ((PickCover box, var content) in safeBoxGos.Covers.Zip(page.Boxes))
            Open(box, content, isMissed: true);
        (NumberLabel.Text, DoubleLabel.Text, WinLabel.Text) = ("0", $"x{page.Rate}", $"{page.Win:n0}");
    }

    void SetTopBannerState()
    {
        changeBgMr.SpriteName = "ribbon-" + s_ribbons[curPage - 1];
        changeBgMr.Node.GetInChildren<Label>(hiddenToo: true)!.Text = $"TREASURE PAGE {curPage}";
        for (int i = 0; i < betBalls.Children.Count; i++)
            betBalls.Children[i].Get<Sprite>()!.SpriteName = i < s_lit[curPage - 1] ? "star" : "star-off";
        for (int i = 0; i < jackpotsBalls.Count; i++)
            jackpotsBalls[i].Gray = i >= curPage;
    }

    /// <summary>False for a content that nobody knows: it opens no box.</summary>
    static bool Open(PickCover box, (BoxPage.Kind Kind, long Value) content, bool isMissed = false)
    {
        switch (content)
        {
            case (BoxPage.Kind.Coins, long coins):
                box.Open("+" + FunctionUtil.MomeyConvert2(coins), isMissed: isMissed);
                return true;
            case (BoxPage.Kind.Multiplier, long times):
                box.Open($"Win +x{times}", "Kit/star", isMissed);      // it comes on top of the others
                return true;
            case (BoxPage.Kind.Picks, long picks):
                box.Open($"+{picks} Picks", "Subjects/Key", isMissed);
                return true;
            case (BoxPage.Kind.Jackpot, long code) when TierOf((int)-code) is { } tier:
                box.OpenJackpot(tier, isMissed);
                box.text.Text = tier.ToString();
                return true;
            default:
                return false;
        }
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        if (EndMain.ActiveSelf)
        {
            CountPrize(clickWinValue);
            pt!.curCollectBoxCount = 0;
        }
        MiniGameMamager.Instance.MiniGamePlayEnd();
        if (EndMain.ActiveSelf)
            Send(EM_GAMEEVENT.SpinEndRuleCheckAgain, "0");
        Play("button_click");
        Close();
    }
}
