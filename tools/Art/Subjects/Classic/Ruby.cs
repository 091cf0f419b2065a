namespace Art.Subjects.Classic;

sealed class Ruby : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 120, 102), shade: 7, rim: 3),
        Circle(120, 120, 90, "#4A1204"),
        Times(12, i => Circle(Around(120, 120, 96, 30 * i), 5.4, "#7A2A00") + Circle(Around(120, 120, 96, 30 * i), 4, "#FFF6D0")),
        Gem(120, 120, 84, "ruby", 12),
        Sparkle(84, 78, 22), Sparkle(162, 150, 13));
}
