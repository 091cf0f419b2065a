namespace Game.Lobby.Events;

/// <summary>The row of the lobby's buttons. Beside those that are always there it shows the timed events that are open, with the time they have left.</summary>
public class SceneBtnCtrl : ViewBase, EventHandler
{
    const int Fixed = 5, Day = 86400;

    static readonly EM_GAMEEVENT[] s_events =
    [
        EM_GAMEEVENT.DynamicinfoHandlerComplete, EM_GAMEEVENT.RazizIveze_Load_Complete, EM_GAMEEVENT.VezazevOdevi_Load_Complete,
        EM_GAMEEVENT.ThanksgivingDay_Load_Complete,
    ];

    /// <summary>Shown in place of the events when there are none.</summary>
    public Node? activityEmpty, vuderEzarEmpty;

    public Grid buttonsGrid = null!;

    /// <summary>Lines between the buttons, for five and for more.</summary>
    public Node? buttonsLine5, buttonsLine6;

    public Node btn_RazizIveze = null!, btn_VezazevOdevi = null!, btn_ThanksgivingDay = null!;
    public Node razizIvezeLock = null!, vezazevOdeviLock = null!, thanksgivingDayLock = null!;

    /// <summary>Say that the event isn't open to the player yet.</summary>
    public Node razizIvezeUnLockTips = null!, vezazevOdeviUnLockTips = null!, thanksgivingDayUnLockTips = null!;

    public Label txt_time = null!, txt_time_VezazevOdevi = null!, txt_time_ThanksgivingDay = null!;

    /// <summary>The trip.</summary>
    public Node? vuderEzarButtom;
    public Label? DayLeft_VuderEzar;
    public bool CanClick_VuderEzar;

    int _buttonCount = Fixed;
    BoardEvent m_dice = null!, m_pairs = null!, m_gifts = null!;

    static SettingDB Marks => m_ControlMgr.m_DBMgr.m_SettingDB;
    static GlobalDB Global => m_ControlMgr.m_DBMgr.globalDB;

    protected override void OnCreate()
    {
        m_dice = new()
        {
            IsOpen = () => Marks.beachStatus == 1, OpenLevel = () => Marks.razizIvezeOpenLv, Left = () => Marks.razizIveze_leftTime,
            Enter = () => Enter(Global.razizIvezeEnterType, EM_AlertStyle.RazizIveze_Map),
            Button = btn_RazizIveze, Lock = razizIvezeLock, Tip = razizIvezeUnLockTips, Time = txt_time,
        };
        m_pairs = new()
        {
            IsOpen = () => Marks.vezazevOdeviData.status == 1, OpenLevel = () => Marks.vezazevOdeviData.OpenLv, Left = () => Marks.vezazevOdeviData.leftTime,
            Enter = () => Enter(Global.vezazevOdeviEnterType, EM_AlertStyle.VezazevOdevi),
            Button = btn_VezazevOdevi, Lock = vezazevOdeviLock, Tip = vezazevOdeviUnLockTips, Time = txt_time_VezazevOdevi,
        };
        m_gifts = new()
        {
            IsOpen = () => Marks.thanksgivingData.status == 1, OpenLevel = () => Marks.thanksgivingData.OpenLv, Left = () => Marks.thanksgivingData.leftTime,
            Enter = () => Enter(Global.thanksgivingDayEnterType, EM_AlertStyle.ThanksgivingDay),
            Button = btn_ThanksgivingDay, Lock = thanksgivingDayLock, Tip = thanksgivingDayUnLockTips, Time = txt_time_ThanksgivingDay,
        };
    }

    /// <param name="fullScreen">0 opens the board as a popup.</param>
    void Enter(int fullScreen, EM_AlertStyle board)
    {
        if (fullScreen != 0)
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.OpenBigAlert, $"{board}&fromHall", "scence");
        else if (board == EM_AlertStyle.RazizIveze_Map)
            m_ControlMgr.m_AlertMgr.F_WaitForShowAlert(board, 0, "fromHall", Node, "CloseAlertAndCheckNext");
        else
            m_ControlMgr.m_AlertMgr.F_ShowAlert(board, "fromHall");
    }

    protected override void OnStart()
    {
        foreach (EM_GAMEEVENT id in s_events)
            RegisterEventHandle(id, this);
    }

    protected override void OnDestroy() => UnregisterObjEvent(this);

    public void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (s_events.Contains(eventId))
            UpadteView();
    }

    public void UpadteView()
    {
        Log.Info(" UpadteView();..... ");
        bool[] boards = [m_dice.Check(), m_pairs.Check(), m_gifts.Check(), Scratch?.CheckScratch() == true];
        bool trip = CheckVuderEzar();
        _buttonCount = Fixed + boards.Count(open => open) + (trip ? 1 : 0);
        activityEmpty?.SetActive(!boards.Contains(true));
        vuderEzarEmpty?.SetActive(!trip);
        UpdateButtonLayout();
        Scratch?.UpdateSkin();
    }

    static IScratchButton? Scratch => World.Current.Find("BtnScratch")?.Get<IScratchButton>();

    /// <summary>The trip to another machine room.</summary>
    public bool CheckVuderEzar()
    {
        long left = Marks.VuderEzar_leftTime;
        vuderEzarButtom?.SetActive(left != 0);
        if (left == 0)
            CanClick_VuderEzar = false;
        else if (left < Day)
            CanClick_VuderEzar = true;
        else if (DayLeft_VuderEzar.Exists())
            DayLeft_VuderEzar.Text = $"{left / Day} DAYS";
        return left != 0;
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
            DayLeft_VuderEzar.Text = FunctionUtil.FormatTime_Day_Or_HHMMSS(Marks.VuderEzar_leftTime);
            CanClick_VuderEzar = Marks.VuderEzar_leftTime > 0;
        }
        m_gifts.Count();
    }

    public void OnClickRazizIveze() => m_dice.Click();

    public void OnClickVezazevOdevi() => m_pairs.Click();

    public void OnClickThanksgivingDay() => m_gifts.Click();

    public void OnClickTrip() => m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.VuderEzar);
}
