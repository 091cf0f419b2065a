using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Many emblems in one spin win a jackpot: six, seven or eight of them.</summary>
sealed class Marks : Bar
{
    const int Fewest = 6, Type = 58;

    /// <summary>The part of each jackpot that doesn't grow with the stake: none.</summary>
    const string Held = "0,0,0";

    static readonly (int Stakes, int Weight)[] s_jackpots = [(8, 60), (25, 12), (100, 2)];

    public override Trick[] Tricks => [new("marks", 130, Win), new("emblems", 4, spin => Tell(spin, spin.Strew(Emblem, 1, Fewest - 1)))];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        Draft.Entry(Type, Held, s_jackpots.Select(jackpot => jackpot.Stakes));

    public override void Prepare(Draft spin) => Tell(spin);

    static void Tell(Draft spin, params object[] parts) => spin.Tell(Type, [Held, .. parts]);

    static void Win(Draft spin)
    {
        int won = spin.Weigh([.. s_jackpots.Select(jackpot => jackpot.Weight)]);
        (spin.Prize, spin.HasJackpot) = (s_jackpots[won].Stakes * spin.Stake, true);
        Tell(spin, spin.Strew(Emblem, Fewest + won, Fewest + won), spin.Prize);
    }
}
