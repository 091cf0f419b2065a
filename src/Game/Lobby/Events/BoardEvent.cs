using Game.Events;

namespace Game.Lobby.Events;

/// <summary>A timed event with a board of its own, as the lobby's button shows it.</summary>
sealed class BoardEvent(TokenEvent shown, Node button, Node padlock, Node tip, Label time)
{
    readonly Countdown m_countdown = new(Countdown.DaysBegun);
    string? m_neededLevel;
    int m_tipTimer = -1;
    float m_left;

    /// <summary>Shows the button as long as the event runs.</summary>
    public bool Check()
    {
        padlock.SetActive(!shown.IsOpen);
        m_neededLevel = shown.Runs && !shown.IsOpen ? $"LV{shown.OpenLevel}" : null;
        button.SetActive(shown.Runs);
        return shown.Runs;
    }

    /// <summary>When its time is up, the lobby asks for what comes next.</summary>
    public void Count()
    {
        time.Text = m_neededLevel ?? m_countdown.Of(shown.SecondsLeft);
        if (m_left > 0 && shown.SecondsLeft <= 0)
            ScenceView.AskSoon();
        m_left = shown.SecondsLeft;
    }

    public void Click()
    {
        if (shown.IsOpen)
        {
            shown.OpenBoard(fromHall: true);
            return;
        }
        tip.GetInChildren<Label>(hiddenToo: true)!.Text = shown.Runs ? $"Unlock at level {shown.OpenLevel}" : "This event is over";
        tip.SetActive(true);
        m_tipTimer = TimerUtil.Instance.StartTimer(2, HideTip, m_tipTimer);
    }

    void HideTip() => tip.OrNull()?.SetActive(false);
}
