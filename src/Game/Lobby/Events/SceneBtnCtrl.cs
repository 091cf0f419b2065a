using Game.Events;
using Game.Events.ScratchCards;

namespace Game.Lobby.Events;

/// <summary>The row of the lobby's buttons. Beside those that are always there it shows the timed events that are open, with the time they have left.</summary>
public class SceneBtnCtrl : Listening
{
    const int Fixed = 5;

    static readonly EM_GAMEEVENT[] s_events =
    [
        EM_GAMEEVENT.DynamicinfoHandlerComplete, EM_GAMEEVENT.RazizIveze_Load_Complete, EM_GAMEEVENT.VezazevOdevi_Load_Complete,
        EM_GAMEEVENT.ThanksgivingDay_Load_Complete,
    ];

    /// <summary>Shown in place of the events when there are none.</summary>
    [Unused("the dock closes its gaps")]
    public Node? activityEmpty, vuderEzarEmpty;

    public Grid buttonsGrid = null!;

    /// <summary>Lines between the buttons, for five and for more.</summary>
    [Unused("the dock closes its gaps")]
    public Node? buttonsLine5, buttonsLine6;

    public Node btn_RazizIveze = null!, btn_VezazevOdevi = null!, btn_ThanksgivingDay = null!;
    public Node razizIvezeLock = null!, vezazevOdeviLock = null!, thanksgivingDayLock = null!;

    /// <summary>Say that the event isn't open to the player yet.</summary>
    public Node razizIvezeUnLockTips = null!, vezazevOdeviUnLockTips = null!, thanksgivingDayUnLockTips = null!;

    public Label txt_time = null!, txt_time_VezazevOdevi = null!, txt_time_ThanksgivingDay = null!;

    public BtnScratch_pre? btnScratch;

    /// <summary>The trip.</summary>
    public Node? vuderEzarButtom;
    public Label? DayLeft_VuderEzar;
    public bool CanClick_VuderEzar;

    readonly Countdown m_tripLeft = new(Countdown.DaysBegun);
    int _buttonCount = Fixed;
    BoardEvent m_dice = null!, m_pairs = null!, m_gifts = null!;

    protected override void OnCreate()
    {
        m_dice = new(TokenEvent.Dice, btn_RazizIveze, razizIvezeLock, razizIvezeUnLockTips, txt_time);
        m_pairs = new(TokenEvent.Pairs, btn_VezazevOdevi, vezazevOdeviLock, vezazevOdeviUnLockTips, txt_time_VezazevOdevi);
        m_gifts = new(TokenEvent.Gifts, btn_ThanksgivingDay, thanksgivingDayLock, thanksgivingDayUnLockTips, txt_time_ThanksgivingDay);
    }

    protected override void OnStart()
    {
        Hear(s_events);
        UpadteView();
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (s_events.Contains(eventId))
            UpadteView();
    }

    public void UpadteView()
    {
        Log.Info(" UpadteView();..... ");
        bool[] boards = [m_dice.Check(), m_pairs.Check(), m_gifts.Check(), btnScratch?.CheckScratch() == true];
        bool trip = CheckVuderEzar();
        _buttonCount = Fixed + boards.Count(open => open) + (trip ? 1 : 0);
        activityEmpty?.SetActive(!boards.Contains(true));
        vuderEzarEmpty?.SetActive(!trip);
        UpdateButtonLayout();
        btnScratch?.UpdateSkin();
    }

    /// <summary>The trip to another machine room.</summary>
    public bool CheckVuderEzar()
    {
        vuderEzarButtom?.SetActive(Settings.VuderEzarState);
        return CanClick_VuderEzar = Settings.VuderEzarState;
    }

    public void UpdateButtonLayout()
    {
        bool few = _buttonCount == Fixed;
        buttonsGrid.CellSize = new(few ? 150 : 122, 200);
        buttonsLine5?.SetActive(few);
        buttonsLine6?.SetActive(!few);
        buttonsGrid.Reposition();
    }

    protected override void OnFrame()
    {
        m_dice.Count();
        m_pairs.Count();
        if (CanClick_VuderEzar && DayLeft_VuderEzar.Exists())
        {
            DayLeft_VuderEzar.Text = m_tripLeft.Of(Settings.VuderEzar_leftTime);
            CanClick_VuderEzar = Settings.VuderEzar_leftTime > 0;
            if (!CanClick_VuderEzar)
                ScenceView.AskSoon();
        }
        m_gifts.Count();
    }

    public void OnClickRazizIveze() => m_dice.Click();

    public void OnClickVezazevOdevi() => m_pairs.Click();

    public void OnClickThanksgivingDay() => m_gifts.Click();
}
