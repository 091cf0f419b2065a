namespace Sound.Files;

/// <summary>Guesses the next sample from the last four, and learns from its error.</summary>
struct Predictor
{
    int m_sample0, m_sample1, m_sample2, m_sample3, m_weight0, m_weight1, m_weight2, m_weight3;

    public static Predictor Start => new() { m_weight2 = -(1 << 13), m_weight3 = 1 << 14 };

    public readonly int Next => (m_sample0 * m_weight0 + m_sample1 * m_weight1 + m_sample2 * m_weight2 + m_sample3 * m_weight3) >> 13;

    /// <summary>Grows when the weights do, which ends in sounds that burst.</summary>
    public readonly long Strain
    {
        get
        {
            long squares = (long)m_weight0 * m_weight0 + (long)m_weight1 * m_weight1 + (long)m_weight2 * m_weight2 + (long)m_weight3 * m_weight3;
            return Math.Max(0, (squares >> 18) - 0x8ff);
        }
    }

    public void Learn(int sample, int residual)
    {
        int step = residual >> 4;
        m_weight0 += m_sample0 < 0 ? -step : step;
        m_weight1 += m_sample1 < 0 ? -step : step;
        m_weight2 += m_sample2 < 0 ? -step : step;
        m_weight3 += m_sample3 < 0 ? -step : step;
        (m_sample0, m_sample1, m_sample2, m_sample3) = (m_sample1, m_sample2, m_sample3, sample);
    }

    public readonly (ulong Samples, ulong Weights) Pack() =>
        (Pack(m_sample0, m_sample1, m_sample2, m_sample3), Pack(m_weight0, m_weight1, m_weight2, m_weight3));

    public static Predictor Unpack(ulong samples, ulong weights) => new()
    {
        m_sample0 = Part(samples, 3),
        m_sample1 = Part(samples, 2),
        m_sample2 = Part(samples, 1),
        m_sample3 = Part(samples, 0),
        m_weight0 = Part(weights, 3),
        m_weight1 = Part(weights, 2),
        m_weight2 = Part(weights, 1),
        m_weight3 = Part(weights, 0),
    };

    static ulong Pack(int first, int second, int third, int fourth) =>
        (ulong)(ushort)first << 48 | (ulong)(ushort)second << 32 | (ulong)(ushort)third << 16 | (ushort)fourth;

    static int Part(ulong packed, int place) => (short)(packed >> 16 * place);
}
