using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>A wheel beside the reels that may stop at one of four jackpots. It turns from a certain bet on.</summary>
sealed class SideWheel : Feature
{
    const int LeastBet = 20;

    static readonly Jackpot[] s_jackpots = [new(5, 0.03), new(20, 0.03), new(60, 0.02), new(400, 0.02)];

    public override string Describe(MachineState state, long stake) =>
        $"160:0,0,0,0_{string.Join(',', s_jackpots.Select(jackpot => jackpot.Stakes))}_{LeastBet}";

    public override long Play(XElement result, MachineState state, int[] cells, long stake, string asked, Random random)
    {
        int won = state.Bet < LeastBet ? -1 : Draw(s_jackpots, asked != "", random);
        long prize = won < 0 ? 0 : s_jackpots[won].Stakes * stake;
        Tell(result, won < 0 ? "160:0,0,0,0" : $"160:0,0,0,0_{-won - 1}_{prize}");
        return prize;
    }
}
