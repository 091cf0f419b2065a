using System.Diagnostics;
using System.Globalization;
using Desktop;
using Engine;
using Game.Core;
using Game.Net;
using Raylib_cs;

namespace Benchmarks;

/// <summary>The longest step from SPIN through a first big win and the start of free spins, with all that it reads, decodes and draws.</summary>
static class WorstStepFigure
{
    public const string Once = "worst-step-once";

    const int Starts = 5;

    /// <summary>The part it takes of the time that a step has; the middle one of several fresh starts.</summary>
    public static double Measure()
    {
        using var self = new Published("benchmarks", "Benchmarks");
        double[] worst = [.. Enumerable.Range(0, Starts).Select(_ => double.Parse(Processes.Run(self.Program, Once), CultureInfo.InvariantCulture))];
        Array.Sort(worst);
        return worst[Starts / 2];
    }

    /// <summary>What the other process does.</summary>
    public static void Play()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        using var window = new Window("Benchmark", new(128, 72));
        var list = new DrawList();
        double worst = 0;
        bool looksAround = false;
        using var table = new Table(Table.Classic, world =>
        {
            long start = Stopwatch.GetTimestamp();
            world.Step();
            world.Draw(list);
            window.Show(list);
            double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
            worst = Math.Max(worst, seconds);
            if (WebCall.AnyUnderWay || looksAround)
                Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, World.Delta - seconds)));
        });
        window.Expected = table.World.Expected;
        looksAround = true;
        table.Pilot.Wait(4);
        looksAround = false;
        worst = 0;
        foreach (string round in new[] { "1,1,1,1,1,1,1,1,1,1,1,1,1,1,1", "free" })
        {
            ViewBase.m_ControlMgr.m_PhoneHelper.AdminTestValue = round;
            table.Pilot.Press("SPIN");
            table.Pilot.Wait(2);
            table.Player.Finish();
        }
        Console.WriteLine((worst / World.Delta).ToString(CultureInfo.InvariantCulture));
    }
}
