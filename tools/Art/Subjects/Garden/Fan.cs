/*
 * Draws an open folding fan whose leaf, folds and ribs all spread from the pivot at (120, 196).
 */
namespace Art.Subjects.Garden;

sealed class Fan : ISubject
{
    public static Drawing Draw()
    {
        // Five petals surround a yellow centre; at size 1.2 they sit 8.4 out with radius 7.2.
        Drawing blossoms = Each([(86, 96, 1), (130, 76, 1.2), (164, 108, .9), (112, 118, .7)],
            (x, y, size) => Times(5, i => Circle(Around(x, y, 7 * size, 72 * i), 6 * size, "#FFC8E4")) + Circle(x, y, 3.4 * size, "#FFE27A"));
        // Thirteen rim points run from -72 to 72 degrees, alternating between radius 168 and 160
        // to form the zigzag edge.
        Outline leaf = Shape([new(120, 176, true), .. Enumerable.Range(0,
            13).Select(i => Around(120, 196, i % 2 == 0 ? 168 : 160, -72 + 12 * i) with { Corner = true })]);
        // The folds reuse the rim's 12-degree step, and the ribs' 24-degree step meets the outer
        // points at 168. A change to one angle step has to be carried to the others.
        return Figure(
            Part(leaf, "ruby", fill: Radial((0, "#7A0A2A"), (.4, "#E02A4A"), (1, "#FF8A6A")).Round(120, 196, 168), shade: 7, rim: 2.8,
                marks: Times(11, i => Line(Spoke(120, 196, 20, 166, -60 + 12 * i), i % 2 == 0 ? "#8A0A2E" : "#FFB0A0", 2.4, .6))
                    + Line("M62 150Q90 118 130 110T178 70", "#5A1A14", 4) + blossoms),
            Each([-72, -48, -24, 0, 24, 48, 72], turn =>
                Part(Polygon("116,214 124,214 123,118 117,118").Turned(turn, (120, 196)), rim: 1.4, shade: 2)),
            Part(Disc(120, 196, 15), shade: 4), Detail(Stone(120, 196, 6, "emerald")),
            Part(Polygon("112,212 128,212 134,238 106,238"), "ruby", rim: 1.4, shade: 2), Sparkle(60, 88, 13));
    }
}
