namespace Sound.Mix;

/// <summary>Tells a loop with fewer samples. What is too high for them goes.</summary>
public static class Resampler
{
    const int Reach = 24, Steps = 1024;

    public static float[] Loop(float[] samples, int rate)
    {
        var fewer = new float[(int)Math.Round((double)samples.Length * rate / Recording.Rate)];
        float[][] weights = [.. Enumerable.Range(0, Steps + 1).Select(step => Weights((double)step / Steps, 0.95 * rate / Recording.Rate))];
        for (int i = 0; i < fewer.Length; i++)
        {
            double place = (double)i * samples.Length / fewer.Length;
            int before = (int)place, first = before - Reach + 1;
            float[] shares = weights[(int)Math.Round((place - before) * Steps)];
            bool wraps = first < 0 || first + shares.Length > samples.Length;
            float sum = 0;
            for (int tap = 0; tap < shares.Length; tap++)
                sum += shares[tap] * samples[wraps ? (first + tap + Reach * samples.Length) % samples.Length : first + tap];
            fewer[i] = sum;
        }
        return fewer;
    }

    /// <summary>The shares of the samples around a place that lies so far behind the middle one.</summary>
    static float[] Weights(double behind, double width)
    {
        double[] shares = [.. Enumerable.Range(1 - Reach, 2 * Reach).Select(tap => Share(tap - behind))];
        return [.. shares.Select(share => (float)(share / shares.Sum()))];

        double Share(double distance)
        {
            double turn = Math.PI * distance, fade = 0.42 + 0.5 * Math.Cos(turn / Reach) + 0.08 * Math.Cos(2 * turn / Reach);
            return fade * (distance == 0 ? 1 : Math.Sin(width * turn) / (width * turn));
        }
    }
}
