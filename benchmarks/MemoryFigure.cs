using Desktop;
using Desktop.Scripts;
using Engine;
using Engine.Scripting;
using Game.Core;
using Game.Net;
using Raylib_cs;
using Server;

namespace Benchmarks;

/// <summary>Memory of the program in the lobby after fifty visits to a machine, and after the first.</summary>
static class MemoryFigure
{
    const int Visits = 50, StepsForEachPicture = 25;

    public static double Measure()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        string folder = Directory.CreateTempSubdirectory("memory-").FullName;
        using var server = new GameServer(new() { Content = Running.Written, Packages = Running.Built });
        WebCall.Client = new HttpClient(new LocalHandler(server, inline: true));
        World world = Running.Begin("Scence", folder);
        using var window = new Window("Benchmark", new(640, 360));
        var list = new DrawList();
        int steps = 0;
        var pilot = new Pilot(world, () =>
        {
            world.Step();
            if (++steps % StepsForEachPicture != 0)
                return;
            window.Fit(world);
            world.Draw(list);
            window.Show(list);
        });

        Visit();
        double first = Used();
        for (int i = 1; i < Visits; i++)
            Visit();
        double last = Used();
        Directory.Delete(folder, recursive: true);
        return last / first;

        void Visit()
        {
            ShortWay.Enter(pilot, "PearlPalace");
            pilot.Wait(1);
            ViewBase.m_ControlMgr.m_DBMgr.BackHall();
            pilot.Until(() => world.SceneName == "Scence", () => "the lobby doesn't come");
            pilot.Wait(3);
        }
    }

    static long Used()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        return Environment.WorkingSet;
    }
}
