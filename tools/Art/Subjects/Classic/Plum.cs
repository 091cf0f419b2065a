namespace Art.Subjects.Classic;

sealed class Plum : ISubject
{
    public static Drawing Draw()
    {
        Paint skin = Radial((0, "#E0A0FF"), (.25, "#A94CF0"), (.62, "#6B1FC4"), (1, "#34086E")).In(.45, .38, .68, .38, .22);
        Drawing marks = Oval(118, 196, 62, 26, Radial((0, "#FF8AE8", .75), (1, "#D040E0", 0)))
            + Fill(Shape("120,62* 158,84 172,134 148,190 122,214* 132,170 136,120 130,82"),
                Across((0, "#2A0660", 0), (.4, "#2A0660", 0), (1, "#2A0660", .75)))
            + Line(Thread("121,64 159,86 173,134 149,190 124,213"), "#E0A8FF", 2.6, .7)
            + Fill(Shape("92,52* 120,76 146,50* 120,44"), "#2A0660", opacity: .7);
        Drawing shine = Fill(Shape("46,132 48,98 66,74 90,66 84,84 66,104 58,134"), Gloss()) + Oval(61, 152, 6, 8, "#fff", 14, opacity: .7);
        Drawing drop = Fill(Shape("98,150* 110,170 98,182 86,170"), "#3A0A78", opacity: .5)
            + Fill(Shape("97,147* 108,167 97,178 86,167"), Linear((0, "#fff", .9), (.5, "#D8A8FF", .55), (1, "#fff", .9)))
            + Oval(93, 165, 2.6, 4, "#fff");
        return Figure(
            Part(Taper("126,24 117,44 121,72", [13, 8, 8], 8), "wood", rim: 1.8, shade: 3),
            Part(Shape("120,62 144,50 180,58 203,98 200,156 168,204 122,220 76,206 42,160 36,104 58,62 94,52"), "amethyst",
                fill: skin, shade: 12, marks: marks, gloss: shine),
            Leaf((122, 52), (208, 34), 38, bend: .12),
            drop);
    }
}
