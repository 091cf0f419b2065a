/*
 * Draws an iced donut with sprinkles spaced by rule, not by chance, so it comes out the same each
 * time.
 */
namespace Art.Subjects.Sweets;

sealed class Donut : ISubject
{
    public static Drawing Draw()
    {
        // Sixteen points, 22.5 degrees apart, swing between radius 92 and 82 for a wavy edge. The
        // hole of 31 is wider than the 26 in the dough, so some dough shows inside.
        Outline icing = Shape([.. Enumerable.Range(0, 16).Select(i => Around(120, 116, i % 2 == 0 ? 92 : 82, 22.5 * i))]) - Disc(120, 116, 31);
        return Figure(
            Part(Disc(120, 122, 100, 98) - Disc(120, 122, 26), "wood", fill: Linear("#FFD08A", "#E09A48", "#9A5418"), shade: 10, rim: 2.4),
            Detail(Part(icing, "rose", fill: Linear("#FFD0EC", "#FF7AC0", "#E03A94"), edge: 2.6, rim: 3, shade: 7,
                gloss: Fill(Taper("48,112 58,74 92,46", [0, 13, 0], 10), "#fff", opacity: .8))),
            Times(18, i =>
                Rect(-8, -3, 16, 6, 3, i % 4 == 0 ? "#FFE27A" : i % 4 == 1 ? "#5AE0F0" : i % 4 == 2 ? "#FFFFFF" : "#A06CFF", "#7A1A5A",
                1.2).At(Around(120, 116, 48 + 24 * (i % 2), 20 * i).X, Around(120, 116, 48 + 24 * (i % 2), 20 * i).Y, turn: 57 * i)));
    }
}
