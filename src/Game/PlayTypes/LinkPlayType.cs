/*
 * Runs a hold-and-spin round from entry to payout, while derived classes supply the record, the
 * strike and their own show. InitView either prepares ordinary spins or rebuilds a round that the
 * machine has kept. In a spin the record is taken in ShowResultPre, prizes are written before a
 * reel stops, and cells lock as it stops. The flow callbacks then choose by the state of Respins:
 * EnterRespin opens the board, and at the end PlaySettlement counts the win before OutterRespin
 * clears up. Most steps only schedule work with After and return the seconds the flow has to wait.
 */
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes;

/// <summary>
/// Hold and spin on the main reels: three respins, and three again after every new prize. At the end the prizes are struck into the win
/// one by one, and a full board adds the Grand.
/// </summary>
public abstract class LinkPlayType : HoldAndSpin
{
    protected const float StrikeTime = 0.8f, NearScreen = -350;
    const float StrikePause = 0.6f, FireworkPause = 1.5f;
    const int AllRespins = 3, NearlyFull = 12, Full = 15;

    /// <summary>The sign over the reels: its part with the count of respins, and its part with the win.</summary>
    public Node group_RespinPanel = null!, group_RespinPanel_Ing = null!, group_RespinPanel_Settelment = null!;
    public Label label_respinTime = null!, label_CollectWin = null!;
    public NumberAni winNumberAnim = null!;

    /// <summary>How many cells are locked, and how many the Grand takes.</summary>
    public Node grandJackpotTipsObj = null!;
    public Label labelJackpotTipsTotal = null!, labelJackpotTipsCur = null!;

    /// <summary>The ground behind the prizes while they are struck.</summary>
    public Node shanDianBg = null!;

    /// <summary>The respins begin; their count is back at three.</summary>
    public Template? eft_respinActive, eft_respinResetTime;
    public float duration_eft_respinActive = 6;

    /// <summary>Fireworks over a cell and over the screen.</summary>
    public Template? prefab_Yanhua, prefab_YanhuaBig;

    /// <summary>Takes the place of the large one.</summary>
    [Unused("for templates; none needs it now")]
    public Template? prefab_YanhuaBig2108;

    /// <summary>
    /// Filled as reels stop in the spin that starts the respins, read by PlayGridsYanHua, and
    /// emptied when the next spin begins.
    /// </summary>
    protected readonly List<int> _needPlayYanhuaGrids = [];
    /// <summary>
    /// Lowered by one when a respin starts, before its result is known, then replaced by the
    /// record's count once the reels stand.
    /// </summary>
    int respinLeftTime;
    Node? _yanhuaEft;
    AudioSourceItem? m_music, _respinSettlementSoundAs;
    /// <summary>
    /// Remembers that the urgent tune is already on, so that UpdateGradInfo does not start it again
    /// after each respin.
    /// </summary>
    bool isPlayingRespin12BgSound;

    /// <summary>What the server has said of the locked cells, with the last result or with the round that was found on entry.</summary>
    protected PlayTypeLockParse? Record { get; private set; }

    protected abstract PlayTypeLockParse? FindRecord();

    protected abstract PlayTypeLockParse EmptyRecord();

    /// <summary>Sends the prize of a cell into the win.</summary>
    protected abstract void Strike(int cell, long prize);

    /// <summary>The machine's own show when the reels stand; returns its seconds.</summary>
    protected abstract float ShowOwn();

    /// <summary>The cell gets its prize only in that show.</summary>
    protected virtual bool ComesLater(int cell) => false;

    protected override bool ColorsByBet => true;

    protected override IEnumerable<int> Listed => Record?.bonusLockInfos?.Keys ?? Enumerable.Empty<int>();

    protected override long PrizeOf(int cell) => ReadPrize(Record?.GetLockRewordValue(cell));

    /// <summary>Cells needed, cells locked, and what the Grand has won.</summary>
    string[] Progress => Record?.grandJackpotExtraInfo?.Split('-') ?? [];

