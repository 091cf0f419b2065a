/*
 * Draws a wagon wheel centred on (120, 120): spokes, iron tyre, wooden rim, bolts and hub.
 */
namespace Art.Subjects.Frontier;

sealed class WagonWheel : ISubject
{
    public static Drawing Draw()
    {
        // The eight spokes are summed into a single outline, so Part paints them as one shape.
        var spokes = Outline.Sum(Enumerable.Range(0, 8).Select(i => Shape("113,40* 127,40* 131,66 126,108* 114,108* 109,66").Turned(45 * i)));
        // The extra 22.5 degrees puts each joint midway between two spokes.
        Drawing joints = Times(8, i => Line(Spoke(120, 120, 73, 95, 45 * i + 22.5), "#45200A", 3, .7));
        // Radius 84 is the middle of the rim, which runs from 72 to 96, and the angles match the
        // spokes.
        Drawing bolts = Times(8, i =>
            Each([(5.6, "#220E04"), (4.2, "#FFD25A"), (1.6, "#FFFBE0")], (r, colour) => Circle(Around(120, 120, 84, 45 * i), r, colour)));
        // Rim and hub follow the spokes to cover both of their ends, at 80 and 12 from the centre.
        return Figure(
            Part(spokes, "wood", shade: 0, rim: 1.6, fill: Linear("#FFC47A", "#B8702E", "#7A3E14")),
            Part(Disc(120, 120, 104) - Disc(120, 120, 94), "steel", shade: 3, rim: 2),
            Detail(Part(Disc(120, 120, 96) - Disc(120, 120, 72), "wood", shade: 5, rim: 2.2, marks: joints)), bolts,
            Part(Disc(120, 120, 28), shade: 6, rim: 2.6), Detail(Part(Disc(120, 120, 15), "steel", shade: 4)),
            Circle(120, 120, 6, "#14183A"), Sparkle(52, 60, 15));
    }
}
