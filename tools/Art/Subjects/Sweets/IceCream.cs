/*
 * Draws an ice cream from the cone up, with two scoops side by side and a third over them.
 */
namespace Art.Subjects.Sweets;

sealed class IceCream : ISubject
{
    /// <summary>
    /// The melted cream comes after the scoops because it hides where they meet the cone. The
    /// waffle lines are three slants and their mirror images.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Polygon("66,122 174,122 120,236"), "wood", fill: Linear("#FFD890", "#E8A048", "#A85A18"), shade: 6,
            marks: Line("M74 122L140 200M100 122L152 178M126 122L162 158M166 122L100 200M140 122L88 178M114 122L78 158", "#9A5010", 2.8, .6)),
        Scoop(84, 96, "rose"), Scoop(156, 96, "teal"), Scoop(120, 56, "cream"),
        Part(Shape("58,118 84,112 120,120 156,112 182,118 174,134 150,128 134,144 120,130 100,140 88,128 68,136"), "cream", rim: 2, shade: 4),
        Part(Disc(120, 18, 13), "ruby", fill: Ball("ruby"), shade: 3, gloss: Oval(115, 12, 4, 2.8, "#fff")),
        Part(Box(150, 18, 13, 56, 4).Turned(28, (156, 46)), "leather", shade: 3), Sparkle(76, 78, 12));

    /// <summary>
    /// The shine is set from the scoop's centre, so it moves along with it: for (84, 96) it starts
    /// at (56, 96). The material names both the part and its shading.
    /// </summary>
    static Drawing Scoop(double x, double y, string material) =>
        Part(Disc(x, y, 42, 40), material, fill: Ball(material), shade: 8,
            gloss: Fill(Shape($"{x - 28},{y} {x - 24},{y - 20} {x - 4},{y - 29} {x - 14},{y - 16}"), Gloss(.7, .2)));
}