    /// <summary>
    /// A missing or unreadable part counts as 0. In "15-12-0" part 1 gives 12 locked cells, and
    /// part 2 says that the Grand has won nothing.
    /// </summary>
    long ProgressAt(int part) => long.TryParse(Progress.ElementAtOrDefault(part), out long number) ? number : 0;

    protected override void InitView()
    {
        Global.FreespinRespinUseSameBGM = false;
        Model.playIconAppearSound = false;
        slotView.defaultColStopInternal = 0.5f;
        // Fewer than two numbers are ignored, and the model keeps the limits it has.
        if (new Fields(Machine.new_Filed3 ?? "", ',', "label colours").Ints() is [_, _, ..] limits)
            Model.labelRateColorLimitMap = limits;
        // With no respins left the machine starts in ordinary play, and the rest of the method,
        // which rebuilds a round, is skipped.
        if (Machine.New_RespinLeftTime < 1)
        {
            GameRunManager.Instance.AddAppearIcons(PrizeSymbol);
            return;
        }

        Record = EmptyRecord();
        if (Machine.new_Filed1 is { Length: > 0 } locks)
            Record.ParsetBonus(locks);
        // Empty text becomes null, so that Progress is empty and WriteProgress leaves the labels
        // as they are.
        Record.grandJackpotExtraInfo = Machine.new_Filed2 is { Length: > 0 } progress ? progress : null;
        Send(EM_GAMEEVENT.StopFreeSpinSound);
        Send(EM_GAMEEVENT.StopSpinSound);
        ShowNoPrizes();
        ShowBoard(Machine.New_RespinLeftTime);
    }

    /// <summary>
    /// Shared by a fresh round and a restored one. Record must be set before the call, because the
    /// locks, the progress and the choice of tune are read from it.
    /// </summary>
    void ShowBoard(int left)
    {
        UpdateTimeInfo(left);
        CheckAndAddLock(AllColumns);
        ShowPanel(isSettling: false);
        slotView.ShowAllIconGray_Shader();
        grandJackpotTipsObj.SetActive(true);
        isPlayingRespin12BgSound = ProgressAt(1) >= NearlyFull;
        PlayMusic(isPlayingRespin12BgSound ? "respin12Bg" : "respinBg");
        WriteProgress();
    }

    void ShowPanel(bool isSettling)
    {
        group_RespinPanel.SetActive(true);
        group_RespinPanel_Ing.SetActive(!isSettling);
        group_RespinPanel_Settelment.SetActive(isSettling);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The tune loops, so it has to be stopped along with the view.
        StopAllRespinBgSound();
    }

    public override float StartResetExtendCallBackStart()
    {
        Model.CleanUnPlayAnimGrid();
        if (Respins.CanRespin)
        {
            // Counts down at once: 3 becomes "2 SPINS LEFT", and 1 becomes 0, which reads "LAST
            // SPIN".
            UpdateTimeInfo(respinLeftTime - 1);
            Sound("RespinTimeChangeClip");
        }
        _needPlayYanhuaGrids.Clear();
        FunctionUtil.DestroyObj(ref _yanhuaEft);
        return 0;
    }

    public override float ShowResultPre()
    {
        // Without a result the former record stays; with one, it is replaced even if FindRecord
        // returns null.
        if (Model.HaveResult)
            Record = FindRecord();
        return 0;
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        // Cells whose prize ComesLater are left alone here, so the number does not show before the
        // machine's own show has delivered it.
        foreach ((int cell, SlotIcon icon) in Landed(colIndex).Where(landed => PrizeOf(landed.Cell) != 0 && !ComesLater(landed.Cell)))
        {
            Write(icon, PrizeOf(cell));
            icon.RefreshIcon(PrizeSymbol.ToString());
            icon.HideShaderGray();
            if (Respins.IsEnterRespin)
                _needPlayYanhuaGrids.Add(cell);
        }
    }

