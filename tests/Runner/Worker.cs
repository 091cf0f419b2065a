using System.Diagnostics;
using System.Text.Json;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Tests.Runner;

/// <summary>A process that runs the tests that it reads, a line of serialized test cases at a time, and writes a <see cref="Report"/> a line.</summary>
static class Worker
{
    public static void Run()
    {
        TextWriter reports = Console.Out;
        Console.SetOut(Console.Error);
        using var framework = new XunitTestFramework(new Sink<object>(_ => { }));
        using ITestFrameworkExecutor executor = framework.GetExecutor(typeof(Worker).Assembly.GetName());
        while (Console.ReadLine() is { } line)
        {
            var clock = Stopwatch.StartNew();
            using (var sink = new Sink<ITestAssemblyFinished>(message => Tell(message, Say)))
                executor.RunTests(line.Split('\t').Select(executor.Deserialize), sink, new FrameworkOptions());
            Say(new(Outcome.AllDone, Seconds: clock.Elapsed.TotalSeconds));
        }

        void Say(Report report) => reports.WriteLine(JsonSerializer.Serialize(report));
    }

    static void Tell(IMessageSinkMessage message, Action<Report> say)
    {
        string test = message is ITestMessage about ? about.Test.DisplayName : (message as ITestClassMessage)?.TestClass.Class.Name ?? message.GetType().Name;
        switch (message)
        {
            case ITestStarting:
                say(new(Outcome.Started, test));
                break;
            case ITestPassed:
                say(new(Outcome.Passed, test));
                break;
            case ITestSkipped skipped:
                say(new(Outcome.Skipped, test, skipped.Reason));
                break;
            case IFailureInformation failure:       // also of what cleans up behind the tests
                say(new(Outcome.Failed, test, string.Join('\n', failure.Messages.Zip(failure.StackTraces, (text, trace) => $"{text}\n{trace}"))));
                break;
        }
    }
}
