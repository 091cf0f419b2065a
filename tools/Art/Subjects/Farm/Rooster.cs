/*
 * Paints a rooster in layers: three tail feathers, comb, body, neck plumage, wing, beak, wattle,
 * eye and feet. The body comes after the tail and comb so that it covers their roots.
 */
namespace Art.Subjects.Farm;

sealed class Rooster : ISubject
{
    /// <summary>
    /// Shared by the eye's ring, its pupil and the brow line, so those strokes stay one tone.
    /// </summary>
    const string Ink = "#2A0A06";

    /// <summary>
    /// Each feather's point string is used twice, as the path of the taper and as the white line
    /// along it, so editing the points moves both. The last width of 0 brings the feather to a tip.
    /// The eye stacks circles from large to small: radius 10 under radius 8 leaves a 2-unit dark
    /// ring, and the glint must be the last of the four or the pupil would cover part of it.
    /// </summary>
    public static Drawing Draw() => Figure(
        Each([("96,176 36,170 8,120 14,62", "sapphire"), ("98,170 50,146 30,88 50,30", "emerald"), ("102,164 74,130 62,84 88,44", "teal")],
            (feather, colour) => Part(Taper(feather, [40, 44, 36, 0], 12), colour, shade: 6, marks: Line(Thread(feather), "#fff", 3, .35))),
        Part(Shape("146,44* 138,16 156,24 164,2 176,20 194,6 198,30 214,30* 206,54 164,58"), "ruby", shade: 4),
        Part(Shape("160,44 190,42 206,62 204,88 212,124 206,166 174,200 128,206 92,188 82,158* 108,162 132,136 142,84"), "amber",
            fill: Linear("#FFE08A", "#F08A2A", "#A8340F"), shade: 12, rim: 2.8),
        Part(Shape("160,44 190,42 206,62 206,90 218,122* 204,116 198,136* 186,120 174,138* 164,118 144,128* 142,84"), "lemon",
            fill: Linear("#FFF3A0", "#FFB81E", "#F07A1A"), shade: 5, rim: 2.4,
            marks: Each(["168,84 164,106", "184,88 184,112", "198,86 202,106"], p => Line(Thread(p), "#B85A04", 3, .5))),
        Part(Shape("98,158* 136,134 170,148 168,174 138,194 104,190* 118,180 94,178* 110,168"), "ruby", fill: Linear("#F0604A", "#8A1424"),
            shade: 6,
            marks: Line(Thread("122,162 146,154 160,160"), "#FFB08A", 3, .6)),
        Part(Shape("204,56* 226,62 240,76* 222,84 204,82*"), "lemon", rim: 1.6, shade: 3),
        Part(Shape("200,84* 216,92 214,118 202,122 196,104*"), "ruby", rim: 1.6, shade: 3),
        Circle(184, 64, 10, Ink), Circle(184, 64, 8, "#FFF3C0"), Circle(186, 64, 4.8, Ink), Circle(183.4, 61.4, 2.2, "#fff"),
            Line("M172 52L192 50", Ink, 3.6),
        Part(Shape("126,202* 126,224 108,236 146,236 138,204*"), "lemon", rim: 1.2, shade: 2),
        Part(Shape("158,198* 162,224 148,236 186,236 170,196*"), "lemon", rim: 1.2, shade: 2), Sparkle(36, 74, 12));
}
