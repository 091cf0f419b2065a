/*
 * Grows a cluster of five crystals out of a dark rock. The outer ones are listed first and the
 * tallest last, so it stands in front, and the rock and its gems then cover the shared foot.
 */
namespace Art.Subjects.Jewels;

sealed class Crystals : ISubject
{
    public static Drawing Draw() => Figure(
        Halo(120, 124, 112, "#FF7AE8", .7), Prism(-58, 118, 19, "sapphire"), Prism(58, 118, 19, "sapphire"), Prism(-30, 168, 25, "teal"),
        Prism(31, 160, 25, "magenta"), Prism(0, 204, 33, "amethyst"),
        Part(Polygon("34,226 48,198 84,190 120,200 160,188 194,200 208,226"), "onyx", shade: 6),
        Gem(78, 206, 17, "magenta", 6), Gem(160, 207, 16, "teal", 6), Gem(120, 214, 12, "amber", 6),
        Sparkle(106, 46, 20), Sparkle(196, 92, 14), Sparkle(46, 90, 12));

    /// <summary>
    /// Builds an upright crystal around x = 120 with its foot at y 210, then leans it by turn
    /// degrees.
    /// </summary>
    static Drawing Prism(double turn, double length, double reach, string material)
    {
        // The shoulder repeats 210 - length because tip is not yet assigned within the same tuple.
        // Length 204 and reach 33 give a tip at 6 and a shoulder at 48.9.
        var (m, tip, shoulder) = (Material.Of(material), 210 - length, 210 - length + reach * 1.3);
        // Four facets in the material's own tones suggest light from the left. The upper left
        // facet and the middle wedge are not filled here, so the base material shows there.
        return Part(Face((120 - reach * .6, 210), (120 - reach, shoulder), (120, tip), (120 + reach, shoulder), (120 + reach * .6, 210)),
            material, shade: 0, rim: 1.6,
            marks: Fill(Face((120, 210), (120 - reach * .4, shoulder + 8), (120 - reach, shoulder), (120 - reach, 210)), m.Light, opacity: .8)
                + Fill(Face((124, 210), (120 + reach * .4, shoulder + 8), (120 + reach, shoulder), (120 + reach, 210)), m.Dark, opacity: .6)
                + Fill(Face((120, tip), (120 - reach * .4, shoulder + 8), (120 + reach * .4, shoulder + 8)), m.Glint, opacity: .85)
                + Fill(Face((120, tip), (120 + reach * .4, shoulder + 8), (120 + reach, shoulder)), m.Middle));

        // Outline and facets all pass through this turn about the foot, which keeps them aligned
        // when the crystal leans.
        Outline Face(params Point[] corners) => Polygon(corners).Turned(turn, (120, 210));
    }
}
