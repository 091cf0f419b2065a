namespace Art.Subjects.Prairie;

sealed class DreamCatcher : ISubject
{
    public static Drawing Draw()
    {
        Drawing web = Times(8, i =>
            Line(Thread(Around(120, 84, 58, 45 * i), Around(120, 84, 30, 45 * i + 22.5), Around(120, 84, 58, 45 * i + 45)), "#FFF3D0", 2.6)
            + Line(Thread(Around(120, 84, 30, 45 * i + 22.5), Around(120, 84, 14, 45 * i + 45), Around(120, 84, 30, 45 * i + 67.5)), "#FFF3D0", 2.2));
        return Figure(
            Circle(120, 84, 60, "#1A0A3A", opacity: .45), web, Feather(72, 146, 14, "teal"), Feather(168, 146, -14, "ruby"),
            Feather(120, 156, 0, "amber"),
            Part(Disc(120, 84, 72) - Disc(120, 84, 58), "leather", shade: 4, rim: 2.4,
                marks: Times(20, i => Line(Spoke(120, 84, 56, 74, 18 * i), "#FFD08A", 3, .6))),
            Detail(Stone(120, 84, 10, "teal"), Each([30, 150, 270], turn => Stone(Around(120, 84, 65, turn).X, Around(120, 84, 65, turn).Y, 6))),
            Sparkle(76, 40, 14));
    }

    static Drawing Feather(double x, double y, double turn, string material)
    {
        Outline vane = Shape($"{x},{y}* {x + 15},{y + 22} {x + 12},{y + 54} {x},{y + 76}* {x - 12},{y + 54} {x - 15},{y + 22}").Turned(turn, (x, y));
        return Part(vane, material, rim: 2, shade: 4, marks: Line(Thread((x, y), (x, y + 70)).Turned(turn, (x, y)), "#fff", 2.6, .8))
            + Part(Disc(x, y, 7), shade: 2);
    }
}
