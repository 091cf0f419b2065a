namespace Art.Subjects.Egypt;

sealed class MagicLamp : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Taper("18,104 26,70 70,56 96,36 78,16 58,26", [6, 22, 28, 18, 0], 20), "teal", shade: 5),
        Part(Disc(204, 138, 31, 35) - Disc(204, 138, 18, 22), shade: 3),
        Part(Shape("116,182* 148,182* 152,202 178,218* 132,224 86,218* 112,202"), shade: 4),
        Part(Shape("8,106* 32,106* 56,130 88,124 132,118 182,126 194,150 172,182 130,194 80,178 42,150"), shade: 10,
            marks: Line(Thread("66,146 130,160 196,144"), "#C80F3C", 14), gloss: Oval(108, 134, 22, 5, "#fff", -4, opacity: .7)),
        Part(Shape("94,122* 106,100 132,88 158,100 170,122* 132,128"), shade: 5), Part(Disc(132, 80, 11), "ruby", fill: Ball("ruby"), shade: 2),
        Detail(Stone(131, 160, 12, "teal"), Stone(96, 155, 6, "sapphire"), Stone(166, 154, 6, "sapphire")), Sparkle(170, 70, 16), Sparkle(124, 34, 12));
}
