namespace Sound.Files;

/// <summary>Guesses the next sample from the last four, and learns from its error.</summary>
struct Predictor
{
    int sample0, sample1, sample2, sample3, weight0, weight1, weight2, weight3;

    public static Predictor Start => new() { weight2 = -(1 << 13), weight3 = 1 << 14 };

    public readonly int Next => (sample0 * weight0 + sample1 * weight1 + sample2 * weight2 + sample3 * weight3) >> 13;

    /// <summary>Grows when the weights do, which ends in sounds that burst.</summary>
    public readonly long Strain
    {
        get
        {
            long squares = (long)weight0 * weight0 + (long)weight1 * weight1 + (long)weight2 * weight2 + (long)weight3 * weight3;
            return Math.Max(0, (squares >> 18) - 0x8ff);
        }
    }

    public void Learn(int sample, int residual)
    {
        int step = residual >> 4;
        weight0 += sample0 < 0 ? -step : step;
        weight1 += sample1 < 0 ? -step : step;
        weight2 += sample2 < 0 ? -step : step;
        weight3 += sample3 < 0 ? -step : step;
        (sample0, sample1, sample2, sample3) = (sample1, sample2, sample3, sample);
    }

    public readonly (ulong Samples, ulong Weights) Pack() =>
        (Pack(sample0, sample1, sample2, sample3), Pack(weight0, weight1, weight2, weight3));

    public static Predictor Unpack(ulong samples, ulong weights) => new()
    {
        sample0 = Part(samples, 3),
        sample1 = Part(samples, 2),
        sample2 = Part(samples, 1),
        sample3 = Part(samples, 0),
        weight0 = Part(weights, 3),
        weight1 = Part(weights, 2),
        weight2 = Part(weights, 1),
        weight3 = Part(weights, 0),
    };

    static ulong Pack(int first, int second, int third, int fourth) =>
        (ulong)(ushort)first << 48 | (ulong)(ushort)second << 32 | (ulong)(ushort)third << 16 | (ushort)fourth;

    static int Part(ulong packed, int place) => (short)(packed >> 16 * place);
}
