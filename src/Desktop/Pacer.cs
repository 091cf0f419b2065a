namespace Desktop;

/// <summary>Keeps the world at its own pace, whatever the display does. After a hold-up it catches up a little and lets the rest go.</summary>
/// <param name="clock">Seconds.</param>
public sealed class Pacer(Func<double> clock, double step)
{
    const int MostLate = 4;

    double m_next = clock();

    /// <summary>Whether it is time for a step; if so, it counts as taken.</summary>
    public bool Take()
    {
        double now = clock();
        if (now < m_next)
            return false;
        m_next = Math.Max(m_next + step, now - (MostLate - 1) * step);
        return true;
    }

    /// <summary>Seconds until the next step; below 0 it is late.</summary>
    public double Left => m_next - clock();
}
