namespace Art.Subjects.Classic;

sealed class Ice : ISubject
{
    static readonly string[] s_shades = ["#FFFFFF", "#D8FBFF", "#9AE4FF", "#5FC0FA", "#2F8FE8", "#1A5CC8"];

    public static Drawing Draw()
    {
        Drawing faces = Each([(1, "46,122 78,90 90,122"), (2, "78,90 90,122 120,90"), (0, "90,122 120,90 150,122"), (3, "120,90 150,122 162,90"),
                (2, "162,90 150,122 194,122"), (3, "46,122 90,122 120,206"), (1, "90,122 150,122 120,206"), (5, "150,122 194,122 120,206"),
                (0, "90,122 112,122 120,206")],
            (shade, corners) => Fill(Polygon(corners), s_shades[shade], s_shades[shade], .8));
        return Figure(
            Crystal(62, 190, 96, 13, -38), Crystal(178, 190, 96, 13, 38), Crystal(78, 186, 138, 14, -17),
            Crystal(162, 186, 138, 14, 17), Crystal(104, 182, 156, 14, -5), Crystal(136, 182, 156, 14, 5),
            Part(Polygon("78,90 162,90 194,122 120,206 46,122"), "sapphire", shade: 0, rim: 2, marks: faces + Line("M46 122H194", "#fff", 2.2)),
            Crystal(54, 206, 50, 11, -22), Crystal(80, 208, 38, 10, 6), Crystal(186, 206, 50, 11, 22), Crystal(160, 208, 38, 10, -6),
            Sparkle(90, 102, 18), Sparkle(158, 134, 12));
    }

    static Drawing Crystal(double x, double y, double length, double width, double turn)
    {
        double tip = length * .28;
        Outline whole = Polygon((x - width, y), (x - width, y - length + tip), (x, y - length), (x + width, y - length + tip), (x + width, y))
            .Turned(turn, (x, y));
        Outline facet = Polygon((x - width * .25, y), (x - width * .25, y - length + tip * 1.15), (x, y - length),
            (x + width * .5, y - length + tip * 1.1), (x + width * .5, y)).Turned(turn, (x, y));
        return Part(whole, "sapphire", fill: Linear("#F4FFFF", "#8FE6FF", "#2F8FE0"), rim: 1.4, shade: 0,
            marks: Fill(facet, Linear("#fff", "#B8F0FF", "#6AC4F4")));
    }
}
