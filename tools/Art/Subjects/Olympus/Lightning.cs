/*
 * Paints a large bolt over a blue glow, then a small mirrored pair and two sparkles; the glow
 * comes first, or it would tint the bolt.
 */
namespace Art.Subjects.Olympus;

sealed class Lightning : ISubject
{
    public static Drawing Draw() => Figure(
        Halo(120, 120, 112, "#5AC8FF", .8),
        Part(Polygon("140,8 52,128 104,128 76,232 190,96 134,96 172,8"), "lemon", fill: Linear("#FFFFE0", "#FFE23A", "#FF9A0A"), shade: 7, rim: 3.4,
            edge: 5,
            gloss: Fill(Polygon("138,16 68,116 84,118 152,18"), "#fff", opacity: .6)),
        Part(Pair(Polygon("206,50 180,84 194,84 184,112 216,74 202,74 214,50")), "teal", shade: 3, rim: 2), Sparkle(140, 40, 18),
        Sparkle(96, 176, 14));
}
