namespace Game.Quests.Tasks;

/// <summary>Beside the reels: the goal of the day and its reward.</summary>
public class DailyBar_pre : Listening
{
    public Node MainObj = null!, explain1 = null!, explain2 = null!, explain3 = null!;
    public Label DailyValue = null!, DailyBarLab = null!, DailyBarTex = null!;
    public Slider DiamondSlide = null!;

    /// <summary>Brings out the panel that tells the goal.</summary>
    public TweenPosition SecondTween = null!;

    public TouchArea RaceBox = null!;

    /// <summary>Seconds that the bar fills, that the panel stays out, and between two captions.</summary>
    public float m_StartJackPotTime4 = 2, m_showTime = 5, m_ChangeTime = 10;

    /// <summary>The progress shown, the one to reach, and the speed between them.</summary>
    float m_JackPotValue4, m_JackPotValue4All, m_JackPotValueSpeed4;

    bool m_IfShowInfo;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.slotsResultOk, EM_GAMEEVENT.slotsResultOk3, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.CanSpin3, EM_GAMEEVENT.DailyBar);
        ShowBar();
        StartRoutine(ChangeCaptions());
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.DailyBar && Parameter1 == "1")
        {
            m_JackPotValue4 = m_JackPotValue4All = 0;
            MainObj.SetActive(false);
        }
        else if (EventId is not (EM_GAMEEVENT.slotsResultOk or EM_GAMEEVENT.slotsResultOk3))
            ShowProgress();
        else if (MainObj.ActiveSelf && Slots.V_DailyBarBonusC != 0)
            ShowTitle();
        else
            ShowBar();
    }

    void ShowBar()
    {
        MainObj.SetActive(Slots.V_DailyBarBonusC != 0 && Player.F_GetmPropNum(1001) == 0 && Player.F_GetmPropNum(1002) == 0);
        if (!MainObj.ActiveSelf)
            return;
        ShowTitle();
        ShowProgress();
    }

    void ShowTitle() => (DailyValue.Text, DailyBarLab.Text) = ($"${Slots.V_DailyBarBonusC:n0}", Slots.V_DailyBarScr);

    void ShowProgress()
    {
        if (!MainObj.ActiveSelf || Slots.V_DailyBarBonusC == 0 || Slots.V_DailyBarAll == 0)
            return;
        m_JackPotValue4All = Math.Min(1, Share(Slots.V_DailyBarGo, Slots.V_DailyBarAll));
        m_JackPotValueSpeed4 = Math.Max(0, m_JackPotValue4All - m_JackPotValue4) / m_StartJackPotTime4;
        DailyBarTex.Text = $"{Slots.V_DailyBarGo}/{Slots.V_DailyBarAll}";
    }

    protected override void OnFrame() =>
        DiamondSlide.Value = m_JackPotValue4 = Math.Min(m_JackPotValue4All, m_JackPotValue4 + m_JackPotValueSpeed4 * World.Delta);

    public void OnClickFirst()
    {
        m_IfShowInfo = !m_IfShowInfo;
        SecondTween.Play(m_IfShowInfo);
        RaceBox.Enabled = !m_IfShowInfo;
        CancelInvoke(nameof(OnClickFirst));
        if (m_IfShowInfo)
            Invoke(nameof(OnClickFirst), m_showTime);
    }

    IEnumerator<Wait> ChangeCaptions()
    {
        (Node[] shown, Node[] next) = ([explain1, explain3], [explain2]);
        for (; ; (shown, next) = (next, shown))
        {
            yield return Wait.Seconds(m_ChangeTime);
            foreach (Node caption in shown)
                caption.FadeTo(0, 0.4f, end: () => caption.SetActive(false));
            foreach (Node caption in next)
            {
                caption.Alpha = 0;
                caption.SetActive(true);
                caption.FadeTo(1, 0.8f, Ease.InQuad);
            }
        }
    }
}
