namespace Art.Subjects.Prairie;

sealed class Buffalo : ISubject
{
    const string Ink = "#1A0804";

    public static Drawing Draw()
    {
        Drawing curls = Each(["92,60 108,52 120,62 132,52 148,60", "84,76 102,68 120,78 138,68 156,76"],
            points => Line(Thread(points), "#E09A58", 4, .6));
        return Figure(
            Part(Pair(Taper("160,92 204,94 220,68 208,38", [30, 30, 20, 0], 12)), "cream", fill: Linear("#FFFDF2", "#E8C890", "#7A4A20"), shade: 5),
            Part(Pair(Shape("158,112* 190,112 212,130 196,146 164,138*")), "leather", shade: 4),
            Part(Half("120,28 160,32 186,60 188,100 174,140 160,186 140,220 120,226"), "leather", fill: Linear("#8A4A20", "#5A2A10", "#2E1206"),
                shade: 12, rim: 2.6, marks: curls),
            Part(Half("120,92 142,94 160,116 154,160 144,190 120,196"), "leather", fill: Linear("#D88A4A", "#9A5424", "#5A2A0E"), shade: 8),
            FierceEyes(150, 120, 16, 11, -12, ink: Ink, slit: false),
            Detail(Part(Half("120,158 144,160 156,178 142,200 120,204"), "onyx", fill: Linear("#7A6A8A", "#3A2A4A"), edge: 2.6, rim: 2, shade: 4)),
            Twice(104, x => Oval(x, 180, 7, 5.5, Ink, x < 120 ? -20 : 20)),
            Part(Half("120,200* 134,206 130,226 120,238*"), "leather", fill: Linear("#5A2A10", "#2E1206"), rim: 1.4, shade: 3),
            ForeheadJewel(84, 9, "teal"));
    }
}
