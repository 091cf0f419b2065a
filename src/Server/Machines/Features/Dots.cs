using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>Ten dots raise the multiplier of the next free spins.</summary>
sealed class Dots : Feature
{
    const int Needed = 10, Most = 7;
    const double SpinChance = 0.12;

    public override string Describe(MachineState state, long stake) => $"161:{state.Collected}_{state.Counts[0] + 1}";

    public override long Play(XElement result, MachineState state, int[] cells, long stake, bool asked, Random random)
    {
        if (random.NextDouble() < SpinChance)
            state.Collected++;
        if (state.Collected >= Needed || asked)
            (state.Collected, state.Counts[0]) = (0, Math.Min(state.Counts[0] + 1, Most - 1));
        Tell(result, Describe(state, stake));
        return 0;
    }

    /// <summary>They take the multiplier with them.</summary>
    public override void OnFreeSpins(XElement result, MachineState state, int spins, bool isFirst, Random random)
    {
        if (!isFirst)
            return;
        state.FreeTimes = (int)state.Counts[0] + 1;
        state.Counts[0] = 0;
        Tell(result, $"161:{state.Collected}_{state.FreeTimes}_{state.FreeTimes}");
    }
}
