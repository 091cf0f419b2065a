using System.Diagnostics;

namespace Benchmarks;

static class Clock
{
    /// <summary>How much longer one thing takes than another: the middle one of many short races.</summary>
    public static double Compare(Action one, Action other, int rounds = 60, int times = 20)
    {
        double[] ratios = [.. Enumerable.Range(0, rounds).Select(_ => Seconds(one, times) / Seconds(other, times))];
        Array.Sort(ratios);
        return ratios[rounds / 2];
    }

    public static double Seconds(Action work, int times)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < times; i++)
            work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds / times;
    }
}
