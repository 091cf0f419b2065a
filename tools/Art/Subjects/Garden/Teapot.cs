/*
 * Assembles a jade teapot, with the handle and spout placed first so that the belly hides where
 * they join it. The lid, knob, foot and rim band follow on top.
 */
namespace Art.Subjects.Garden;

sealed class Teapot : ISubject
{
    /// <summary>
    /// Each blossom is five petals 72 degrees apart, 7.5 from its centre. With a radius of 6.4
    /// neighbouring petals overlap, and the 3.6 centre is added last to sit over them.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("182,100 214,96 222,132 178,168", [17, 18, 18, 15], 16), "jade", shade: 5),
        Part(Shape("66,128* 40,122 24,96 10,78* 32,72 54,84 78,104*"), "jade", shade: 5),
        Part(Half("120,74 168,80 198,116 194,164 164,194 120,200"), "jade",
            fill: Radial((0, "#D8FFB0"), (.4, "#3AD87A"), (1, "#046A46")).In(.42, .3, .8), shade: 11, rim: 2.8,
            marks: Line("M84 160Q104 128 140 132T172 104", "#5A3A14", 4)
                + Each([(104, 138), (138, 126), (158, 110)], (x, y) => Times(5, i => Circle(Around(x, y, 7.5, 72 * i), 6.4, "#FFD0E8"))
                + Circle(x, y, 3.6, "#FFC93C"))),
        Part(Half("120,48 152,56 166,76* 120,86"), "jade", shade: 5), Part(Disc(120, 42, 13), shade: 4), Part(Box(78, 194, 84, 14, 6), shade: 3),
        Part(Shape("66,74* 120,86 174,74* 176,84* 120,96 64,84*"), shade: 2, rim: 1.6), Sparkle(80, 106, 15));
}
