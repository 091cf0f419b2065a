/*
 * Builds a ladybird from six legs, a black head and a red round shell. Parts are listed back to
 * front, so the legs and head go in first and the shell covers their inner ends.
 */
namespace Art.Subjects.Garden;

sealed class Ladybird : ISubject
{
    const string Ink = "#0A0614";

    /// <summary>
    /// Each spot row holds only the left x, and Twice supplies its mirror about x = 120, so 78 also
    /// gives 162. The centre line from y 66 to 218 matches the shell exactly: centre 142, radius
    /// 76. Move them together.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Taper("164,100 204,84 220,62", [13, 10, 5], 8)), "onyx", shade: 2),
        Part(Pair(Taper("174,138 212,140 230,156", [13, 10, 5], 8)), "onyx", shade: 2),
        Part(Pair(Taper("164,176 196,192 206,218", [13, 10, 5], 8)), "onyx", shade: 2),
        Part(Disc(120, 66, 46, 38), "onyx", shade: 6), Feelers("138,38 146,18 164,12", "#FF6A6A"),
        Part(Disc(120, 142, 76, 76), "ruby", fill: Radial((0, "#FFB0A0"), (.3, "#FF4A4A"), (.75, "#D0142E"), (1, "#7A0420")).In(.4, .3, .8),
            shade: 11, rim: 2.8,
            marks: Each([(78, 116, 14), (84, 164, 16), (106, 194, 10), (102, 92, 9)], (left, y, r) => Twice(left, x => Circle(x, y, r, Ink)))
                + Line("M120 66V218", Ink, 5), gloss: Fill(Shape("62,126* 72,98 98,82* 84,104 76,128"), Gloss(.8, .15))),
        RoundEyes(136, 56, 13, "#8AD8FF", "#1E6AD0", Ink, 2), Line("M110 78Q120 86 130 78", "#fff", 3));
}