    public override void OneStopCallBack(int colIndex)
    {
        // Only a respin under way locks its cells as they land. In the spin that starts the round
        // they just get the landing effect, and ShowBoard locks them later.
        if (Respins is { IsInRespin: true, IsEnterRespin: false })
            CheckAndAddLock(colIndex, skipsLater: true);
        else
        {
            CheckLinkIconApear(colIndex);
            Anticipate(colIndex);
        }
    }

    protected void CheckAndAddLock(int colIndex, bool skipsLater = false)
    {
        // Cells left out while a reel stops are still new afterwards; a call without skipsLater
        // takes them too.
        foreach (int cell in NewCells(colIndex).Where(cell => !skipsLater || !ComesLater(cell)))
            LockInFlash(cell, "respinIconApearClip");
    }

    public override float AllStopCallBackExtendStart()
    {
        float seconds = ShowOwn();
        // Neither the entering nor the closing spin updates the count here; on entry ShowBoard
        // writes it.
        if (Respins is { IsInRespin: true, IsEnterRespin: false, IsOutterRespin: false })
            UpdateTime();
        if (Respins.IsInRespin)
            UpdateGradInfo();
        if (!Respins.IsEnterRespin)
            return seconds;
        After(seconds, PlayGridsYanHua);
        // The fireworks begin after the machine's own show and are given 1.5 + 4.5 = 6 seconds.
        return seconds + FireworkPause + 4.5f;
    }

    void PlayGridsYanHua()
    {
        foreach (int cell in _needPlayYanhuaGrids)
        {
            Put(prefab_Yanhua, cell, Layer200, -1, "firework_")?.Destroy(2.5f);
            Sound("yanHuaClip");
        }
        After(FireworkPause, () =>
        {
            _yanhuaEft = ScreenEffect.Show(prefab_YanhuaBig2108 ?? prefab_YanhuaBig, NearScreen, 1.4f);
            Sound("bigYanHuaClip");
        });
    }

    public override float HandlerInBridgeFlow_EventType_One() => Respins.IsOutterRespin ? PlaySettlement() + 0.5f : RestorePause;

    /// <summary>
    /// Acts on the closing spin first, then on the entering one. A respin under way only waits 1.5
    /// seconds, and an ordinary spin does not wait.
    /// </summary>
    public override float HandlerInBridgeFlow_EventType_Two()
    {
        if (!Respins.IsOutterRespin)
            return Respins.IsEnterRespin ? EnterRespin() : Respins.IsInRespin ? 1.5f : 0;
        OutterRespin();
        return 0;
    }

    public override void ResetToFreespinPreViewCallBack()
    {
        foreach (SlotIcon icon in Shown.Where(icon => icon.GetIconIndex() != PrizeSymbol))
            icon.CleanSimpleLabel();
    }

    public void UpdateTime() => UpdateTimeInfo(Record?.respinTime ?? respinLeftTime);

    void UpdateTimeInfo(int left)
    {
        respinLeftTime = left;
        label_respinTime.Text = left > 1 ? $"{left} SPINS LEFT" : left == 1 ? "1 SPIN LEFT" : "LAST SPIN";
        // Exactly three means that the count was set back, or that the round has just begun, and
        // only then do the sound and flash play.
        if (left != AllRespins)
            return;
        Sound("respinTimeResetClip");
        Flash(eft_respinResetTime, label_respinTime.Node.Parent!, 0.9f);
    }

    void WriteProgress() => (labelJackpotTipsTotal.Text, labelJackpotTipsCur.Text) =
        (Progress.ElementAtOrDefault(0) ?? labelJackpotTipsTotal.Text, Progress.ElementAtOrDefault(1) ?? labelJackpotTipsCur.Text);

    /// <summary>The fuller the board, the more urgent the music.</summary>
    void UpdateGradInfo()
    {
        WriteProgress();
        if (ProgressAt(1) >= NearlyFull && !isPlayingRespin12BgSound)
        {
            isPlayingRespin12BgSound = true;
            PlayMusic("respin12Bg");
        }
        // A full board replaces the urgent tune with one that plays once.
        if (ProgressAt(1) == Full)
            PlayMusic("respin15Bg", loops: false);
    }

