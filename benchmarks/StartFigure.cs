using Raylib_cs;

namespace Benchmarks;

/// <summary>A new process of the published game until the login scene is on the screen, and one until an empty window of the same library is.</summary>
static class StartFigure
{
    public const string EmptyWindow = "empty-window";

    public static double Measure()
    {
        using var game = new Published("src/Desktop", "coral-crown");
        using var bare = new Published("benchmarks", "Benchmarks");
        string script = Path.GetTempFileName();
        File.WriteAllText(script, "until Help\nwait 0.02\n");      // the frame after shows it
        Action login = () => Processes.Run(game.Program, "--mute", "--script", script), empty = () => Processes.Run(bare.Program, EmptyWindow);
        login();
        empty();
        double ratio = Clock.Compare(login, empty, rounds: 15, times: 1);
        File.Delete(script);
        return ratio;
    }

    /// <summary>To be called in the other process: shows an empty window.</summary>
    public static void ShowEmptyWindow()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.SetConfigFlags(ConfigFlags.VSyncHint);
        Raylib.InitWindow(1280, 720, "Benchmark");
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.EndDrawing();
        Raylib.CloseWindow();
    }
}
