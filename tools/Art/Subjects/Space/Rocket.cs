/*
 * Draws a rocket in flight, built from the flame forwards so that each join is hidden by the next
 * piece.
 */
namespace Art.Subjects.Space;

sealed class Rocket : ISubject
{
    /// <summary>
    /// The hull, down to y = 194, covers the top of the flame and the inner edges of the side fins,
    /// and the nozzle from 186 to 200 then covers the hull's end. The middle fin comes after the
    /// nozzle because it faces the viewer.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,190 140,192* 142,212 130,226 120,240*"), "fire", fill: Linear("#FFF6B0", "#FFC93C", "#FF5A1E"), edge: 3, rim: 0, shade: 0),
        Part(Pair(Shape("150,136* 188,160 196,204 160,192*")), "ruby", shade: 6),
        Part(Half("120,8* 154,44 166,92 160,148 146,190* 120,194"), "pearl", shade: 11, rim: 2.8,
            gloss: Fill(Shape("90,96* 92,60 112,30* 104,66 102,104"), Gloss(.9, .2))),
        Detail(Part(Half("120,10* 146,36 156,62* 120,70"), "ruby", edge: 2.4, rim: 2, shade: 4)),
        Detail(Part(Disc(120, 104, 25), shade: 4), Part(Disc(120, 104, 17), "sapphire", edge: 2.4, shade: 4,
            gloss: Oval(114, 96, 7, 4, "#fff", -30))),
        Detail(Part(Box(84, 150, 72, 12, 4), "ruby", edge: 2, rim: 1.4, shade: 2)), Part(Box(94, 186, 52, 14, 5), "steel", shade: 3),
        Part(Half("120,140* 128,160 126,200 120,214*"), "ruby", rim: 1.6, shade: 3), Sparkle(60, 60, 16), Sparkle(190, 96, 12));
}
