namespace Odds;

/// <summary>An average that knows how sure it is.</summary>
public sealed class Average
{
    double m_sum, m_squares;

    public int Count { get; private set; }
    public double Value => m_sum / Count;

    /// <summary>The true value lies within this distance in 95 of 100 cases.</summary>
    public double Doubt => Count < 2 ? double.PositiveInfinity : 2 * Math.Sqrt((m_squares / Count - Value * Value) / Count);

    public void Add(double value) => (m_sum, m_squares, Count) = (m_sum + value, m_squares + value * value, Count + 1);

    public void Add(Average other) => (m_sum, m_squares, Count) = (m_sum + other.m_sum, m_squares + other.m_squares, Count + other.Count);

    public override string ToString() => $"{100 * Value,6:f1} ±{100 * Doubt,4:f1}";
}
