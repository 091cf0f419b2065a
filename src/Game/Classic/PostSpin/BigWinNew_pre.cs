using Game.Classic.Console;
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Classic.PostSpin;

/// <summary>
/// Celebrates a win of ten times the bet or more: it is counted up for as long as its music plays, while the winning lines shine behind
/// it. A first tap ends the count, a second one the popup.
/// </summary>
public class BigWinNew_pre : AlertBase
{
    const float MaskAlpha = 0.45f;

    /// <summary>The effect's last flourish.</summary>
    const float ClosingTime = 1;

    /// <summary>By size of the win.</summary>
    static readonly string[] s_sounds = ["SuperWinSound", "MegaWinSound", "SuperMegaWinSound", "UltimateMegaWinSound"];

    /// <summary>What only shows from the start of the presentation.</summary>
    public Node MainObj = null!;

    /// <summary>By size of the win.</summary>
    public List<Node> EffShow = [];

    public Label WinNum = null!;

    /// <summary>Takes the taps that end the count.</summary>
    public Node closeObj = null!;

    /// <summary>What the player can do at the end: take it, have it multiplied by a wheel, or by watching a video.</summary>
    public Node CollectFather = null!, WinMoreFather = null!, SpeedUpFather = null!;

    /// <summary>The wheel's best multiplier.</summary>
    public Label? WinMoreLabel;

    /// <summary>Words of praise; one shows for a while.</summary>
    public List<Node> sayLs = [];

    /// <summary>The symbols and the pay of one line after another.</summary>
    public Node? Strip;
    public List<Sprite> IconSprite = [];
    public Label? LineBonus;

    SlotsWinLineMgr? slotsWinLineMgr;
    AudioSourceItem? m_EffSource;
    Clip? m_sound;
    Node m_offer = null!;
    int BigWinType;
    long m_WinAllNum;
    readonly Counter m_count = new();
    bool m_isCounting, m_hadPlayBack, m_isSilent;

    /// <summary>It came with an automatic spin, and goes by itself.</summary>
    bool m_isUnattended;

    /// <summary>The win has been counted: the next tap closes.</summary>
    bool m_IfEnd;

    int lineGo;

    GameConsole_pre? m_console;
    ShowFreeSpin_pre? ShowFreeSpin;

    /// <summary>What the free spins had won before this win.</summary>
    long FreeNumOld;

    /// <param name="Parameter">Size of the spin's win, 0 to 3; 4 to 7 for the win of a pick game.</param>
    protected override void ShowAlert(string Parameter)
    {
        int type = int.TryParse(Parameter, out int number) ? number : 0;
        BigWinType = type & 3;
        m_WinAllNum = type < 4 ? Slots.V_LastWin : Picks.V_GetScoreNumTemp;
        Popups.F_SetAlertBackAlpha(0);
        m_isUnattended = AutoSpins.IsOn;
        Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        Slots.m_BigWinShow = true;
        m_console = World.Find<GameConsole_pre>("GameConsole");
        if (World.Find<ShowFreeSpin_pre>("FreeSpinNum") is { } counter && (counter.m_isPanelShow3 || Slots.V_FreeSpinNum >= 1))
            (ShowFreeSpin, FreeNumOld) = (counter, long.TryParse(counter.FreeBonusAllLab.Text.Replace(",", ""), out long total) ? total : 0);
        slotsWinLineMgr = World.Find("LinePanel")?.Get<SlotsWinLineMgr>();
        slotsWinLineMgr?.ShowUnderBigWin();
        m_sound = Audio.GetAudioClip(m_ControlMgr.IsInFreespin && BigWinType >= 2 ? "BigwinNew4" : s_sounds[BigWinType]);
        m_offer = ChooseOffer();
        m_isSilent = IsSilent();
        m_count.Run(m_WinAllNum, (m_sound?.Seconds ?? 5) + 1);
        m_isCounting = true;
        Invoke(nameof(LateShowBigWin), Slots.ChWildPos75 != null ? 3 : 1);
    }

    /// <summary>The back button works once there is something to close.</summary>
    protected override void OnStart() { }

    Node ChooseOffer()
    {
        if (Slots.StartRewardTopCollectNum == 1)
            return CollectFather;
        if (Settings.SpinTurntable2_value != null && Settings.SpinTurntable2_Type is "win" or "respin")
            return WinMoreFather;
        return Player.HasFirstNoOffersYesAD && Phone.IsADbigwin == "true" && Settings.SpinTurntable2_Type == "ad" ? SpeedUpFather : CollectFather;
    }

    void LateShowBigWin()
    {
        MainObj.SetActive(!m_isSilent);
        EffShow[BigWinType].SetActive(true);
        Popups.F_SetAlertBackAlpha(m_isSilent ? 0 : MaskAlpha);
        Invoke(nameof(PlaySound), 0.1f);
        Invoke(nameof(StartLater), 0.5f);
        Invoke(nameof(ShowSlogan), FunctionUtil.IsVerticalVersion() ? 1 : 2.5f);
    }

    /// <summary>Two machines collect coins all through their free spins: the win only counts up on the console.</summary>
    static bool IsSilent()
    {
        bool inFreeSpins = FunctionUtil.IsNewFramework() && FreespinManager.Instance is { IsInFreespin: true, IsOuterFreespin: false };
        if (!inFreeSpins || NewSlotModel.Instance.spinResult is not { } result)
            return false;
        if (Has(PlayTypeImplement.PlayType_zerudavurur2_jackpot) && result.Play<PlayType187Parse>() is { coinsPosList.Count: > 0 })
            return true;
        return Has(PlayTypeImplement.PlayType_zezuriduvazevuri2_jackpot) && result.Play<PlayType189Parse>() is { hasBonusList.Count: > 0 };
    }

