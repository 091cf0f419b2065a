/*
 * Draws a smiling jellyfish. Two mirrored pairs of thin arms and two single frilled tentacles come
 * first, so that the bell covers their upper ends, and the face goes on top.
 */
namespace Art.Subjects.Sea;

sealed class Jellyfish : ISubject
{
    public static Drawing Draw()
    {
        Drawing spots = Each([(120, 44, 11, 8), (156, 58, 8, 7), (182, 88, 7, 8), (142, 84, 7, 6)],
            (right, y, rx, ry) => Twice(right, x => Oval(x, y, rx, ry, "#FFF0B0", opacity: .7)));
        // Each frill repeats the first four of its tentacle's five points and so stops short of
        // the tip; edit both strings together.
        return Figure(
            Arms("176,116 192,146 178,174 194,206", [12, 12, 9, 0]), Arms("158,116 166,152 150,184 164,224", [13, 13, 10, 0]),
            Part(Taper("106,112 98,140 112,170 98,200 108,232", [26, 28, 20, 14, 0], 16), "rose", shade: 5, marks: Frill("106,112 98,140 112,170 98,200")),
            Part(Taper("136,112 144,138 130,168 142,194 134,222", [24, 26, 20, 14, 0], 16), "magenta", shade: 5,
                marks: Frill("136,112 144,138 130,168 142,194")),
            Part(Half("120,14 168,24 204,64 212,112* 198,128 184,116* 168,134 152,118* 136,136 120,122*"), "teal",
                fill: Radial((0, "#E8FFFC"), (.3, "#6AF4F0"), (.7, "#1AB0E0"), (1, "#1A4AC8")).In(cx: .42, cy: .24, r: .82), shade: 8, rim: 3, marks: spots,
                gloss: Oval(86, 46, 26, 11, Radial((0, "#fff", .95), (1, "#fff", .1)), -32)),
            RoundEyes(144, 94, 13, "#FFB0F0", "#C01AA0", "#14104A", 2), Line("M111 108Q120 117 129 108", "#14104A", 3.4),
            Twice(170, x => Oval(x, 108, 8, 5, "#FF7AC8", opacity: .6)), Sparkle(196, 36, 14), Sparkle(40, 148, 10));
    }

    /// <summary>
    /// Takes right-hand points and mirrors them, with one width for each point; a final 0 makes a
    /// pointed end.
    /// </summary>
    static Drawing Arms(string points, double[] widths) =>
        Part(Pair(Taper(points, widths, 14)), "teal", fill: Linear("#8CFFF2", "#2AA0F0", "#5A3AE0"), rim: 1.6, shade: 3);

    static Drawing Frill(string points) => Line(Thread(points), "#FFE0F8", 5, .6);
}
