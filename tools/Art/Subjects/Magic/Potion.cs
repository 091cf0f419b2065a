/*
 * Draws a glass flask of green potion with a cork and a star charm. The liquid and bubbles are
 * marks on the glass, with the gloss given separately.
 */
namespace Art.Subjects.Magic;

sealed class Potion : ISubject
{
    public static Drawing Draw()
    {
        // Each bubble's highlight scales with its radius: r = 12 moves it 3.6 left and 4.8 up.
        Drawing bubbles = Each([(96, 150, 9), (130, 168, 12), (152, 140, 7), (112, 184, 7), (84, 176, 5), (140, 124, 5)],
            (x, y, r) => Circle(x, y, r, "#E8FFB0", opacity: .55) + Oval(x - r * .3, y - r * .4, r * .35, r * .25, "#fff"));
        // The liquid's outline reaches x 36 to 204, wider than the flask's 44 to 196, so no gap is
        // left at the walls. The cord is one path drawn twice, 9 dark and then 5 metal, which
        // leaves a 2-wide edge.
        return Figure(
            Part(Half("120,60 142,60* 144,92 176,124 196,164 178,206 120,218"), "teal", fill: Linear((0, "#E8FFFF"), (.4, "#9AF0F0"), (1, "#3AA8C0")),
                shade: 8, rim: 3,
                marks: Fill(Shape("46,138* 84,130 120,142 156,130 194,138* 204,180 176,210 120,220 64,210 36,180"),
                    Linear("#D4FF5A", "#5AD01E", "#0E7A2A")) + bubbles,
                gloss: Fill(Shape("62,168* 66,140 96,108* 84,136 78,172"), Gloss(.85, .2)) + Oval(168, 186, 6, 10, "#fff", 24, opacity: .6)),
            Part(Box(88, 50, 64, 18, 8), "teal", rim: 2, shade: 3), Part(Shape("100,52* 104,24 136,24 140,52*"), "wood", shade: 5),
            Line("M84 88Q120 100 156 88", "#4A1204", 9), Line("M84 88Q120 100 156 88", Metal, 5),
            Detail(Part(Star(120, 102, 5, 15, 7), edge: 2.4, rim: 1.2, shade: 2)), Sparkle(78, 128, 15));
    }
}
