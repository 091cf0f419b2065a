namespace Art.Subjects.City;

sealed class Chip : ISubject
{
    public static Drawing Draw()
    {
        return Figure(One(120, 168, "sapphire"), One(120, 144, "emerald"), One(120, 120, "ruby"), Sparkle(64, 84, 15), Sparkle(182, 130, 11));

        static Drawing One(double x, double y, string material)
        {
            var m = Material.Of(material);
            Drawing side = Part(Outline.Sum(Disc(x, y, 100, 52)), material, edge: 4, shade: 0, rim: 0);
            Drawing body = Part(Shape($"{x - 100},{y}* {x - 92},{y + 34} {x},{y + 74} {x + 92},{y + 34} {x + 100},{y}* {x},{y - 52}"), material, shade: 8,
                marks: Each([-66, -22, 22, 66], dx => Rect(x + dx - 11, y, 22, 90, 0, "#fff", opacity: .92)));
            return body + side + Detail(Times(8,
                i => Fill(Polygon(Rim(i * 45 - 9, 1), Rim(i * 45 + 9, 1), Rim(i * 45 + 9, .8), Rim(i * 45 - 9, .8)), "#fff")))
                + Detail(Part(Disc(x, y, 74, 37), "cream", edge: 3, rim: 0, shade: 3),
                    Part(Disc(x, y, 62, 30), material, edge: 2, rim: 1.8, shade: 4))
                    + Fill(Star(0, 0, 5, 26, 12), "#FFE27A", m.Ink, 2).Group(("transform", $"translate({x} {y})scale(1 .5)"));

            Point Rim(double turn, double far) => (x + 98 * far * Math.Sin(double.DegreesToRadians(turn)),
                y - 50 * far * Math.Cos(double.DegreesToRadians(turn)));
        }
    }
}
