namespace Game.Features;

/// <summary>An amount on a label that counts up to its new value in some seconds, and drops to a lower one at once.</summary>
public sealed class RisingValue(Label? label)
{
    double m_shown, m_target, m_speed;

    public void Set(double target, float seconds = 3)
    {
        m_target = target;
        m_speed = (target - m_shown) / seconds;
        if (m_speed <= 0)
            m_shown = target;
        Write();
    }

    /// <summary>To be called in each frame.</summary>
    public void Step()
    {
        if (m_shown == m_target)
            return;
        m_shown = Math.Min(m_target, m_shown + m_speed * World.Delta);
        Write();
    }

    void Write()
    {
        if (label != null)
            label.Text = $"{Math.Floor(m_shown):n0}";
    }
}
