using System.Diagnostics;
using Benchmarks;

// One line "name ratio" for each figure, 0 or more; what it may be at most stands beside it in the list.
// The ratios compare two things measured in turns, so that other work on the machine slows both.
if (args is [StartFigure.EmptyWindow])
{
    StartFigure.ShowEmptyWindow();
    return 0;
}
if (args is [WorstStepFigure.Once])
{
    WorstStepFigure.Play();
    return 0;
}
if (args.Length == 0 && OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
{
    Console.Error.WriteLine("There is no display to measure on. Xvfb has a virtual one: xvfb-run -a dotnet run -c Release --project benchmarks");
    return 2;
}
(string Name, double Limit, Func<double> Measure)[] figures =
[
    ("frame", 1.5, FrameFigure.Measure),
    ("spin-frame", 1.5, FrameFigure.MeasureSpin),
    ("step", 0.1, StepFigure.MeasureTime),
    ("step-bytes", 0, StepFigure.MeasureBytes),
    ("rest-bytes", 0, RestFigure.MeasureBytes),
    ("worst-step", 1, WorstStepFigure.Measure),
    ("spin-reply", 3, SpinReplyFigure.Measure),
    ("start", 3, StartFigure.Measure),      // nearly all of it is the runtime that loads code, and the window's library
    ("memory", 1.05, MemoryFigure.Measure),
];

bool good = true;
foreach ((string name, double limit, Func<double> measure) in figures)
{
    if (args.Length == 0)
    {
        using Process alone = Process.Start(Environment.ProcessPath!, name);        // what one leaves behind in a process slows the next
        alone.WaitForExit();
        good &= alone.ExitCode == 0;
    }
    else if (args.Contains(name))
    {
        double ratio = measure();
        good &= ratio <= limit;
        Console.WriteLine(FormattableString.Invariant($"{name} {ratio:0.####}"));
    }
}
return good ? 0 : 1;
