/*
 * Draws a dragon's head from the front. Draw first makes the markings for mouth, scales and nose,
 * then stacks the parts in Figure from the flames at the back to the whiskers in front. Most
 * shapes are given for the right side or as a right half and mirrored about x = 120.
 */
namespace Art.Subjects.Temple;

sealed class Dragon : ISubject
{
    const string Ink = "#02180F";

    public static Drawing Draw()
    {
        // The tongue is added after the dark mouth so that it lies on top, and both are passed on
        // as marks of the lower jaw.
        Drawing mouth = Fill(Half("120,150 158,160* 152,190 136,202 120,204"), Linear("#2A0210", "#B0123A"))
            + Fill(Half("120,178 138,184 138,198 120,206"), Linear("#FF9AA0", "#F0506A"));
        // Six rows of eight arcs, each 17 wide. Odd rows start 8.5 further left, half a scale, so
        // they interlock: row 0 begins at x = 60, row 1 at 51.5 and 12 lower.
        Drawing scales = Times(6, row => Line(Trails(8, i => $"M{60 + 17 * i - 8.5 * (row % 2)} {52 + 12 * row}q8.5 12.6 17 0"), "#045A3E", 2.2, .5));
        Drawing nose = Fill(Pair(Shape("146,151* 158,138 173,145 166,157 152,158")), Ink)
            + Line(Pair(Thread("142,146 156,133 176,141")), "#D8FFB0", 3.4) + Line(Pair(Thread("120,170 143,163 171,168 184,156")), "#FFE98A", 3.2)
            + Line(Pair(Thread("120,132 130,128 138,134")), "#067E50", 3) + Line(Pair(Thread("120,144 130,140 137,146")), "#067E50", 3);
        // Only the right brow; Pair adds the left one when it is placed.
        Outline brow = Shape("126,112* 136,90 160,79 178,69 205,58* 197,76 208,88* 184,89 160,92 143,101");
        // The order carries the depth. Horns and ears follow the flames and go under the head,
        // which hides their roots. The lower jaw and its teeth come before the head, the fangs
        // after it, and the snout then covers the roots of the fangs. The brows follow the eyes so
        // that they can overhang them. Horn widths that end in 0 run out to a point, while the
        // whiskers keep a width of 4 at the tip.
        return Figure(
            Flames([(154, 118, 40, -24), (102, 126, 44, -28), (52, 112, 36, -22), (0, 116, 34, 0)]),
            Flames([(128, 124, 42, -26), (180, 122, 40, 0), (76, 122, 40, -26), (20, 104, 30, 12)]),
            Part(Pair(Taper("172,34 178,16 170,2", [13, 11, 0], 6)), rim: 1.8, shade: 3),
            Part(Pair(Taper("148,70 164,38 194,22 210,0", [22, 19, 14, 0])), rim: 2.2, shade: 4),
            Part(Pair(Shape("168,92* 194,68 228,58* 218,88 184,110*")), "jade", rim: 2, shade: 4,
                marks: Fill(Pair(Shape("180,92* 200,76 219,67* 208,86 186,100*")), Linear("#FFB08A", "#F0445A"))),
            Part(Half("120,160 166,158* 164,190 144,212 120,218"), "jade", rim: 2, shade: 6, marks: mouth),
            Fill(Pair(Shape("128,207* 131,198 134,190* 137,198 140,207*")), "#fff", "#4A0418", 2),
            Part(Half("120,46 154,50 182,76 190,108 184,136 172,160 150,172 120,170"), "jade", rim: 2.8, marks: scales,
                gloss: Fill(Shape("76,66* 96,54 120,51 144,54 164,66* 120,62"), Gloss(.55, .1))),
            Fangs(Shape("143,166* 164,162* 163,184 154,202* 147,186")),
            Detail(Part(Half("120,122 136,115 151,127 178,132 188,155 172,173 143,168 120,175"), "jade", shade: 7, marks: nose,
                fill: Linear("#D0FF9E", "#52E07E", "#0CA05C"))),
            FierceEyes(159, 107, 22, 14, -18), Detail(Part(Pair(brow), rim: 1.8, shade: 3)), ForeheadJewel(70, 11.5),
            Part(Pair(Taper("176,160 206,170 230,148 220,124 204,134", [10, 10, 9, 7, 4], 14, blunt: true)), rim: 1.6, shade: 2));
    }
}
