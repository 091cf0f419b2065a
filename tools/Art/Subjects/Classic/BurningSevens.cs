namespace Art.Subjects.Classic;

sealed class BurningSevens : ISubject
{
    public static Drawing Draw()
    {
        var blaze = Outline.Sum(Pair(Tongue(222, 108, 20, 14)), Pair(Tongue(192, 150, 20, 8)), Pair(Tongue(160, 184, 20, 12)),
            Tongue(120, 200, 24, 0));
        Drawing fires = Each([(216, 74, 14, 10), (190, 110, 15, 4), (164, 136, 14, 8)],
                (x, height, width, lean) => Fill(Pair(Tongue(x, height, width, lean)), Linear("#FFB03A", "#FF6A14", "#E0300F")))
            + Each([(206, 48, 11, 4), (180, 72, 11, 0)],
                (x, height, width, lean) => Fill(Pair(Tongue(x, height, width, lean)), Linear("#FFF6B0", "#FFD23A", "#FF8A14")));
        Outline one = Spell("7", 92, 106)[0];
        return Figure(
            Part(blaze, "fire", fill: Linear("#FF8A3A", "#F0300F", "#A00808"), shade: 0, rim: 1.4, marks: fires),
            Jewel([one.Moved(-62, 24).Turned(-12, (58, 144))], "ruby", 7),
            Jewel([one.Moved(62, 24).Turned(12, (182, 144))], "ruby", 7),
            Jewel(Spell("7", 122, 142, 120, 128), "ruby", 10),
            Sparkle(72, 70, 14));
    }

    static Outline Tongue(double x, double height, double width, double lean) =>
        Shape($"{x - width},206* {x - width * 1.2},{206 - height * .4} {x + lean},{206 - height}* {x + width * 1.2},{206 - height * .4} {x + width},206*");
}
