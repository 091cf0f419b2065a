namespace Game.Features.FreeSpins;

/// <summary>
/// Ends a round of free spins: shows what they have won, and may offer a wheel or a video that makes more of it. Whoever has opened
/// the popup pays.
/// </summary>
public class FreeSpinEnd_pre : FreeSpinPopup
{
    /// <summary>The usual look, and the one on a picture of the machine.</summary>
    public Node FirstObj = null!, SecondObj = null!;
    public Label FreeTime = null!, WinGold = null!, FreeTime2 = null!, WinGold2 = null!;
    public Sprite StartBG = null!;

    /// <summary>Buttons that stand elsewhere on a picture.</summary>
    public Node ButtomF = null!;

    public Node? close, paojinbi, PlayCoins;

    /// <summary>The offers: a wheel that multiplies the win, and a video that doubles it.</summary>
    public Node? WinMore, SpeedUpFather;
    public Label? WinMoreLabel;

    /// <summary>By the number of the machine's show: seconds after which the popup closes by itself; 0 waits for the player.</summary>
    public List<float> autoCloseTime = [];

    readonly Counter m_count = new() { Near = 10 };
    AudioSourceItem? m_endSound, m_countSound;
    Label? m_artLabel;
    bool m_isCounting, m_isClosed;

    static long Win => Slots.V_FreeSpinBonusAll;

    static bool IsWheelOffered => Settings.SpinTurntable2_value != null && Settings.SpinTurntable2_Type == "freespin" && Slots.StartRewardTopCollectNum != 1;

    static bool IsVideoOffered => Player.HasFirstNoOffersYesAD && Phone.IsADfreespin == "true"
        && Settings.SpinTurntable2_Type == "ad" && Slots.StartRewardTopCollectNum != 1;

    protected override void ShowAlert(string Parameter)
    {
        Dim(0.5f);
        Send(EM_GAMEEVENT.ShowFeatureComplete);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Node.Name = "FreeSpinEnd";
        paojinbi?.SetActive(true);
        FreeTime.Text = Text(60055, Slots.V_FreeSpinAll);
        if (Slots.V_FreeSpinEndBg != "")
            ShowOwnPicture();
        float seconds = ShowArt();
        Write($"{Win:n0}");
        if (Slots.AutoAddMoney)
        {
            StartCounting();
            return;
        }
        ShowButtons();
        if (seconds > 0 && !IsWheelOffered)
            Invoke(nameof(OnClickClose), seconds);
    }

    void ShowOwnPicture()
    {
        FirstObj.SetActive(false);
        SecondObj.SetActive(true);
        MachineArt.ShowInPopup(StartBG, Slots.V_FreeSpinEndBg);
        FreeTime2.Text = Slots.V_FreeSpinAll.ToString();
        MachineArt.Place(FreeTime2.Node, Slots.V_FreeSpinEndPosNum, -1);
        MachineArt.Place(WinGold2.Node, Slots.V_FreeSpinEndPosCoin, -1);
        MachineArt.Place(ButtomF, Slots.V_FreeSpinEndPosButton, -10);
    }

    /// <returns>Seconds until the popup closes by itself; 0 for never.</returns>
    float ShowArt()
    {
        if (!int.TryParse(Slots.V_FreeSpinResNameEffOnce, out int art))
            return 0;
        m_artLabel = CreateArt("End", art.ToString())?.GetInChildren<Label>();
        if (m_artLabel != null)
        {
            m_artLabel.Depth = 2;
            if (art is not (88 or 93 or > LastWithPopupFont))
                UseFont(m_artLabel);
            foreach (Node hidden in (Node[])[StartBG.Node, FreeTime2.Node, WinGold2.Node])
                hidden.SetActive(false);
        }
        return art > 0 ? autoCloseTime.ElementAtOrDefault(art) : 0;
    }

    void Write(string win)
    {
        WinGold.Text = WinGold2.Text = win;
        if (m_artLabel.Exists())
            m_artLabel.Text = win;
    }

    /// <summary>Called by the template when the popup has opened. A total that is counted has a tune of its own.</summary>
    public void StartFreeSpinEnd() => m_endSound ??= m_isClosed || Slots.AutoAddMoney ? null : Audio.AsTune(MachineArt.Play("FreeSpinEndSound"));

    void StartCounting()
    {
        m_count.RunDuring(Audio.GetAudioClip("BigwinNew4"), Win);
        m_countSound = Audio.AsTune(MachineArt.Play("BigwinNew4"));
        PlayCoins?.SetActive(true);
        m_isCounting = true;
    }

    protected override void OnFrame()
    {
        if (!m_isCounting)
            return;
        m_isCounting = !m_count.Step();
        Write(m_count.ToString());
        if (m_isCounting)
            return;
        PlayCoins?.SetActive(false);
        m_countSound?.Stop();
        ShowButtons();
        if (WinMore is not { ActiveSelf: true })
            MachineArt.Play("FreeSpinEndEffSound");
    }

    public void onClickStopAdd() => m_count.Finish();

    void ShowButtons()
    {
        if (!IsWheelOffered)
            SpeedUpFather?.SetActive(IsVideoOffered);
        else if (Settings.SpinTurntable2_wheel is { Length: > 0 } wheel)
        {
            WinMore?.SetActive(true);
            WinMoreLabel?.Text = $"{wheel.Max(static value => float.TryParse(value, out float times) ? times : 0):0.##}X";
        }
        close?.SetActive(true);
        ButtomF.Get<Grid>()?.Reposition();
        if (!IsWheelOffered)
            CloseInAutoSpins();
    }

    public void OnClickWinMore()
    {
        Settings.SpinTurntable2_Active = "1";       // the wheel opens when this has closed
        OnClickClose();
    }

    /// <summary>The video pays the win.</summary>
    public void OnClickSpeedUp()
    {
        if (m_isClosed)
            return;
        Player.V_AdCoins2 = Win;
        Slots.TakeFreeSpinBonusAll();
        OnClickClose();
        (Phone.ClickAdType, Phone.PlacementId) = ("6", "freespin");
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1");
    }

    [Unused("one button is enough")]
    public void OnClickBack() => OnClickClose();

    public override void OnClickClose()
    {
        if (m_isClosed)
            return;
        m_isClosed = true;
        m_isCounting = false;
        Send(EM_GAMEEVENT.EndPlayIconAnim);         // what has won still hides its symbols
        for (int cell = 0; cell < Machine.OldFreespinNum.Count; cell++)
            Send(EM_GAMEEVENT.ChangeIconPicAlpha, cell.ToString(), Machine.OldFreespinNum[cell]);
        Machine.OldFreespinNum.Clear();
        Slots.TakeFreeSpinAll();
        m_endSound?.Stop();
        m_countSound?.Stop();
        Send(EM_GAMEEVENT.EndFreeSpin, "1");
        Close();
    }
}
