namespace Game.Commerce.Props;

/// <summary>The sliding panel on which the player chooses one booster for his next spin. Without any it isn't there.</summary>
public class PropPanel_pre : Listening
{
    /// <summary>The server's switch for this panel.</summary>
    public const int Feature = 8;

    public SpinBoosterKey Wild = null!, Double = null!;

    /// <summary>Forward closes the panel.</summary>
    public TweenPosition PropMove = null!;

    /// <summary>The handle, and its cover.</summary>
    public TouchArea PropTitleBox = null!;

    public Node PropTitleZhe = null!;

    /// <summary>It is open; it slides; it rests until a round has ended.</summary>
    bool m_MoveUp = true, m_slides, m_StartSpin;

    static bool IsLocked => !Player.F_CtrlsInfo(Feature);

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.PlayerInfoChange, EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.slotsResultOk, EM_GAMEEVENT.GetBuyPropResult);
        ReadCounts();
        if (Slots is { V_IsStartFreeSpin: false, V_FreeSpinNum: < 1, V_RespinNum: < 1, V_NowMission: not { IfRespin: true } })
            InitBox();
        else
            StartSpin();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.StartSpin)
            StartSpin();
        else if (EventId == EM_GAMEEVENT.SpinEnd)
            InitBox();
        else if (EventId == EM_GAMEEVENT.PlayerInfoChange)
            SetBoxes();
        else if (EventId == EM_GAMEEVENT.slotsResultOk || Parameter1 == "0")
            ReadCounts();
    }

    void ReadCounts() => ShowCounts(Player.F_GetmPropNum((int)EM_PropType.PropWild), Player.F_GetmPropNum((int)EM_PropType.PropDoubleCoin));

    public void ShowCounts(int wilds, int doubles)
    {
        Wild.Show(wilds, Wild.IsChosen && !m_StartSpin);
        Double.Show(doubles, Double.IsChosen && !m_StartSpin);
        Node.SetActive((wilds > 0 || doubles > 0) && Slots.SlotFrameworkType == "default");       // only classic spins carry one
    }

    public void StartSpin()
    {
        m_StartSpin = true;
        SetBoxes();
    }

    /// <summary>Ready for the next spin; a booster that has just been explained is pointed to.</summary>
    public void InitBox()
    {
        if (Settings.V_IfNoviceTipsFifthth == 0)
            Point(Wild, ref Settings.m_IfNoviceTipsFifthth);
        else if (Settings.m_IfNoviceTipsSixth == 0)
            Point(Double, ref Settings.m_IfNoviceTipsSixth);
        m_StartSpin = false;
        Wild.Show(Wild.Count, chosen: false);
        Double.Show(Double.Count, chosen: false);
        SetBoxes();

        static void Point(SpinBoosterKey key, ref int done)
        {
            done = 1;
            key.hand.SetActive(true);
        }
    }

    /// <summary>One booster at a time, and the panel stays while one is chosen.</summary>
    void SetBoxes()
    {
        bool rests = !m_StartSpin && !m_slides;
        PropTitleBox.Enabled = rests && !Wild.IsChosen && !Double.IsChosen;
        PropTitleZhe.SetActive(!PropTitleBox.Enabled);
        Wild.Allow(rests && m_MoveUp && !Double.IsChosen, IsLocked);
        Double.Allow(rests && m_MoveUp && !Wild.IsChosen, IsLocked);
    }

    public void OnClickWild() => Slots.V_IfUseWild = Toggle(Wild, "0", Settings.V_WildTips);

    public void OnClickDouble() => Slots.V_IfUseCoin = Toggle(Double, "1", Settings.V_DoubleTips);

    /// <returns>It is chosen now.</returns>
    bool Toggle(SpinBoosterKey key, string explanation, int isKnown)
    {
        key.hand.SetActive(false);
        if (IsLocked)
            Popups.F_ShowAlert(EM_AlertStyle.LockProp);
        if (IsLocked || key.Count < 1)
            return false;
        if (!key.IsChosen && isKnown == 0)
            Popups.F_ShowAlert(EM_AlertStyle.PropTips, explanation);
        key.Show(key.Count, !key.IsChosen);
        SetBoxes();
        return key.IsChosen;
    }

    public void OnClickTitle()
    {
        m_slides = true;
        SetBoxes();
        PropMove.Play(m_MoveUp);
    }

    public void OnMoveEnd()
    {
        (m_MoveUp, m_slides) = (!m_MoveUp, false);
        SetBoxes();
    }
}
