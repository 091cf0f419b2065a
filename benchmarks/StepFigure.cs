using Engine;
using Engine.Animation;
using Engine.Widgets;

namespace Benchmarks;

/// <summary>A step of a world with 2,000 objects, 300 of which move.</summary>
static class StepFigure
{
    /// <summary>The part it takes of the time that it may take.</summary>
    public static double MeasureTime()
    {
        World world = Settled();
        double[] seconds = [.. Enumerable.Range(0, 100).Select(_ => Clock.Seconds(world.Step, 10))];
        Array.Sort(seconds);
        return seconds[50] / World.Delta;
    }

    public static double MeasureBytes()
    {
        World world = Settled();
        var list = new DrawList();
        world.Draw(list);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++)
        {
            world.Step();
            world.Draw(list);
        }
        return (GC.GetAllocatedBytesForCurrentThread() - before) / 1000.0;
    }

    static World Settled()
    {
        var world = new World();
        for (int i = 0; i < 2000; i++)
        {
            var node = new Node($"{i}");
            node.SetParent(i % 10 == 0 ? world.Root : world.Root.Children[^1]);
            node.Add(new Sprite());
            if (i % 20 < 3)
                node.Add(new TweenPosition { To = new(100, 0, 0), Style = TweenStyle.PingPong });
        }
        for (int i = 0; i < 200; i++)
            world.Step();
        return world;
    }
}
