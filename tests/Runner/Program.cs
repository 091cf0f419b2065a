using Tests.Data.Commerce;
using Tests.Impatience;

namespace Tests.Runner;

/// <summary>./test runs the tests with it, on all cores. dotnet test finds them by itself.</summary>
static class Program
{
    static async Task<int> Main(string[] arguments)
    {
        switch (arguments)
        {
            case ["--worker"]:
                Worker.Run();
                return 0;
            case ["--killed-game", var folder, var step]:
                KilledGame.Play(folder, step);
                return 0;
            case ["soak", .. var words]:
                return new Soak(words).Run() ? 0 : 1;
            case ["--sittings", .. var words]:
                Findings.Traces = words is ["--trace"];
                Soak.Work();
                return 0;
            default:
                return await new TestRun().Run(arguments) ? 0 : 1;
        }
    }
}
