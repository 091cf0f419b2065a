/*
 * Draws two crossed maracas by calling one upright template twice with opposite turns of 32
 * degrees; the ruby one comes second and lies over the teal one.
 */
namespace Art.Subjects.Feasts;

sealed class Maracas : ISubject
{
    public static Drawing Draw() => Figure(Maraca("teal", "#FFD65A", 32), Maraca("ruby", "#5AF0E0", -32), Sparkle(120, 34, 15));

    static Drawing Maraca(string paint, string band, double turn)
    {
        // The outlines are kept apart from the painted parts because they are needed again,
        // joined, for Solid.
        var (handle, head) = (Taper("120,110 120,236", [15, 20], 6, blunt: true), Half("120,-4 158,10 170,54 146,98 120,110"));
        Drawing maraca = Part(handle, "wood", rim: 2, shade: 3) + Part(head, paint, shade: 10, rim: 3,
                marks: Rect(60, 42, 120, 24, 0, band) + Line(Trails(9, i => $"M{60 + 14 * i} 64l7 -20l7 20"), "#7A1030", 4)
                    + Line("M60 36H180M60 72H180", "#fff", 4) + Each([96, 120, 144], x => Circle(x, 20, 5, band) + Circle(x, 86, 4, band)),
                gloss: Fill(Shape("84,54* 84,24 104,8* 98,30 96,58"), Gloss(.8, .1)))
            + Part(Box(108, 102, 24, 14, 6), rim: 1.6, shade: 3);
        // Outline and painting must take the same turn about the same point, (120, 160), or the
        // silhouette would no longer match the picture.
        return Solid((handle + head).Turned(turn, (120, 160)), maraca.Turned(turn, (120, 160)));
    }
}
