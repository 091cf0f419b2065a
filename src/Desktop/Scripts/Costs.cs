using System.Diagnostics;
using Engine;
using Game.Net;

namespace Desktop.Scripts;

/// <summary>Measures the time and memory that the running game takes.</summary>
static class Costs
{
    public static void Measure(World world, string name, float seconds)
    {
        var list = new DrawList();
        double[] times = new double[Math.Max(1, (int)(seconds / World.Delta))];
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < times.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            world.Step();
            world.Draw(list);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            if (WebCall.AnyUnderWay)
                Thread.Sleep(TimeSpan.FromSeconds(World.Delta));
        }
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / times.Length;
        Array.Sort(times);
        Console.WriteLine($"{name}: {bytes} bytes a frame, {list.Count} quads, median {times[times.Length / 2]:0.00} ms, worst {times[^1]:0.0} ms");
    }

    public static void Weigh(string name)
    {
        long used = Environment.WorkingSet >> 20;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        Console.WriteLine($"{name}: {used} MB, after a collection {Environment.WorkingSet >> 20} MB, of it managed {GC.GetTotalMemory(false) >> 20} MB");
    }
}
