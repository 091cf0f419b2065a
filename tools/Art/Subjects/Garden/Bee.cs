/*
 * Draws a bee from above and in front: wings and sting first, then the striped body, and last the
 * head with feelers and face.
 */
namespace Art.Subjects.Garden;

sealed class Bee : ISubject
{
    const string Ink = "#1E0A04";

    /// <summary>
    /// Overlaps hide the joins. The sting starts at y 210, inside the body that ends at 214, and
    /// the head disc, from y 36 to 104, covers the body's top at 70. The stripes are marks of the
    /// body, so they stay beneath its gloss.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Shape("136,92* 156,44 196,26 222,48 206,88 160,108*")), "teal", fill: Linear((0, "#FFFFFF", .95), (1, "#8AE0FF", .8)), shade: 4,
            rim: 2.4, marks: Line(Pair(Thread("146,94 176,66 206,50")), "#3A9AD0", 2.4, .6)),
        Part(Polygon("112,210 128,210 120,234"), "onyx", rim: 1, shade: 0),
        Part(Half("120,70 162,84 178,126 166,176 138,208 120,214"), "lemon", fill: Linear("#FFF68A", "#FFC81E", "#F08A0A"), shade: 10, rim: 2.6,
            marks: Fill(Shape("50,114* 120,130 190,114* 190,136* 120,152 50,136*"), Ink)
                + Fill(Shape("56,158* 120,174 184,158* 176,180* 120,194 64,180*"), Ink),
                gloss: Fill(Shape("72,112* 80,94 98,82* 90,98 84,112"), Gloss(.8, .2))),
        Part(Disc(120, 70, 38, 34), "lemon", fill: Linear("#FFF68A", "#FFC81E", "#F08A0A"), shade: 6), Feelers("134,42 140,22 158,14"),
        RoundEyes(134, 66, 12.5, "#8A5A2A", "#3A1A08", Ink, 2), Twice(96, x => Oval(x, 84, 6.5, 4.4, "#FF8A6A", opacity: .7)),
        Line("M110 86Q120 95 130 86", Ink, 3.4));
}
