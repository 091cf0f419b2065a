using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>One to three wheels land on the reels: as many pointers win multipliers of the stake, or the one of five jackpots that is on the wheel.</summary>
sealed class SurfWheel : Bar
{
    const int Jackpot = -1;
    const string Amounts = "0,0,0,0,0";

    static readonly int[] s_jackpots = [10, 25, 60, 200, 1000], s_values = [2, 3, 5, 2, 8, 3, 4, 2, 10, Jackpot];

    public override Trick[] Tricks => [new("surf", 78, spin => Turn(spin, spin.OneOf(1, 1, 1, 1, 2, 2, 3))), new("surf-three", 0, spin => Turn(spin, 3))];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"122:{Amounts}_{List(s_jackpots)}";

    static void Turn(Draft spin, int pointers)
    {
        int[] cells = spin.Strew(Token, pointers, pointers), values = [.. s_values];
        spin.Random.Shuffle(values);
        int tier = 0;
        while (tier < s_jackpots.Length - 1 && spin.OnceIn(4))
            tier++;
        int[] winners = [.. Enumerable.Range(spin.Random.Next(values.Length - pointers + 1), pointers)];
        spin.Prize += winners.Sum(segment => values[segment] == Jackpot ? s_jackpots[tier] : values[segment]) * spin.Stake;
        spin.Tell(122, $"{Amounts}_{List(cells)}_{tier}_{List(values)}_{List(winners)}_{spin.Prize}");
    }
}
