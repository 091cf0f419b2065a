using Engine;

namespace Benchmarks;

/// <summary>Memory that the game takes in a step while nothing happens, in the lobby and on a machine of each kind: the middle one of many steps.</summary>
static class RestFigure
{
    const int Steps = 1500;

    public static double MeasureBytes() => new[] { null, Table.Classic, Table.Configurable }.Max(Median);

    static double Median(string? machine)
    {
        using var table = new Table(machine);
        var list = new DrawList();
        long[] bytes = new long[Steps];
        for (int i = -100; i < Steps; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            table.World.Step();
            table.World.Draw(list);
            bytes[Math.Max(i, 0)] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(bytes);
        return bytes[Steps / 2];
    }
}
