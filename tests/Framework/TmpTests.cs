using Engine;
using Tests.Classic.Console;
using Xunit.Abstractions;
namespace Tests.Framework;
public class TmpTests(ITestOutputHelper output)
{
    [Fact]
    public void Trace()
    {
        using var table = new MachineTable("PolarCatch");
        table.Spin("fish"); table.Player.Wait(6);
        double start = table.Game.World.Now;
        void Hear(string text, string trace, LogLevel level) { if (!text.Contains("result") && text.Length < 200) output.WriteLine($"{table.Game.World.Now - start:0.00} {text}"); }
        Log.Received += Hear;
        int seen = table.Heard.Events.Count;
        table.Press("fish");
        for (int i = 0; i < 1000; i++)
        {
            table.Player.Wait(0.02f);
            for (; seen < table.Heard.Events.Count; seen++)
                output.WriteLine($"{table.Game.World.Now - start:0.00} EVENT {table.Heard.Events[seen]}");
        }
        Log.Received -= Hear;
    }
}
