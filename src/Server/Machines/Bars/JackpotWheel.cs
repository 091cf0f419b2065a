using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Three wheels on the reels turn a wheel of twelve: free spins, or on the segments 1, 3 and 5 one of the machine's three jackpots.</summary>
sealed class JackpotWheel() : JackpotBar(170, hasMini: false)
{
    /// <summary>Free spins by segment.</summary>
    static readonly int[] s_segments = [5, 0, 8, 0, 10, 0, 5, 8, 15, 5, 8, 10];

    public override Trick[] Tricks =>
    [
        new("wheel", 150, spin => Turn(spin, spin.OnceIn(4))),
        new("wheel-jackpot", 0, spin => Turn(spin, isJackpot: true)),
        new("wheels", 10, spin => spin.Strew(ScatterWheel.Wheel, 1, 2)),
    ];

    /// <summary>Another bar of the machine shows the jackpots.</summary>
    public override string? Describe(Machine machine, MachineState state, XElement entry) => null;

    public override void Prepare(Draft spin) { }

    void Turn(Draft spin, bool isJackpot)
    {
        spin.Strew(ScatterWheel.Wheel, 3, 3);
        int tier = DrawTier(spin);
        int result = isJackpot ? 2 * tier + 1 : spin.Pick(1, Enumerable.Range(0, s_segments.Length).Where(segment => s_segments[segment] > 0))[0];
        spin.FreeSpins = s_segments[result];
        spin.Tell(170, $"{result}_{List(s_segments)}_{(isJackpot ? Award(spin, tier) : 0)}");
    }
}
