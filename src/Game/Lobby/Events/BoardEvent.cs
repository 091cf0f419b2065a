namespace Game.Lobby.Events;

/// <summary>A timed event with a board of its own, as the lobby's button shows it.</summary>
sealed class BoardEvent
{
    const int Day = 86400;

    public required Func<bool> IsOpen;
    public required Func<int> OpenLevel;
    public required Func<float> Left;

    /// <summary>Opens the board.</summary>
    public required Action Enter;

    public required Node Button, Lock, Tip;
    public required Label Time;

    bool m_counts;
    int m_tipTimer = -1;

    static int PlayerLevel => ViewBase.m_ControlMgr.m_DBMgr.m_LvDB.V_Level;

    /// <summary>Shows the button as long as the event is open.</summary>
    public bool Check()
    {
        long left = (long)Left();
        m_counts = left < Day;
        if (!m_counts)
            Time.Text = $"{left / Day + 1} DAYS";
        Lock.SetActive(PlayerLevel < OpenLevel());
        Button.SetActive(IsOpen());
        return Button.ActiveSelf;
    }

    public void Count()
    {
        if (m_counts)
            Time.Text = FunctionUtil.FormatTime_Day_Or_HHMMSS(Left());
    }

    public void Click()
    {
        if (IsOpen() && PlayerLevel >= OpenLevel())
        {
            Enter();
            return;
        }
        Tip.SetActive(true);
        m_tipTimer = TimerUtil.Instance.StartTimer(2, HideTip, m_tipTimer);
    }

    void HideTip()
    {
        if (Tip.Exists())
            Tip.SetActive(false);
    }
}
