namespace Art.Subjects.Pirates;

sealed class Galleon : ISubject
{
    public static Drawing Draw()
    {
        Drawing planks = Each(["44,168 120,180 206,160", "54,186 120,196 196,180"], points => Line(Thread(points), "#4A1A05", 2.6, .7));
        return Figure(
            Line("M120 24V160M66 60V160M174 56V156", "#220E04", 12), Line("M120 24V160M66 60V160M174 56V156", "#B06A2C", 6),
            Part(Shape("120,16* 140,10 160,20* 146,26 120,32*"), "ruby", rim: 1.4, shade: 2),
            Sail("36,70* 66,62 96,70* 104,100 94,136* 66,128 36,138* 46,104"),
            Sail("146,66* 174,58 204,64* 212,96 202,130* 174,122 146,132* 156,100"),
            Sail("80,46* 120,36 160,44* 172,84 160,134* 120,124 80,136* 94,88"),
            Detail(Part(Star(120, 86, 5, 22, 10.5), "ruby", edge: 2, rim: 1, shade: 2)),
            Part(Shape("26,142* 60,158 120,164 180,156 222,128* 208,184 176,210 76,212 46,190"), "wood",
                fill: Linear("#D98040", "#A84F1C", "#6A2608"), shade: 10, marks: planks),
            Part(Shape("22,138* 60,154 120,160 180,152 224,122* 226,134* 180,166 120,174 60,168 26,150*"), rim: 1.8, shade: 3),
            Detail(Each([70, 104, 138, 172], x => Circle(x, 184, 7.5, "#4A1204") + Circle(x, 184, 5, "#FFD25A"))),
            Part(Shape("14,206 44,196 74,206 104,196 134,206 164,196 194,206 228,198* 222,226 120,230 20,226*"), "teal", rim: 2.4, shade: 4));
    }

    static Drawing Sail(string points) => Part(Shape(points), "cream", rim: 2, shade: 7);
}
