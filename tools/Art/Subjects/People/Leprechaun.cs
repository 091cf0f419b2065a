/*
 * Paints a red-bearded leprechaun, mostly mirrored about x = 120. Draw lays down ears, face and
 * beard, then mouth, moustache, eyes and nose, and last the hat with band, brim, buckle and a
 * clover from Classic.Clover.
 */
namespace Art.Subjects.People;

sealed class Leprechaun : ISubject
{
    const string Ink = "#3A1206";

    public static Drawing Draw()
    {
        // Both strands are given for the left half; Pair adds the right ones, and the beard takes
        // all four as marks.
        Drawing curls = Each(["92,156 88,184 104,208", "106,168 106,194 116,214"], points => Line(Pair(Thread(points)), "#FFD08A", 3.4, .6));
        // The mouth lies wholly within the beard, which starts at y = 142 on the middle line, and
        // would vanish if painted before it. The buckle is a 32 by 30 box less an 18 by 16 one, a
        // frame 7 wide through which the band shows.
        return Figure(
            Part(Pair(Disc(176, 116, 17, 20)), "coral", fill: Linear("#FFD8B8", "#F0A080"), shade: 3),
            Part(Half("120,70 160,76 172,110 162,144 120,160"), "coral",
                fill: Radial((0, "#FFE8D0"), (.6, "#FFC8A0"), (1, "#E08A68")).In(cy: .4, r: .65), rim: 2, shade: 6),
            Part(Half("120,142 134,138 160,116 178,112* 180,150 168,190 140,216 120,222"), "fire", fill: Linear("#FFB05A", "#F0701E", "#B83A0A"),
                shade: 10, rim: 2.4, marks: curls),
            Fill(Shape("98,150* 120,158 142,150* 134,168 120,174 106,168"), "#7A0A2A", Ink, 2.6),
            Fill(Shape("103,153* 120,160 137,153* 132,160 120,165 108,160"), "#fff"),
            Detail(Part(Pair(Taper("120,140 138,138 156,146", [14, 14, 0], 8)), "fire", fill: Linear("#FFC07A", "#E8601A"), rim: 1.6, shade: 2)),
            RoundEyes(138, 112, 9.5, "#8AF07A", "#1E8A2A", Ink, 1), Line(Pair(Thread("126,98 138,91 152,97")), "#C8501A", 6),
            Detail(Part(Disc(120, 128, 11, 9), "coral", fill: Linear("#FFC0A0", "#E88060"), edge: 2, rim: 1.8, shade: 2)),
            Part(Half("120,8 156,12 166,18* 160,50 164,78* 120,84"), "emerald", shade: 8),
            Part(Shape("76,54* 120,64 164,54* 166,76* 120,86 74,76*"), "onyx", rim: 1.2, shade: 2),
            Part(Shape("34,84 50,74* 120,88 190,74* 206,84 190,100 120,106 50,100"), "emerald", shade: 5),
            Part(Box(104, 54, 32, 30, 5) - Box(111, 61, 18, 16, 2), rim: 2, shade: 2),
            Part(Classic.Clover.Leaf(158, 34, .26), "lime", rim: 1.6, shade: 2), Sparkle(84, 30, 12));
    }
}
