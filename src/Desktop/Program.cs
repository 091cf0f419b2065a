using System.Diagnostics;
using Desktop;
using Engine;

Log.Received += (text, trace, level) =>
{
    if (level != LogLevel.Info)
        Console.Error.WriteLine(trace.Length == 0 ? text : $"{text}\n{trace}");
};

if (Display.Problem() is { } problem)
{
    Console.Error.WriteLine(problem);
    return 2;
}

var world = new World();
var list = new DrawList();
list.Clear();
var time = Stopwatch.StartNew();
var pacer = new Pacer(() => time.Elapsed.TotalSeconds, World.Delta);
using var window = new Window(1280, 720);
while (!window.Closing)
{
    window.Read(world.Input, new(1280, 720));
    for (int steps = pacer.Due(); steps > 0; steps--)
        world.Step();
    window.Show(list);
    Thread.Sleep(TimeSpan.FromSeconds(pacer.Left));
}
return 0;
