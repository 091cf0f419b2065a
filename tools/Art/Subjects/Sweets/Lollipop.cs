/*
 * Draws a swirled lollipop on a stick, with a bow tied below it.
 */
namespace Art.Subjects.Sweets;

sealed class Lollipop : ISubject
{
    public static Drawing Draw()
    {
        // One blade is drawn from the origin and placed six times round the disc's centre. Its
        // outer arc has the disc's own radius of 84 and spans about 35 of each 60 degrees, so red
        // shows between the blades. Resize the two together.
        Drawing swirl = Times(6, i => Fill("M0 0C26 -42 8 -76 -22 -81A84 84 0 0 1 29 -79C50 -50 34 -16 0 0Z", "#fff").At(120, 92, turn: 60 * i));
        return Figure(
            Part(Box(112, 150, 16, 88, 6), "pearl", shade: 3),
            Part(Disc(120, 92, 84), "ruby", fill: Linear("#FF7AA8", "#F02A6A", "#B80A4A"), shade: 9, rim: 3, marks: swirl,
                gloss: Fill(Shape("50,86* 62,46 100,22* 78,50 70,88"), Gloss(.7, .1))),
            Part(Shape("118,178* 96,160 74,164 78,184 96,192*"), "teal", shade: 3),
            Part(Shape("122,178* 144,160 166,164 162,184 144,192*"), "teal", shade: 3), Part(Disc(120, 180, 10), "teal", shade: 3),
            Sparkle(164, 50, 15));
    }
}
