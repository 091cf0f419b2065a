using System.Diagnostics;
using Raylib_cs;

namespace Benchmarks;

/// <summary>A new process until the login scene is on the screen, and one until an empty window of the same library is.</summary>
static class StartFigure
{
    public const string EmptyWindow = "empty-window";

    public static double Measure()
    {
        string game = Path.Combine(Environment.CurrentDirectory, "src/Desktop/bin/Release/net10.0/coral-crown");
        string script = Path.GetTempFileName();
        File.WriteAllText(script, "until Help\nwait 0.02\n");      // the frame after shows it
        Action login = () => Run(game, "--mute", "--script", script), empty = () => Run(Path.Combine(AppContext.BaseDirectory, "Benchmarks"), EmptyWindow);
        login();
        empty();
        double ratio = Clock.Compare(login, empty, rounds: 15, times: 1);
        File.Delete(script);
        return ratio;
    }

    static void Run(string program, params string[] words)
    {
        var start = new ProcessStartInfo(program, words);
        start.Environment["DOTNET_TieredCompilation"] = "1";        // as programs usually start
        using Process process = Process.Start(start)!;
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException($"{program} ended with {process.ExitCode}");
    }

    /// <summary>What the other process does.</summary>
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
