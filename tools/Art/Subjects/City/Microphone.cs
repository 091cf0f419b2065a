namespace Art.Subjects.City;

sealed class Microphone : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Half("120,168 134,170 130,206 126,228* 120,230"), "steel", shade: 4), Part(Half("120,214 156,216 164,230* 120,234"), shade: 3),
        Part(Half("120,16 162,26 182,62 178,116 158,160 120,172"), "steel", fill: Linear("#FFFFFF", "#B8C0E8", "#5A648E"), shade: 11, rim: 3,
            marks: Times(6, i => Line($"M56 {40 + 20 * i}H184", "#3C4474", 4.4)) + Line("M90 20V164M120 16V170M150 20V164", "#3C4474", 3.4, .8),
            gloss: Fill(Shape("72,90* 72,52 96,30* 86,60 86,96"), Gloss(.8, .1))),
        Detail(Part(Box(60, 78, 120, 20, 8), shade: 4), Stone(120, 88, 7)), Sparkle(166, 40, 17));
}