    void PlayMusic(string tune, bool loops = true)
    {
        // The previous tune is stopped first, because m_music can hold only one and the other
        // could no longer be stopped.
        StopAllRespinBgSound();
        m_music = Audio.AsTune(NewSlotCtrl.PlaySound(tune, loops, needStopPreClip: false));
    }

    protected void StopAllRespinBgSound() => FunctionUtil.StopAndReleaseAudioSource(ref m_music);

    protected virtual float EnterRespin()
    {
        const float Pause = 2;
        After(Pause, () =>
        {
            GameRunManager.Instance.RemoveAppearIcons(PrizeSymbol);
            ScreenEffect.Play(eft_respinActive, duration_eft_respinActive, "holdAndSpinClip");
        });
        // With the default 6 seconds the effect starts at 2 and the board appears at 7.4, while
        // the effect still covers the change; the flow goes on at 9.5.
        After(Pause + duration_eft_respinActive * 0.9f, () =>
        {
            slotView.PlayLineTimerCancel();
            ShowBoard(Record?.respinTime ?? respinLeftTime);
        });
        return Pause + duration_eft_respinActive + 1.5f;
    }

    /// <summary>Counts the Grand first, then every prize; returns the seconds until that is over.</summary>
    float PlaySettlement()
    {
        // Without locked prizes there is nothing to count, and no time is taken.
        if (Record is not { bonusLockInfos: { } prizes, totalWin: var total })
            return 0;
        StopAllRespinBgSound();
        long grand = ProgressAt(2);
        After(grand > 0 ? 1 : 2, () =>
        {
            winNumberAnim.SetLabel(0);
            ShowPanel(isSettling: true);
            shanDianBg.SetActive(true);
            if (grand > 0)
                winNumberAnim.PlayNumChange(0, grand, 1);
        });

        // With a Grand the panel opens at 1 second and counts it for 1 more, so the strikes wait
        // until 3; otherwise the panel opens together with the first strike at 2.
        float start = grand > 0 ? 3 : 2, time = start;
        foreach ((int cell, long prize) in prizes.OrderBy(prize => prize.Key))
        {
            After(time, () => Strike(cell, prize));
            // Strikes follow each other in cell order, 1.4 seconds apart. Six prizes without a
            // Grand bring time from 2 to 10.4, and the 1.5 added below makes 11.9.
            time += StrikeTime + StrikePause;
        }
        if (prizes.Count > 0)
        {
            time += 1.5f;
            // The count begins as the first strike ends and finishes at time: from 2.8 it runs 9.1
            // seconds to 11.9. The lambda reads time when it runs, so time must not be changed
            // after this point.
            After(start + StrikeTime, () => winNumberAnim.PlayNumChange(total, time - start - StrikeTime));
        }

        After(time + 0.5f, () =>
        {
            HidePanel();
            _respinSettlementSoundAs = Audio.AsTune(Sound("respinSettlementClip"));
        });
        // Falls at the moment the flow goes on, since HandlerInBridgeFlow_EventType_One adds 0.5
        // to the seconds returned here.
        After(time + 1, () => label_CollectWin.Text = total.ToString("n0"));
        return time + 0.5f;
    }

    void HidePanel()
    {
        shanDianBg.SetActive(false);
        group_RespinPanel.SetActive(false);
    }

    /// <summary>
    /// Undoes ShowBoard and puts back the appear icon that EnterRespin removed, so that ordinary
    /// spins show it landing again.
    /// </summary>
    protected virtual void OutterRespin()
    {
        OutterReset();
        HidePanel();
        grandJackpotTipsObj.SetActive(false);
        slotView.HideAllIconGray_Shader();
        GameRunManager.Instance.AddAppearIcons(PrizeSymbol);
        FunctionUtil.StopAndReleaseAudioSource(ref _respinSettlementSoundAs);
        StopAllRespinBgSound();
        isPlayingRespin12BgSound = false;
    }
}
