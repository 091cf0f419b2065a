namespace Art.Subjects.Sea;

sealed class Wave : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Shape("16,208* 60,186 110,178 128,146 110,118 78,116 56,134* 44,92 76,44 138,30 196,66 222,136 222,208*"), "sapphire", shade: 12, rim: 3,
            fill: Linear("#7AF0FF", "#1E9CF0", "#1238C0"),
            marks: Line("M92 82Q150 66 164 128Q168 176 120 200M120 58Q190 70 194 150Q194 184 176 206", "#C8F8FF", 5, .7)),
        Each([(176, 50, 13), (152, 36, 16), (122, 32, 18), (92, 42, 19), (66, 62, 20), (50, 90, 19), (52, 118, 15), (70, 128, 10)], Foam),
        Each([(28, 204, 14), (54, 198, 17), (82, 204, 13), (24, 146, 7), (40, 166, 5)], Foam),
        Sparkle(196, 104, 13));

    static Drawing Foam(int x, int y, int r) => Part(Disc(x, y, r), "pearl", edge: 2, rim: 1.5, shade: r / 3.0);
}
