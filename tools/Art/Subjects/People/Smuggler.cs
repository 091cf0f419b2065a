namespace Art.Subjects.People;

sealed class Smuggler : ISubject
{
    public static Drawing Draw() => new Lady(["#FFC08A", "#E0602A", "#A02A1A", "#4A0A1E"], "emerald", ["#D8FFB0", "#3AC85A", "#0A5A3A"], "#7A1E14").Draw(
        Part(Taper("160,52 194,10 226,6 236,34", [22, 34, 26, 0], 12), "teal", shade: 5, marks: Line(Thread("168,46 198,20 226,18"), "#E8FFFC", 3))
        + Part(Half("120,14 156,24 172,58 176,82* 120,90"), "ruby", shade: 8)
        + Part(Half("120,46 154,52 190,40 226,46* 216,78 182,94 152,86* 120,98"), "ruby", shade: 8, rim: 2.4,
            marks: Line(Thread("14,52 50,46 86,58 120,52 154,58 190,46 226,52"), "#FFC93C", 8)
                + Line(Thread("14,49 50,43 86,55 120,49 154,55 190,43 226,49"), "#FFF3B0", 2.2))
        + Detail(Coin(120, 72, 15)) + Twice(172, x => Line(Disc(x, 166, 12), "#4A1204", 8) + Line(Disc(x, 166, 12), "#FFC93C", 4.6))
        + Detail(Stone(120, 206, 9, "ruby")) + Sparkle(60, 62, 13));
}
