using Sound.Mix;

namespace Sound.Check;

/// <summary>What a player would hear as a mistake.</summary>
public static class Faults
{
    const double Loudest = 0.95, Jump = 0.03, Seam = 1.2, LateStart = 0.04, Strayed = 1.5;
    const double SoftestMusic = -24, SoftestSound = -26, LoudestOfAll = -13;

    /// <param name="wanted">The loudness that the score asks for.</param>
    public static IEnumerable<string> Of(Recording sound, double wanted)
    {
        double loudness = Loudness.Of(sound);
        if (Enumerable.Range(0, sound.Length).Max(sound.Peak) > Loudest)
            yield return "clips";
        if (sound.Loops)
        {
            if (Report.Seam(sound) > Seam)
                yield return "clicks where its end meets its start";
        }
        else if (sound.Peak(0) > Jump || sound.Peak(sound.Length - 1) > Jump)
            yield return "clicks at an end";
        if (!sound.Loops && Report.Silence(sound, atEnd: false) > LateStart)
            yield return "starts late";
        if (Math.Abs(loudness - wanted) > Strayed)
            yield return $"has a loudness of {loudness:0.0} in place of {wanted:0.0}";
        if (wanted > LoudestOfAll || wanted < (sound.Loops ? SoftestMusic : SoftestSound))
            yield return $"is too {(wanted > LoudestOfAll ? "loud" : "soft")} beside the others";
    }
}
