/*
 * Shows the ladder's values and runs the game of boxes that enough claws start.
 * AllStopCallBackExtendFinal passes the record to CheckBonus, which loads the boxes, sets the rung
 * and opens a popup whose end calls EnterBonusGame. Each click goes through OnItemClick, which
 * swaps the paid content into the picked box, then opens and applies it. When no picks are left, a
 * second popup leads to OuterBonusGame, which restores the reels and lets the sequence go on. The
 * timed steps and popups call each other in that order and share the fields below.
 */
using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;

namespace Game.PlayTypes.Claws;

/// <summary>A ladder of jackpots beside the reels. Five claws or more reach one of its rungs, and a game of boxes may climb higher.</summary>
public class PlayType_zurevozarer_bonus_pre : ReelPlayType
{
    const int Claw = 10, Needed = 5, Picks = 3, MorePicks = 2;
    const float TurnTime = 0.3f;

    /// <summary>The game is won; it is being played.</summary>
    public Node eftJiHuo = null!, eftRanShao = null!;

    /// <summary>Flies from a box into the win.</summary>
    public Template? eftShouJi;

    // for each rung, from the lowest up
    public Node[] arrowPos = [], activeMarks = [];
    public NumberAni[] jackpotLabels = [];

    public Node arrowObj = null!, bonusPanel = null!;

    /// <summary>The sign over the reels, and the picks that are left.</summary>
    public Label title = null!, timeLabel = null!;

    public Zurevozarer_bonus_griditem[] clickItems = [];

    List<long> _jackpotValueLs = [];

    /// <summary>What the game's boxes hold, by their place; and the places of the boxes that the server has paid, in their order.</summary>
    readonly Dictionary<int, (ZurevozarerGridType Type, long Coins)> m_contents = [];
    readonly Queue<int> m_paid = [];
    /// <summary>
    /// The rung is -1 until the first win, which makes SelectedValue 0. It is kept after a game, so
    /// the value can still be read then.
    /// </summary>
    int _curJackPotSelect = -1, _pickLeftTime;
    long _pickBet;
    bool m_isWon;

    /// <summary>The worth of the rung at the arrow.</summary>
    public long SelectedValue => GetOneJackpotTotalValue(_curJackPotSelect);

    public override void Layout() => slotView.PanelMoveAndScale(slotView_toPos, slotView_toScale, twDuration);

    public override float InitExtendStart()
    {
        // Stored values let the ladder show its worth before any spin has brought a result.
        _jackpotValueLs = Machine.New_JackpotValueLs ?? [];
        foreach ((int rung, NumberAni label) in jackpotLabels.Index())
            label.SetLabel(GetOneJackpotTotalValue(rung));
        foreach ((int place, Zurevozarer_bonus_griditem box) in clickItems.Index())
            box.SetClickCallBack(place, OnItemClick);
        ShowNormalView();
        return 0;
    }

    /// <summary>
    /// A stored part plus a part that grows with the bet: 5000 stored, a bet of 200 and a rate of
    /// 10 give 7000. A missing entry counts as 0.
    /// </summary>
    long GetOneJackpotTotalValue(int rung) =>
        _jackpotValueLs.ElementAtOrDefault(rung) + Model.totalBet * (Machine.New_JackpotBaseRateLs?.ElementAtOrDefault(rung) ?? 0);

    public void UpdateAllJackPot(float duration)
    {
        foreach ((int rung, NumberAni label) in jackpotLabels.Index())
            label.PlayNumChange(GetOneJackpotTotalValue(rung), duration);
    }

    public override float ShowResultPre()
    {
        // A result without this record keeps the values already known.
        _jackpotValueLs = Result?.Play<PlayType141Parse>()?.jackpotValueLs ?? _jackpotValueLs;
        UpdateAllJackPot(1.1f);
        return 0;
    }

    /// <param name="active">-1 for none.</param>
    void SetItemActiveState(int active)
    {
        foreach ((int rung, Node mark) in activeMarks.Index())
        {
            mark.SetActive(rung == active);
            jackpotLabels[rung].ShowGray(rung != active);
        }
    }

