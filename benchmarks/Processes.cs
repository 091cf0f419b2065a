using System.Diagnostics;

namespace Benchmarks;

static class Processes
{
    /// <summary>Runs a program to its end and returns what it has written.</summary>
    public static string Run(string program, params string[] words)
    {
        var start = new ProcessStartInfo(program, words) { RedirectStandardOutput = true };
        start.Environment["DOTNET_TieredCompilation"] = "1";        // as programs usually start
        using Process process = Process.Start(start)!;
        string written = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? written : throw new InvalidOperationException($"{program} ended with {process.ExitCode}: {written}");
    }
}
