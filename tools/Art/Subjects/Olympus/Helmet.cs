/*
 * Paints a crested helmet from the front, with the plume first so that the shell covers its root,
 * then eye holes, glowing eyes and jewels.
 */
namespace Art.Subjects.Olympus;

sealed class Helmet : ISubject
{
    /// <summary>
    /// With i from 0 to 10, the plume's lines fan round (112, 116) from -36 to 114 in steps of 15.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("166,214 206,150 190,66 120,20 66,44", [10, 36, 46, 42, 10], 20), "ruby", shade: 8,
            marks: Times(11, i => Line(Spoke(112, 116, 66, 116, -36 + 15 * i), "#6A0430", 3, .6))),
        Part(Half("120,42 160,52 186,88 188,138 178,212* 142,214* 140,160 150,128 134,122* 128,168 120,170*"), shade: 11, rim: 3,
            gloss: Fill(Shape("62,118* 66,84 96,60* 80,86 74,130"), Gloss(.8, .1))),
        Detail(Part(Pair(Shape("132,118* 160,112 174,128 160,144 138,140")), "onyx", edge: 3, rim: 0, shade: 2)),
        Twice(152, x => Oval(x, 129, 8, 6, "#8CFFF2")),
        Detail(Part(Half("120,52* 132,72 130,100 120,112*"), rim: 2, shade: 3), Stone(120, 80, 8), Twice(172, x => Stone(x, 176, 6, "teal"))),
        Sparkle(74, 70, 15));
}
