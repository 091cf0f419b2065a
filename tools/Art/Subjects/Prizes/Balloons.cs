/*
 * Draws three balloons whose strings meet at a magenta bow near (120, 216).
 */
namespace Art.Subjects.Prizes;

sealed class Balloons : ISubject
{
    /// <summary>
    /// Outline, gloss and knot are offsets from each tuple's (x, y), but the strings are fixed
    /// paths, so moving a balloon means editing its string as well.
    /// </summary>
    public static Drawing Draw() => Figure(
        Line("M72 116Q92 170 118 224M168 116Q150 170 122 224M120 92Q118 160 120 224", "#E8D8FF", 3),
        Each([(66, 78, "sapphire"), (174, 78, "emerald"), (120, 62, "ruby")], (x, y, colour) =>
            Part(Shape($"{x},{y + 62}* {x - 34},{y + 28} {x - 44},{y - 8} {x - 26},{y - 42} {x},{y - 50} {x + 26},{y - 42} {x + 44},{y - 8} {x + 34},{y + 28}"),
                colour, shade: 9, rim: 2.8,
                gloss: Oval(x - 18, y - 22, 9, 16, Gloss(.95, .2), 24))
            + Part(Polygon($"{x - 8},{y + 70} {x},{y + 58} {x + 8},{y + 70}"), colour, rim: 1, shade: 0)),
        Part(Shape("120,214* 96,200 92,220* 120,216 148,220* 144,200"), "magenta", rim: 1.6, shade: 2));
}
