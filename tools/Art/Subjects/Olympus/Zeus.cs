/*
 * Paints a bearded god's portrait, mirrored about x = 120. Draw puts down hair, face and beard,
 * then moustache, mouth, eyes, brows and nose, and crowns them with leaves from Laurel and a
 * stone.
 */
namespace Art.Subjects.Olympus;

sealed class Zeus : ISubject
{
    const string Ink = "#2A1040";

    public static Drawing Draw()
    {
        Paint skin = Radial((0, "#FFE8D0"), (.6, "#F8B890"), (1, "#D07850")).In(cy: .4, r: .65);
        Drawing curls = Each(["84,150 78,176 92,204", "104,160 100,190 112,220"], points => Line(Pair(Thread(points)), "#8A8AC8", 3.4, .7));
        // The wreath's four leaf pairs stand at x = 138, 153, 168 and 183. Their y drops by 2 * i
        // * i, giving 62, 64, 70 and 80, while the turn grows from 34 to 76, so they follow the
        // curve of the head.
        return Figure(
            Part(Pair(Shape("150,40 186,52 206,92 202,138 214,172* 184,170 160,150")), "pearl", shade: 8,
                marks: Line(Pair(Thread("172,66 190,104 186,146")), "#9A9AD0", 3, .6)),
            Part(Half("120,54 152,60 168,90 164,136 144,164 120,172"), "coral", fill: skin, rim: 2, shade: 6),
            Part(Half("120,140 140,130 164,118 180,146 174,186 150,216 120,236"), "pearl", shade: 10, rim: 2.4, marks: curls),
            Detail(Part(Pair(Taper("118,138 142,136 162,154", [12, 13, 0], 8)), "pearl", rim: 1.8, shade: 2)),
            Fill(Shape("108,150* 120,154 132,150* 120,160"), "#B83048", Ink, 1.6),
            FierceEyes(141, 104, 12, 8, -8, Aqua, Ink, slit: false, lid: 4),
            Part(Pair(Shape("126,98* 144,84 164,88* 158,96 140,98")), "pearl", rim: 1.4, shade: 2),
            Line(Thread("114,112 112,128 120,132 128,128 126,112"), "#B85A3A", 2.8, .8),
            Part(Half("120,30 152,36 176,58 172,74* 146,60 120,58"), "pearl", shade: 5),
            Each([0, 1, 2, 3], i => Laurel(138 + 15 * i, 62 + 8 * i * i / 4.0, 34 + 14 * i)), Detail(Stone(120, 54, 10, "sapphire")));
    }

    /// <summary>
    /// The leaf is turned about its own point before Pair mirrors it, so the twin leans the other
    /// way.
    /// </summary>
    static Drawing Laurel(double x, double y, double turn) =>
        Part(Pair(Shape($"{x},{y + 9}* {x + 8},{y - 4} {x},{y - 20}* {x - 8},{y - 4}").Turned(turn, (x, y))), rim: 1.8, shade: 3);
}
