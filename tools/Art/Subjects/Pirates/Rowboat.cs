namespace Art.Subjects.Pirates;

sealed class Rowboat : ISubject
{
    public static Drawing Draw()
    {
        Drawing planks = Each(["24,156 120,176 216,156", "34,176 120,194 206,176"], points => Line(Thread(points), "#4A1A05", 2.8, .7));
        return Figure(
            Line("M196 36V132", "#220E04", 15), Line("M196 36V132", "#B06A2C", 8), Line("M200 40Q186 20 172 40", "#220E04", 10),
                Line("M200 40Q186 20 172 40", "#C87A3A", 5),
            Halo(172, 68, 44, "#FFE27A", .9),
            Part(Box(157, 48, 30, 40, 8), "amber", fill: Radial((0, "#FFFFF0"), (.5, "#FFE05A"), (1, "#FF9A1F")), rim: 0, shade: 0),
            Part(Box(153, 42, 38, 10, 4) + Box(153, 84, 38, 10, 4), shade: 2), Line("M172 50V86", "#8A3A00", 3),
            Part(Shape("44,140* 34,104 52,82 60,66* 84,66* 92,82 112,104 104,142*"), "cream", fill: Linear("#FFF0C8", "#E8B878", "#A86A34"), shade: 8,
                marks: Line("M52 104Q74 112 100 104", "#8A4E20", 2.4, .5)),
            Line("M56 74H90", "#4A1204", 11), Line("M56 74H90", "#FF4A5A", 6), Detail(Coin(74, 120, 17)),
            Part(Box(108, 96, 40, 50, 8), "wood", shade: 6, marks: Line("M121 96V146M135 96V146", "#4A1A05", 2.4, .7)),
            Part(Box(106, 104, 44, 8, 3) + Box(106, 130, 44, 8, 3), shade: 2, rim: 1.4),
            Part(Shape("10,126* 60,142 120,148 180,142 230,126* 214,178 178,204 62,204 26,178"), "wood",
                fill: Linear("#D98040", "#A84F1C", "#6A2608"), shade: 10, marks: planks),
            Part(Shape("6,116* 60,134 120,140 180,134 234,116* 234,130* 180,150 120,156 60,150 6,130*"), "teal", rim: 1.8, shade: 3),
            Part(Taper("150,134 92,176 44,214", [10, 9, 9], 8, blunt: true), "wood", shade: 2), Part(Disc(38, 218, 25, 11, -38), "wood", rim: 2.4, shade: 3),
            Part(Shape("6,200 38,190 70,200 102,190 134,200 166,190 198,200 234,190* 226,220 120,226 14,222*"), "sapphire", rim: 2.4, shade: 4),
            Sparkle(190, 44, 12), Sparkle(66, 112, 10));
    }
}
