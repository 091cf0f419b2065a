namespace Art.Subjects.People;

sealed class Pharaoh : ISubject
{
    public static Drawing Draw()
    {
        Drawing stripes = Times(12, i => Line($"M24 {88 + 15 * i}Q120 {12 + 15 * i} 216 {88 + 15 * i}", "#1F52DD", 7));
        Drawing beard = Each([170, 179, 188], y => Line($"M106 {y}H134", "#1F52DD", 3.6));
        Drawing eye = Fill("M4 4C10 -6 24 -6 30 2L38 4L30 6C24 12 10 12 4 4Z", "#1A0A2E", "#1A0A2E", 3)
            + Fill("M7 4C12 -3 22 -3 27 3C22 9 12 9 7 4Z", "#fff")
            + Circle(17, 3, 5.2, "#0C6A8C") + Circle(17, 3, 2.6, "#04121F") + Circle(15.4, 1.2, 1.6, "#fff")
            + Line("M4 -9C12 -18 26 -17 36 -8", "#17309A", 4.6);
        Drawing mouth = Fill(Centred("M-14 30C-7 25 -3 27 0 28C3 27 7 25 14 30C7 38 -7 38 -14 30Z"), Linear("#E8703A", "#A8330F"), "#7A2A00", 1.6)
            + Line(Centred("M-12 30C-4 32 4 32 12 30"), "#5A1500", 1.8);
        return Figure(
            Part(Centred("M0 -80C38 -80 58 -60 62 -24L82 40C84 54 78 66 70 72L36 72L30 20L-30 20L-36 72L-70 72C-78 66 -84 54 -82 40L-62 -24C-58 -60 -38 -80 0 -80Z"),
                marks: stripes),
            Part(Centred("M-9 40L9 40L12 74L0 80L-12 74Z"), shade: 3, marks: beard),
            Part(Centred("M-36 -28C-40 8 -30 34 -12 46C-5 50 5 50 12 46C30 34 40 8 36 -28C30 -42 -30 -42 -36 -28Z"), rim: 2, shade: 6,
                fill: Radial((0, "#FFF3B0"), (.45, "#FFD052"), (.85, "#E79A14"), (1, "#B86B00")).In(cx: .42, cy: .35, r: .75)),
            Detail(Part(Centred("M-40 -26C-36 -44 36 -44 40 -26L38 -17C30 -32 -30 -32 -38 -17Z"), shade: 2.5, rim: 1.6)),
            eye.At(120, 114), eye.At(120, 114, flip: true),
            Fill(Centred("M-4 2L-6 16C-4 20 4 20 6 16L4 2"), Linear((0, "#FFE88A", 0), (1, "#FFF3B0", .9))),
            Line(Centred("M-7 17C-3 21 3 21 7 17"), "#9A4F00", 2.4),
            mouth,
            Part(Centred("M0 -92C12 -90 15 -76 11 -66C8 -56 6 -50 6 -38L-6 -38C-6 -50 -8 -56 -11 -66C-15 -76 -12 -90 0 -92Z"), shade: 3),
            Detail(Stone(120, 55, 5)), Twice(116, x => Circle(x, 38, 1.8, "#2A0F00")));
    }
}
