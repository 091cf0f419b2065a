namespace Game.Features;

/// <summary>An amount on a label that glides to its new value, fast at first; a lower one shows at once.</summary>
public sealed class GlidingValue(Label? label, string sign = "")
{
    const float PartOfWay = 0.03f, Near = 10;

    double m_shown;

    /// <summary>To be called in each frame.</summary>
    public void Step(double target)
    {
        m_shown = target - m_shown < Near ? target : m_shown + (target - m_shown) * PartOfWay;
        if (label != null)
            label.Text = $"{sign}{m_shown:n0}";
    }
}
