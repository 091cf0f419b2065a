namespace Art.Subjects.Classic;

sealed class Diamond : ISubject
{
    const double Top = 46, Girdle = 100, Foot = 214;

    static readonly string[] s_shades = ["#FFFFFF", "#D8FFFA", "#9CF6F0", "#5CE4EA", "#22BFE0", "#0F8CCB", "#0C62AE"];

    public static Drawing Draw()
    {
        Point a = (62, Top), b = (178, Top), c = (222, Girdle), d = (18, Girdle), v = (120, Foot), m = (120, Top);
        Point e = (93, 72), f = (147, 72), g1 = (66, Girdle), g2 = (120, Girdle), g3 = (174, Girdle), p = (93, Girdle), q = (147, Girdle);
        (int Shade, Point, Point, Point)[] faces = [(1, a, m, e), (0, m, b, f), (2, m, e, g2), (3, m, f, g2), (3, a, d, g1), (2, a, e, g1),
            (4, e, g1, g2), (5, b, c, g3), (4, b, f, g3), (1, f, g3, g2), (4, d, g1, v), (2, g1, p, v), (0, p, g2, v), (4, g2, q, v),
            (5, q, g3, v), (6, g3, c, v), (3, (44, Girdle), g1, (96, 150)), (1, g1, p, (108, 146)), (5, g2, q, (130, 150)),
            (2, q, g3, (136, 156)), (4, g3, (200, Girdle), (150, 150))];
        Drawing marks = Each(faces, (shade, x, y, z) => Fill(Polygon(x, y, z), s_shades[shade], s_shades[shade], .8))
            + Line($"M18 {Girdle}H222", "#fff", 2.6)
            + Line($"M62 {Top}L66 {Girdle}L120 {Foot}L174 {Girdle}L178 {Top}M120 {Top}L93 72L62 {Top}M120 {Top}L147 72L178 {Top}"
                + $"M93 72L66 {Girdle}M93 72L120 {Girdle}L147 72L174 {Girdle}M120 {Girdle}V{Foot}", "#fff", 1.5, .6)
            + Fill($"M18 {Girdle}L120 {Foot}L222 {Girdle}V{Foot}H18Z", Linear((0, "#0A2E78", 0), (.35, "#0A2E78", 0), (1, "#0A2E78", .6)));
        return Figure(
            Part(Polygon(a, b, c, v, d), "teal", edge: 4, shade: 0, rim: 2.4, marks: marks),
            Sparkle(74, 62, 26), Sparkle(190, 104, 17), Sparkle(120, 186, 10));
    }
}