    /// <summary>
    /// Climbing past the top stays on the top rung.
    /// </summary>
    void Climb(int rung) => _curJackPotSelect = Math.Min(rung, arrowPos.Length - 1);

    /// <summary>
    /// Needs a rung of 0 or more, so Climb must have run first.
    /// </summary>
    Vector3 ArrowPlace => arrowPos[_curJackPotSelect].Position with { Z = arrowObj.Z };

    public override float AllStopCallBackExtendFinal()
    {
        if (Result?.Play<PlayType141Parse>() is { clawIndexLs: { } claws } record)
            CheckBonus(record, claws);
        return 0;
    }

    void CheckBonus(PlayType141Parse record, List<int> claws)
    {
        // Claws are animated even when there are too few to win; cells without an icon are
        // skipped.
        foreach (SlotIcon icon in claws.Select(slotView.GetIconByIndex).OfType<SlotIcon>())
        {
            icon.RefreshIcon(Claw.ToString());
            icon.PlayIconAni(AnimType.IconAnim);
            slotView.AddToResetList(icon);
        }
        if (claws.Count < Needed)
            return;

        m_contents.Clear();
        // "4-1-500" puts type 1 with 500 coins at place 4. A box without a third field holds 0
        // coins, and the first entry for a place wins.
        foreach (Fields box in (record.gridsInfo ?? []).Select(text => new Fields(text, '-', "play 141")))
            m_contents.TryAdd(box.Int(0), ((ZurevozarerGridType)box.Int(1), box.Has(2) ? box.Long(2) : 0));
        m_paid.Clear();
        record.pickGridIndex?.ForEach(m_paid.Enqueue);

        // Five claws give rung 0, six give rung 1.
        Climb(claws.Count - Needed);
        (_pickLeftTime, m_isWon) = (Picks, true);
        eftJiHuo.SetActive(true);
        Sound("jackpotActiveClip");
        // The arrow appears while the win effect plays, and before the popup opens at 3.5 seconds.
        After(2, () =>
        {
            arrowObj.Position = ArrowPlace;
            arrowObj.SetActive(true);
            SetItemActiveState(_curJackPotSelect);
        });
        After(3.5f, () => Open(EM_AlertStyle.ZurevozArer_Jackpot_Alert1, 1.8f, "", nameof(EnterBonusGame)));
    }

    void Open(EM_AlertStyle popup, float seconds, string parameter, string end) => Popups.F_WaitForShowAlert(popup, seconds, parameter, Node, end);

    /// <summary>The win, which holds that of the game, is counted when the game is over.</summary>
    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.FinalReward && m_isWon;

    public override float TakeTurn(AfterSpin moment)
    {
        // Cleared so that the moment is claimed once per win. GoOn is not called here but in
        // OuterBonusGame, when the game is over.
        m_isWon = false;
        return 0;
    }

    public void EnterBonusGame()
    {
        _pickBet = 0;
        ShowView(isGame: true);
        Array.ForEach(clickItems, box => box.TurnBack(TurnTime));
    }

    void ShowView(bool isGame)
    {
        eftRanShao.SetActive(isGame);
        bonusPanel.SetActive(isGame);
        title.Text = isGame ? "PICK A BOX!" : "5 CLAWS CLIMB THE LADDER";
        // CheckBonus has already set the picks, so the game opens with the right number.
        timeLabel.Text = _pickLeftTime.ToString();
        slotView.SetColunmsShow(!isGame);
        slotView.SetEftLayerShow(!isGame);
    }