    static bool Has(PlayTypeImplement playType) => NewSlotCtrl.Instance?.GetPlayTypeObj(playType) != null;

    void PlaySound()
    {
        m_EffSource = Audio.AsTune(Audio.F_PlayNewAudioClip(m_sound));
        if (!Slots.F_IsExitsSlotsType((int)EM_SlotsGameStyle.NoLine) && Slots.V_WinRuleNum > 0)
            StartRoutine(ShowLines());
    }

    void StartLater()
    {
        Hear(EM_GAMEEVENT.EscCloseAlert);
        SceneMusic.SetVolume(0);
    }

    protected override void OnFrame()
    {
        if (!m_isCounting)
            return;
        if (!m_count.Step())
        {
            ShowAmount((long)m_count.Shown);
            return;
        }
        CancelInvoke(nameof(EndStep));      // a tap right before has asked for the same
        EndCount();
        PlayClosingState();
    }

    /// <summary>The console's win and the total of the free spins count along.</summary>
    void ShowAmount(long coins)
    {
        WinNum.Text = coins.ToString("n0");
        m_console.OrNull()?.WriteWin(m_console!.Prizes + coins);
        ShowFreeSpin.OrNull()?.UpdateFreeBonusAllLabel($"{FreeNumOld + coins:n0}");
    }

    /// <summary>The whole win stands there, and the player may go on.</summary>
    void EndCount()
    {
        m_isCounting = false;
        m_IfEnd = true;
        ShowAmount(m_WinAllNum);
        closeObj.SetActive(false);
        HideSlogan();
        if (WinMoreLabel != null && Settings.SpinTurntable2_wheel is { Length: > 0 } wheel)
            WinMoreLabel.Text = wheel.Max(text => float.TryParse(text, out float times) ? times : 0).ToString("0.##") + "X";
        m_offer.SetActive(true);
        if (m_isSilent)
            Invoke(nameof(EndStep), 0.5f);
        else if (m_isUnattended)
            Invoke(nameof(OnClickClose), 5);
    }

    /// <summary>Seconds that the last flourish takes; 0 when it has been seen.</summary>
    float PlayClosingState()
    {
        if (m_hadPlayBack || EffShow[BigWinType].GetInChildren<StateAnimation>() is not { } effect)
            return 0;
        m_hadPlayBack = true;
        effect.Play("end");
        return FunctionUtil.IsVerticalVersion() ? 0 : ClosingTime;
    }

    void ShowSlogan()
    {
        if (!m_IfEnd && sayLs.Count > 0)
            sayLs[World.Random.Next(sayLs.Count)].SetActive(true);
    }

    void HideSlogan()
    {
        CancelInvoke(nameof(ShowSlogan));
        foreach (Node slogan in sayLs)
            slogan.SetActive(false);
    }

    /// <summary>One after another, fast.</summary>
    IEnumerator<Wait> ShowLines()
    {
        while (true)
        {
            ShowLine(lineGo);
            lineGo = lineGo + 1 < Slots.V_WinRuleNum ? lineGo + 1 : 0;
            yield return Wait.Seconds(0.1f);
        }
    }

    void ShowLine(int win)
    {
        int line = Slots.F_GetLineIdByIndex(win);
        List<int> cells = new Fields(line != 0 ? DB.m_RuleConfig.F_GetRuleInfoById(line) : Slots.F_GetLineIdListByIndex(win) ?? "", ',', "line").Ints();
        for (int i = 0; i < IconSprite.Count; i++)
        {
            IconSprite[i].Node.SetActive(i < cells.Count);
            if (i < cells.Count)
                IconSprite[i].SpriteName = Slots.V_ChangeWildIndex.Contains(cells[i]) ? $"{(int)EM_SoltsIconInfo.icon_wild}" : Slots.F_GetIconByIndex(cells[i]);
        }
        LineBonus?.Text = FunctionUtil.Grouped(Slots.F_GetLineBonusByIndex(win));
        Strip?.SetActive(true);
    }

    public override void OnClickClose()
    {
        HideSlogan();
        CancelInvoke(nameof(EndStep));
        float delay = PlayClosingState();
        if (delay > 0)
            Invoke(nameof(EndStep), delay);
        else
            EndStep();
    }

    void EndStep()
    {
        m_EffSource?.Stop();
        if (!m_IfEnd)
        {
            EndCount();
            Phone.CallZumiAnalysislog("T0G", $"U:{Player.V_UserId}|M:0|G:{Machine?.Id ?? 0}|E:13|I:0|C:{m_WinAllNum}|A:{Player.V_GetNowPoint}|O:0");
        }
        else if (Slots.TakeTopBigWin())
        {
            MainObj.SetActive(false);
            Popups.F_SetAlertBackAlpha(0);
            Send(EM_GAMEEVENT.AddRank, "5");
            Invoke(nameof(OnClickClose2), 0.1f);
        }
        else
            OnClickClose2();
    }

    void OnClickClose2()
    {
        slotsWinLineMgr.OrNull()?.EndUnderBigWin();
        SceneMusic.SetVolume(10);
        Close();
    }

    /// <summary>Called by animations when the count is to end.</summary>
    [Unused("the count tells of its end itself")]
    public void AnimEnd() => m_IfEnd = true;

    /// <summary>The wheel comes right after this popup.</summary>
    public void OnClickWinMore()
    {
        Settings.SpinTurntable2_Active = "1";
        OnClickClose();
    }

    public void OnClickSpeedUp()
    {
        OnClickClose();
        Player.V_AdCoins2 = Slots.V_LastWin;
        (Phone.ClickAdType, Phone.PlacementId) = ("5", "bigwin");
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1", Node);
    }
}
