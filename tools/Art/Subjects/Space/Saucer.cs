/*
 * Draws a flying saucer with its pilot under a dome and a beam below. The beam is placed first and
 * the hull later, so the hull hides the top of the beam and the foot of the dome. Lamp draws one
 * light of the row along the rim.
 */
namespace Art.Subjects.Space;

sealed class Saucer : ISubject
{
    /// <summary>
    /// The lamps follow the curve of the rim: y is 136 in the middle, 133.4 one step out and 125.6
    /// at the ends. The even test also works left of the middle, since -1 % 2 is -1 in C# and not
    /// 0.
    /// </summary>
    public static Drawing Draw() => Figure(
        Fill("M84 150L40 236H200L156 150Z", Linear((0, "#B8FFF4", .8), (1, "#5AF0E0", 0))),
        Part(Half("120,36 160,44 178,76 178,106* 120,120"), "teal", fill: Radial((0, "#F4FFFD"), (.45, "#8CF6EA"), (1, "#1490B0")).In(.4, .3, .8),
            shade: 6, rim: 3, gloss: Fill(Shape("74,86* 80,62 104,48* 92,66 88,90"), Gloss(.95, .25))),
        Detail(Part(Disc(120, 84, 22, 20), "lime", edge: 2.4, rim: 1.6, shade: 4)), Twice(111, x => Oval(x, 82, 5, 7, "#02180F")),
        Part(Disc(120, 120, 112, 34), "steel", shade: 8, rim: 3), Detail(Part(Disc(120, 112, 78, 20), "amethyst", edge: 2.4, rim: 2, shade: 4)),
        Each([-2, -1, 0, 1, 2], i => Lamp(120 + 40 * i, 136 - 2.6 * i * i, i % 2 == 0)),
        Part(Half("120,144 160,142* 148,162 120,166"), shade: 4), Sparkle(190, 60, 15), Sparkle(40, 72, 11));

    static Drawing Lamp(double x, double y, bool warm) => Halo(x, y, 17, warm ? "#FFD23A" : "#FF5AB0") + Circle(x, y, 8, "#14183A")
        + Circle(x, y, 5.8, warm ? "#FFF0A0" : "#FFB0E0");
}