    public void OnItemClick(int gridIndex)
    {
        // Ignores clicks during the second between the last pick and the closing popup.
        if (_pickLeftTime < 1)
            return;
        // Taken off before the box is opened, so a box with more picks found on the last one
        // leaves 0 + 2 = 2 and the game goes on.
        _pickLeftTime--;
        Sound("MiniGameHitItem");
        // Must come before the box is opened, since it decides what the box will show and pay.
        FetchPaidContent(gridIndex);
        SetOneGridInfo(gridIndex);
        timeLabel.Text = _pickLeftTime.ToString();
        if (_pickLeftTime == 0)
            After(1, () =>
            {
                // The delay lets the last box be seen before the rest are turned over.
                ShowAllGridContentInfo();
                Open(EM_AlertStyle.ZurevozArer_Jackpot_Alert2, 1.6f, _pickBet.ToString(), nameof(OuterBonusGame));
            });
    }

    /// <summary>Whichever box is picked, it holds what the server has paid for that pick.</summary>
    void FetchPaidContent(int picked)
    {
        // With nothing paid left, or an unknown place, the picked box keeps its own content.
        if (!m_paid.TryDequeue(out int paid) || !m_contents.ContainsKey(paid) || !m_contents.ContainsKey(picked))
            return;
        (m_contents[picked], m_contents[paid]) = (m_contents[paid], m_contents[picked]);
        // Goes once round the queue, keeping its order, to follow the swap. With 3 and 5 paid and
        // box 5 picked, the content of 5 now lies in 3, so the later 5 becomes 3.
        for (int left = m_paid.Count; left > 0; left--)
            m_paid.Enqueue(m_paid.Dequeue() is var later && later == picked ? paid : later);
    }

    void SetOneGridInfo(int index)
    {
        // Also guards the lookup below, as only a box with known content is turned.
        if (!TurnOver(index, gray: false))
            return;
        switch (m_contents[index])
        {
            case (ZurevozarerGridType.PickTime, _):
                _pickLeftTime += MorePicks;
                break;
            case (ZurevozarerGridType.Coin, long coins):
                _pickBet += coins;
                PlayGetCoinEft(clickItems[index].Node, 1.2f);
                break;
            default:
                Climb(_curJackPotSelect + 1);
                arrowObj.MoveTo(ArrowPlace, 0.6f);
                // The new rung lights up only when the arrow has arrived.
                After(0.6f, () => SetItemActiveState(_curJackPotSelect));
                break;
        }
    }

    /// <summary>False for a box of which nothing is known.</summary>
    bool TurnOver(int index, bool gray)
    {
        // A box that is already open is refused too, so its content is not applied twice.
        if (!m_contents.TryGetValue(index, out var content) || !Enum.IsDefined(content.Type)
            || clickItems.ElementAtOrDefault(index) is not { isOpen: false } box)
            return false;
        if (content.Type == ZurevozarerGridType.Claw)
            box.ShowClaw(gray);
        else if (content.Type == ZurevozarerGridType.Coin)
            box.ShowCoin(content.Coins, gray);
        else
            box.ShowPickTime(MorePicks, gray);
        box.TurnFront(TurnTime);
        return true;
    }

    void PlayGetCoinEft(Node fromObj, float duration)
    {
        const float InFront = -200;
        // Both ends are converted to this node's space, so the flight fits wherever box and win
        // stand. The effect outlives its flight by half a second.
        if (World.Find("Win") is { } win)
            FunctionUtil.PlayEft(eftShouJi, Node, Node.ToLocal(fromObj.WorldPosition) with { Z = InFront }, Vector3.One, duration + 0.5f)
                ?.MoveTo(Node.ToLocal(win.WorldPosition) with { Z = InFront }, duration, Ease.InQuad);
    }

    void ShowAllGridContentInfo()
    {
        // Boxes that were picked are open and thus skipped; the others turn over in grey and pay
        // nothing.
        foreach (int index in m_contents.Keys)
            TurnOver(index, gray: true);
    }

    public void OuterBonusGame()
    {
        // The reels come back before the sequence goes on.
        ShowNormalView();
        GoOn(0.2f);
    }

    void ShowNormalView()
    {
        ShowView(isGame: false);
        eftJiHuo.SetActive(false);
        arrowObj.SetActive(false);
        // No rung matches -1, so every mark is off and every label grey.
        SetItemActiveState(-1);
        Array.ForEach(clickItems, box => box.Reset());
    }
}
