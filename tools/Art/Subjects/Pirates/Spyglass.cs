namespace Art.Subjects.Pirates;

sealed class Spyglass : ISubject
{
    /// <summary>Lies along the axis, its wide end above, and is then turned.</summary>
    public static Drawing Draw()
    {
        Outline Turned(Outline outline) => outline.Turned(42, (120, 120));
        Drawing grip = Line(Turned(Trace("M76 76L164 100M76 100L164 124M76 52L164 76")), "#FFC07A", 4, .45);
        return Figure(
            Part(Turned(Polygon("104,178 136,178 133,254 107,254")), fill: Brass("gold"), shade: 3),
            Part(Turned(Box(98, 246, 44, 18, 7)), fill: Brass("gold"), shade: 3),
            Part(Turned(Polygon("96,112 144,112 139,186 101,186")), fill: Brass("sapphire"), shade: 3),
            Part(Turned(Box(94, 176, 52, 16, 6)), fill: Brass("gold"), shade: 3),
            Part(Turned(Polygon("80,18 160,18 150,116 90,116")), "leather", fill: Brass("ruby"), shade: 3, marks: grip),
            Part(Turned(Box(84, 104, 72, 18, 7)), fill: Brass("gold"), shade: 3),
            Part(Turned(Half("120,-14 168,-14 172,6 164,26 120,30")), fill: Brass("gold"), shade: 3),
            Part(Turned(Disc(120, -12, 48, 19)), shade: 3),
            Detail(Part(Turned(Disc(120, -13, 38, 13)), "teal", fill: Linear("#F0FFFF", "#6AE0F8", "#1A6AD0"), edge: 3, rim: 0, shade: 0)),
            Sparkle(206, 40, 20), Sparkle(96, 150, 11));

        static Paint Brass(string material) =>
            Material.Of(material) is var m ? Linear((0, m.Deep), (.25, m.Light), (.4, m.Glint), (.55, m.Middle), (.85, m.Deep), (1, m.Dark)) : m.Ink;
    }
}
