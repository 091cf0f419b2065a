using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>Many marked symbols in one spin win a jackpot: six, seven or eight of them.</summary>
sealed class Marks : Feature
{
    const int Fewest = 6;

    static readonly Jackpot[] s_jackpots = [new(8, 0.05), new(25, 0.03), new(100, 0.02)];

    public override string Describe(MachineState state, long stake) => "58:" + Values(stake);

    static string Values(long stake) => string.Join(',', s_jackpots.Select(jackpot => jackpot.Stakes * stake));

    public override long Play(XElement result, MachineState state, int[] cells, long stake, bool asked, Random random)
    {
        int won = Draw(s_jackpots, asked, random);
        int marked = won >= 0 ? Fewest + won : random.Next(4) == 0 ? random.Next(1, Fewest) : 0;
        long prize = won >= 0 ? s_jackpots[won].Stakes * stake : 0;
        string play = "58:" + Values(stake);
        if (marked > 0)
            play += "_" + string.Join(',', random.Pick(marked, Enumerable.Range(0, cells.Length)));
        if (prize > 0)
            play += "_" + prize;
        Tell(result, play);
        return prize;
    }
}
