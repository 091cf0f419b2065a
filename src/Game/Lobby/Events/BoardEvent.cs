namespace Game.Lobby.Events;

/// <summary>A timed event with a board of its own, as the lobby's button shows it.</summary>
sealed class BoardEvent(TokenEvent shown, Node button, Node padlock, Node tip, Label time)
{
    const int Day = 86400;

    bool m_counts;
    int m_tipTimer = -1;

    /// <summary>Shows the button as long as the event runs.</summary>
    public bool Check()
    {
        long left = (long)shown.SecondsLeft;
        m_counts = left < Day;
        if (!m_counts)
            time.Text = $"{left / Day + 1} DAYS";
        padlock.SetActive(!shown.IsOpen);
        button.SetActive(shown.Runs);
        return shown.Runs;
    }

    public void Count()
    {
        if (m_counts)
            time.Text = FunctionUtil.FormatTime_Day_Or_HHMMSS(shown.SecondsLeft);
    }

    public void Click()
    {
        if (shown.IsOpen)
        {
            shown.OpenBoard(fromHall: true);
            return;
        }
        tip.SetActive(true);
        m_tipTimer = TimerUtil.Instance.StartTimer(2, HideTip, m_tipTimer);
    }

    void HideTip() => tip.OrNull()?.SetActive(false);
}
