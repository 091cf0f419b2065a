namespace Art.Subjects.People;

sealed class SeaKing : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Half("120,160 176,168 214,190 222,226* 120,228"), shade: 7,
            marks: Line(Pair(Thread("172,176 184,200 182,228") + Thread("194,184 204,204 204,228")), "#8A3A00", 3, .6)),
        Each(["156,130 190,160 214,156 220,138", "156,96 190,122 214,114 218,94", "150,70 184,84 204,74 204,56"],
            wave => Part(Pair(Taper(wave, [40, 34, 20, 0], 14)), "teal", shade: 6, marks: Line(Pair(Thread(wave)), "#E8FFFC", 3, .7))),
        ManFace.Bearded("teal"),
        Part(Half("120,-4* 136,22* 127,22* 130,54 150,50 154,34* 146,34* 166,8* 176,38* 168,36* 170,82* 146,76 120,76"), shade: 5),
        Detail(Stone(120, 64, 9, "sapphire")), Twice(152, x => Pearl(x, 66, 6)), Sparkle(166, 16, 13));
}
