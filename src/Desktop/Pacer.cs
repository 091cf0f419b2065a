namespace Desktop;

/// <summary>Keeps the world at its own pace, whatever the display does. After a hold-up it catches up a little and lets the rest go.</summary>
/// <param name="clock">Seconds.</param>
public sealed class Pacer(Func<double> clock, double step)
{
    const int MostAtOnce = 4;

    double m_next = clock();

    /// <summary>Steps to take now.</summary>
    public int Due()
    {
        double now = clock();
        int steps = 0;
        for (; m_next <= now && steps < MostAtOnce; steps++)
            m_next += step;
        if (m_next <= now)
            m_next = now + step;
        return steps;
    }

    /// <summary>Until the next step.</summary>
    public double Left => Math.Max(0, m_next - clock());
}
