namespace Game.Features.Jackpots;

/// <summary>What a shared jackpot holds. One that was won begins anew at half of its value, so that it can be seen to grow.</summary>
sealed class JackpotValue
{
    readonly Label m_label;
    double m_shown, m_target, m_speed;
    float m_left;

    public JackpotValue(Label label, double value)
    {
        m_label = label;
        m_shown = value;
        Write();
    }

    public void RunTo(long value, float seconds)
    {
        (m_target, m_left) = (value, seconds);
        if (value < m_shown)
            m_shown = value / 2;
        m_speed = (value - m_shown) / seconds;
    }

    /// <param name="wholeCoins">At least a coin in each frame.</param>
    public void Step(bool wholeCoins)
    {
        if (m_left <= 0)
            return;
        m_left -= World.Delta;
        double step = m_speed * World.Delta;
        m_shown = m_left <= 0 ? m_target : Math.Min(m_target, m_shown + (wholeCoins && step > 0 ? Math.Max(1, Math.Floor(step)) : step));
        Write();
    }

    void Write() => m_label.Text = $"{Math.Floor(m_shown):n0}";
}
