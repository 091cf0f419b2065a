namespace Server.Machines.Bars;

/// <summary>Snowflakes fly off the reels; now and then they wake a wheel with nothing but jackpots.</summary>
sealed class IceWheel() : JackpotBar(166, hasMini: true)
{
    static readonly int[] s_segments = [-4, -1, -2, -1, -3, -1, -2, -1, -3, -1, -2, -1];

    public override Trick[] Tricks => [new("ice-wheel", 70, Turn), new("flakes", 14, spin => Tell(spin, List(spin.Strew(Token, 1, 2))))];

    void Turn(Draft spin)
    {
        int tier = DrawTier(spin), stop = spin.Pick(1, Enumerable.Range(0, s_segments.Length).Where(segment => s_segments[segment] == -tier - 1))[0];
        Tell(spin, List(spin.Strew(Token, 1, 3)), List(s_segments), stop, Award(spin, tier));
    }
}
