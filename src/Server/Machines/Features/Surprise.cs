using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>Any spin may win one of four jackpots, whatever its symbols.</summary>
sealed class Surprise : Feature
{
    static readonly Jackpot[] s_jackpots = [new(5, 0.04), new(15, 0.03), new(50, 0.02), new(250, 0.01)];

    public override long Play(XElement result, MachineState state, int[] cells, long stake, string asked, Random random)
    {
        int won = Draw(s_jackpots, asked != "", random);
        if (won < 0)
            return 0;
        long prize = s_jackpots[won].Stakes * stake;
        Tell(result, $"901:0_{prize}");         // without a name: MINI and MAJOR stand above the reels, for other prizes
        return prize;
    }
}
