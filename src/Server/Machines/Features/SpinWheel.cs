using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>A wheel tells how many free spins there are, and a box what their wins are multiplied by.</summary>
sealed class SpinWheel : Feature
{
    static readonly int[] s_times = [1, 2, 3, 1, 3];

    public override void OnFreeSpins(XElement result, Machine machine, MachineState state, int spins, bool isFirst, Random random)
    {
        int[] times = [.. s_times];
        random.Shuffle(times);
        int box = isFirst ? random.Next(times.Length) : Math.Max(0, Array.IndexOf(times, state.FreeTimes));
        state.FreeTimes = times[box];
        int[] wheel = machine.FreeSpins.Wheel;
        Tell(result, $"49:{Array.IndexOf(wheel, spins)}_{string.Join(',', wheel)}_{box}_{string.Join(',', times)}");
    }
}
