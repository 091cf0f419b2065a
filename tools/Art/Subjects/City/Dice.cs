namespace Art.Subjects.City;

sealed class Dice : ISubject
{
    public static Drawing Draw()
    {
        return Figure(One(82, 92, -14, "ruby", [(-24, -24), (24, 24), (-24, 24), (24, -24), (0, 0)]),
            One(158, 152, 12, "sapphire", [(-24, -24), (24, 24), (-24, 24), (24, -24), (-24, 0), (24, 0)]), Sparkle(56, 52, 16),
            Sparkle(196, 116, 13));

        static Drawing One(double x, double y, double turn, string material, (int X, int Y)[] dots)
        {
            Drawing die = Part(Box(x - 52, y - 52, 104, 104, 22).Turned(turn, (x, y)), material, shade: 10, rim: 3,
                gloss: Fill(Shape($"{x - 40},{y - 8} {x - 36},{y - 36} {x - 4},{y - 42} {x - 26},{y - 28}").Turned(turn, (x, y)), Gloss(.7, .1)));
            return die + Detail(Each(dots, (dx, dy) => Circle(x + dx, y + dy, 11, Material.Of(material).Dark)
                + Circle(x + dx, y + dy + 1, 9, "#fff")).Turned(turn, (x, y)));
        }
    }
}
