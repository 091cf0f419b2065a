using Game.Features;

namespace Game.Classic.Console;

/// <summary>Takes the place of the win during free spins: counts them, and the coins of the whole round.</summary>
public partial class ShowFreeSpin_pre : Listening
{
    /// <summary>The usual display of the win.</summary>
    public Node? WinNumFather, WinLine;
    public Label? WinNumLabel;

    public Node? Num, freespinEftObj;

    /// <summary>Brings the panel in, and takes it away backwards.</summary>
    public TweenScale? MoveTOShowAnim;

    public Label? FreeNumLab1, FreeNumLab2, FreeNumLab3;
    int m_shownCurrent, m_shownAll;
    public Label FreeBonusAllLab = null!;

    /// <summary>Free spins are on: until the next paid spin, until their end begins, until the panel closes.</summary>
    public bool m_isPanelShow, m_isPanelShow2, m_isPanelShow3;

    /// <summary>What the panel showed last, -1 for nothing.</summary>
    public int m_FreeNumAll = -1;
    public long m_FreeBonusAll = -1;

    static bool CanUpdateFreespinTime => !FunctionUtil.IsNewFramework() || FreespinManager.Instance.CanUpdateFreespinTime;

    public bool IsPanelShow => m_isPanelShow = Slots.V_FreeSpinNum > 0;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.CanSpin3, EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.FreeSpin, EM_GAMEEVENT.EndFreeSpin,
            EM_GAMEEVENT.EndFreeSpinStart);
        freespinEftObj?.SetActive(false);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.StartSpin:
                CheckNeedShow();
                ShowFreeNum();
                CloseAll();
                break;
            case EM_GAMEEVENT.CanSpin or EM_GAMEEVENT.CanSpin3 when m_isPanelShow3:
            case EM_GAMEEVENT.FreeSpin:
                ShowFreeNumRestart();
                break;
            case EM_GAMEEVENT.EndFreeSpin when Parameter1 == "1":
                CheckNeedClose();
                break;
            case EM_GAMEEVENT.EndFreeSpinStart:
                m_isPanelShow2 = false;
                break;
        }
    }

    public void CheckNeedShow()
    {
        if (!CanUpdateFreespinTime || Slots.V_FreeSpinNum < 1)
            return;
        ShowUsualWin(false);
        m_isPanelShow = m_isPanelShow2 = m_isPanelShow3 = true;
        MoveTOShowAnim?.PlayForward();
        freespinEftObj?.SetActive(true);
        ShowFreeNum();
        ShowFreeNumRestart();
        ShowFreeNumStart();
    }

    void ShowUsualWin(bool shown)
    {
        WinLine?.SetActive(shown);
        WinNumFather?.SetActive(shown);
        Num?.SetActive(!shown);
    }

    /// <summary>The first spin after the round brings the usual display back.</summary>
    public void CloseAll()
    {
        if (Slots.V_FreeSpinNum > 0 || !m_isPanelShow)
            return;
        WinNumLabel?.Text = "";
        m_isPanelShow = false;
        ShowUsualWin(true);
    }

    public void CheckNeedClose()
    {
        if (Slots.V_FreeSpinNum > 0 || !m_isPanelShow)
            return;
        m_FreeNumAll = -1;
        m_FreeBonusAll = -1;
        m_isPanelShow3 = false;
        MoveTOShowAnim?.PlayReverse();
        freespinEftObj?.SetActive(false);
    }

    public void UpdateFreespinTime()
    {
        (int left, int all) = (Slots.V_FreeSpinNum, Slots.V_FreeSpinAll);
        bool hasJustWon = left - Slots.V_NewFreeSpin < 0 && Slots.V_IsNewFreeSpin3;
        ShowCount(all - left + (hasJustWon ? 0 : 1), all);
    }

    /// <summary>One more has flown in.</summary>
    public void AddFreeSpin() => ShowCount(m_shownCurrent, m_shownAll + 1);

    void ShowCount(int current, int all)
    {
        (m_shownCurrent, m_shownAll) = (current, all);
        Write(FreeNumLab1, current.ToString());
        Write(FreeNumLab2, all.ToString());
        Write(FreeNumLab3, FunctionUtil.IsVerticalVersion() ? "" : $"FREE SPINS {current} OF {all}");
    }

    static void Write(Label? label, string text)
    {
        label?.Text = text;
    }

    public void ShowFreeNum()
    {
        if (CanUpdateFreespinTime)
            UpdateFreespinTime();
    }

    public void ShowFreeNumStart()
    {
        Slots.CountFreeSpins();
        UpdateFreespinTime();
    }

    public void ShowFreeNumRestart()
    {
        m_FreeNumAll = Slots.V_FreeSpinAll;
        if (ShowFreeBonusAll())
            Slots.V_FreeSpinBonusOld = m_FreeBonusAll;
        if (!FunctionUtil.IsEnterNewFrameworkFreespin())
            return;
        Slots.V_FreeSpinBonusOld = Math.Max(Slots.V_LastWin, Slots.V_FreeSpinBonusAll);     // a jackpot is in the one, a video's coins in the other
        UpdateFreeBonusAllLabel(Text(Slots.V_FreeSpinBonusOld));
    }

    /// <returns>Whether the round's win has changed.</returns>
    public bool ShowFreeBonusAll()
    {
        if (m_FreeBonusAll == Slots.V_FreeSpinBonusAll)
            return false;
        m_FreeBonusAll = Slots.V_FreeSpinBonusAll;
        UpdateFreeBonusAllLabel(Text(m_FreeBonusAll));
        return true;
    }

    static string Text(long coins) => coins < 1 ? "" : $"{coins:n0}";

    public void UpdateFreeBonusAllLabel(string txt) => FreeBonusAllLab.Text = txt;
}
