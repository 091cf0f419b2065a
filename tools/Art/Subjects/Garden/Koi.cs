/*
 * Draws a leaping koi in layers: back fin, patterned body, tail and side fin, then face, whiskers,
 * splash and drops.
 */
namespace Art.Subjects.Garden;

/// <summary>Leaps out of its pond.</summary>
sealed class Koi : ISubject
{
    const string Ink = "#3A0A10";

    /// <summary>
    /// Shared by the back fin, tail and side fin, so they keep one colouring.
    /// </summary>
    static readonly Paint s_fin = Linear("#FFE0C0", "#FF7A4A", "#E0401E");

    public static Drawing Draw()
    {
        // The scale rows follow the body's bend: x falls by 12 a step while y grows with the
        // square of i, so the first row starts at 168,56 and the ninth at 72,126. Rounding with :0
        // keeps decimal separators, which vary with culture, out of the point text.
        Drawing scales = Times(9,
            i => Line(Thread($"{168 - 12 * i},{56 + i * i * 1.1:0} {160 - 12.5 * i:0},{74 + i * i * 1.05:0} {172 - 12 * i},{92 + i * i * .95:0}"),
            "#D8502A", 2.4, .5));
        // The spots come before the scales in the body's marks, so the scale lines run across
        // them.
        Drawing spots = Oval(140, 54, 26, 15, "#F0401E", -8) + Oval(92, 96, 22, 30, "#F0401E", 34) + Oval(66, 158, 15, 20, "#F0401E", 10);
        // The whiskers repeat one path, 5.4 wide in ink and then 2.8 in a light tone, leaving a
        // 1.3-unit edge on both sides; the two strings must stay identical. The eye works alike,
        // with radius 9 over 11, then pupil and glint.
        return Figure(
            Part(Shape("148,38* 124,8 92,10 66,36 60,60 92,54*"), "coral", fill: s_fin, shade: 4,
                marks: Line("M130 36L112 16M110 42L92 20M92 50L76 34", "#C8301A", 2.6, .6)),
            Part(Shape("226,96 214,56 176,34 130,36 84,64 54,118 50,180* 86,186* 96,142 128,118 172,122 208,118"), "cream",
                fill: Linear("#FFFFFF", "#FFF4E4", "#F4B890"), shade: 11, rim: 2.8, marks: spots + scales),
            Part(Shape("52,166* 40,192 14,194 10,220* 40,216 58,206 64,230 88,232* 92,204 88,172* 70,178"), "coral", fill: s_fin, shade: 5,
                marks: Line("M60 192L24 208M68 196L78 224", "#C8301A", 2.6, .6)),
            Part(Shape("150,112* 158,150 140,178 112,178 118,146*"), "coral", fill: s_fin, shade: 4,
                marks: Line("M146 124L132 166M138 122L120 160", "#C8301A", 2.6, .6)),
            Line(Thread("172,44 164,78 176,114"), "#D88A6A", 4),
            Circle(196, 74, 11, Ink), Circle(196, 74, 9, "#FFE27A"), Circle(198, 74, 5.4, Ink), Circle(195, 71, 2.6, "#fff"),
            Line("M226 100Q212 104 204 98", Ink, 3.6), Line("M218 108Q226 122 216 134M206 112Q208 126 198 134", Ink, 5.4),
            Line("M218 108Q226 122 216 134M206 112Q208 126 198 134", "#FFB08A", 2.8),
            Part(Shape("100,236* 112,206 128,214 140,196 156,216 176,204 186,222 210,214 226,236*"), "teal",
                fill: Linear("#E8FFFC", "#4CD8E8", "#1286B8"), shade: 4),
            Circle(204, 186, 5, "#8CF0FF"), Circle(180, 178, 3.6, "#D8FCFF"), Sparkle(112, 60, 13));
    }
}
