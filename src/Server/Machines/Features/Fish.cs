using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>Fish are caught one by one. When there are enough, one of the machine's rounds "rain" may come: they fall onto the reels as wilds.</summary>
class Fish(int play) : Feature
{
    const int Enough = 5;
    const double Caught = 0.1, Rain = 0.2;

    /// <summary>The chance that a catch also opens the game of four jackpots.</summary>
    const double Game = 0.004;

    static Round[] Rains(Machine machine) => [.. machine.Rounds.Where(round => round.Name.StartsWith("rain"))];

    public override string Describe(MachineState state, long stake) => $"{play}:0,0,0,0_0,0,0,0_{state.Collected}_{state.Bet}";

    public override RoundSpin? Plan(Machine machine, MachineState state, bool isFreeSpin, bool asked, Random random)
    {
        if (isFreeSpin || state.Collected < Enough || !asked && random.NextDouble() >= Rain)
            return null;
        Round[] rains = Rains(machine);
        return rains[random.Next(rains.Length)].Spins[0];
    }

    public override long Play(XElement result, MachineState state, int[] cells, long stake, bool asked, Random random)
    {
        if (result.Attribute("play") != null)
        {
            state.Collected = 0;        // it has rained
            return 0;
        }
        int caught = asked ? Enough - state.Collected : state.Collected < Enough && random.NextDouble() < Caught ? 1 : 0;
        state.Collected += caught;
        string places = caught > 0 ? "-" + string.Join(',', random.Pick(caught, Enumerable.Range(0, cells.Length))) : "";
        (string game, long coins) = caught > 0 && !state.IsNextFree && random.NextDouble() < Game ? Bars.TierPicks.Play(stake, random) : ("", 0);
        Tell(result, $"{play}:{state.Bet}_0,0,0,0_{state.Collected}{places}" + (coins > 0 ? "__" + game : ""));
        return coins;
    }
}
