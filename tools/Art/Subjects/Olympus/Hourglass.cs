/*
 * Paints an hourglass in its frame. The sand is built first and handed to the glass as its marks;
 * posts and plates follow.
 */
namespace Art.Subjects.Olympus;

sealed class Hourglass : ISubject
{
    public static Drawing Draw()
    {
        // Two heaps and the falling stream form one drawing. The lower heap ends at y = 194 and
        // the glass at 196, both behind the plate that starts at 192.
        Drawing sand = Fill(Polygon("82,90 158,90 124,118 116,118"), "#FFC93C") + Fill(Shape("80,194* 98,166 120,154 142,166 160,194*"), "#FFC93C")
            + Line("M120 114V160", "#FFE27A", 4);
        return Figure(
            Part(Half("120,48 168,48* 166,86 132,120* 166,154 168,194* 120,196"), "teal",
                fill: Linear((0, "#E8FFFF"), (.5, "#8AE0F0"), (1, "#3A9AC0")), shade: 7, rim: 3, marks: sand,
                gloss: Fill(Shape("80,58* 80,84 96,104* 90,78 90,58*"), Gloss(.9, .3))),
            Part(Pair(Taper("184,44 176,120 184,198", [14, 10, 14], 12)), shade: 3), Part(Box(42, 24, 156, 26, 9), shade: 5),
            Part(Box(42, 192, 156, 26, 9), shade: 5),
            Detail(Stone(120, 37, 8), Stone(120, 205, 8), Twice(62, x => Stone(x, 37, 5, "teal") + Stone(x, 205, 5, "teal"))), Sparkle(160, 66, 15));
    }
}
