/*
 * Carves a square stone idol with a feathered crown. Feathers and ears come before the block,
 * which hides their lower or inner ends, and the face is built up on the block afterwards.
 */
namespace Art.Subjects.Jungle;

sealed class Idol : ISubject
{
    public static Drawing Draw()
    {
        // Holds the grooves and teal inlays, handed to the block as its marks. Each inlay is 10
        // wide and centred on its x.
        Drawing steps = Line("M64 60H176M70 200H170", "#8A3A00", 4, .7) + Each([78, 100, 140, 162], x => Rect(x - 5, 66, 10, 8, 2, "#17B8AE"));
        // Twice passes an x, so the eye glint at x - 3 sits on the same side of both eyes. The
        // teeth are 14 wide in steps of 22, leaving gaps of 8 and a margin of 6 at either end of
        // the mouth.
        return Figure(
            Part(Pair(Shape("160,44* 196,20 214,34 206,66 184,78*")), "emerald", shade: 4),
            Part(Pair(Shape("142,34* 160,6 180,8 178,40 160,52*")), "teal", shade: 4), Part(Half("120,2* 136,18 138,44 120,54*"), "ruby", shade: 4),
            Part(Pair(Box(172, 104, 34, 60, 10)), shade: 5), Part(Box(52, 42, 136, 176, 22), shade: 12, rim: 3, marks: steps),
            Detail(Part(Pair(Box(128, 88, 44, 34, 10)), "onyx", edge: 3, rim: 0, shade: 3)),
            Twice(150, x => Circle(x, 105, 11, Radial("#E8FFF8", "#2FE0D0", "#067A9A")) + Circle(x - 3, 101, 3, "#fff")),
            Detail(Part(Half("120,96* 132,120 142,142 120,150*"), rim: 2, shade: 5),
                Part(Box(74, 160, 92, 36, 12), "ruby", edge: 3, rim: 0, shade: 4)),
            Each([80, 102, 124, 146], x => Fill($"M{x} 163h14v13h-14Z", "#FFF6D0") + Fill($"M{x} 180h14v13h-14Z", "#FFF6D0")),
            Detail(Stone(120, 60, 10, "teal"), Twice(189, x => Stone(x, 134, 8))), Sparkle(70, 56, 14));
    }
}
