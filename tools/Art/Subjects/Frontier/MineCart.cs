/*
 * Draws a mine cart full of gold, with nuggets placed before the cart so that its front hides
 * their lower parts.
 */
namespace Art.Subjects.Frontier;

sealed class MineCart : ISubject
{
    public static Drawing Draw()
    {
        // Shared by two strokes, 13 wide in dark and 8 in light, so the iron bands get a 2.5-unit
        // edge on both sides.
        const string bands = "M76 112L84 190M164 112L156 190";
        Drawing planks = Line("M30 140H210M30 160H210", "#45200A", 3) + Line(bands, "#14183A", 13) + Line(bands, "#A9B4DC", 8);
        // The steel rim spans y 106 to 124 and follows the wooden body, covering that body's top
        // edge at 114.
        return Figure(
            Halo(120, 80, 92, "#FFD23A", .8),
            Each([(120, 46, 20, 20), (90, 66, 21, 0), (150, 64, 22, 40), (62, 92, 20, 60), (120, 82, 24, 10), (178, 92, 20, 30), (90, 100, 21, 50),
                (152, 100, 20, 15)], (x, y, r, turn) => Nugget(x, y, r, turn)),
            Part(Polygon("28,114 212,114 194,190 46,190"), "wood", shade: 10, marks: planks),
            Twice(76, x => Part(Disc(x, 200, 24), "steel", shade: 6) + Detail(Part(Disc(x, 200, 11), shade: 3))),
            Part(Box(20, 106, 200, 18, 7), "steel", shade: 4, rim: 2.2),
            Sparkle(124, 34, 18), Sparkle(64, 82, 12), Sparkle(180, 80, 13));
    }
}
