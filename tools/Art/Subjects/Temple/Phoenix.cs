/*
 * Draws a phoenix seen from the front: a fan of tail plumes, feathered ruffs at the sides, then
 * breast, head, eyes and beak. Plume and Ruff build the feathers, and the order in Figure decides
 * what covers what.
 */
namespace Art.Subjects.Temple;

sealed class Phoenix : ISubject
{
    public static Drawing Draw()
    {
        // Mask and brow hold the right side only; Pair adds the left where they are used.
        Outline mask = Shape("122,112* 134,94 160,84 184,92* 180,120 160,142 134,160* 130,136");
        Outline brow = Shape("126,116* 136,92 164,78 206,70* 190,92 160,98 140,106");
        Drawing beak = Line(Thread("142,140 130,146 120,158 110,146 98,140"), "#8A3A00", 3) + Fill(Pair(Shape("128,128* 136,134 130,138*")), "#6A2400");
        // Plumes go from the outermost turn inward, so the upright amber one overlaps its
        // neighbours.
        return Figure(
            Plume(62, 104, 34, "magenta"), Plume(-62, 104, 34, "magenta"), Plume(32, 112, 36, "ruby"), Plume(-32, 112, 36, "ruby"),
            Plume(0, 106, 38, "amber"),
            Ruff("150,120 196,130 232,112", 46, "magenta"), Ruff("150,136 192,158 230,158", 46, "ruby"),
            Ruff("144,150 176,186 210,200", 46, "magenta"), Ruff("134,160 150,200 168,226", 44, "ruby"),
            Part(Half("120,140 142,170 138,206 120,238*"), "amber", shade: 6,
                marks: Fill(Half("120,150 130,180 127,204 120,222*"), "#FFF3B0", opacity: .6)),
            Part(Half("120,62 152,62 180,84 186,116 170,146 146,168 120,182*"), "ruby", fill: Linear("#FF7A6A", "#F0244E", "#A00A48"), rim: 2.8,
                marks: Fill(Pair(mask), Linear("#FFF3B0", "#FFC24A", "#FF8A2A"))),
            FierceEyes(155, 112, 20, 12, -18, Aqua, "#2A0420"), Detail(Part(Pair(brow), "magenta", rim: 1.8, shade: 3)),
            Detail(Part(Half("120,108 134,116 144,134 138,152 128,168 120,192*"), fill: Linear("#FFF0A0", "#FFC93C", "#F08A0A"), marks: beak,
                shade: 6,
                gloss: Fill(Shape("114,116* 108,132 112,146* 118,130"), "#fff", opacity: .8))),
            ForeheadJewel(82, 10, "teal"));
    }

    static Drawing Plume(double turn, double length, double width, string material)
    {
        // The feather is built upright above the pivot 120, 112. Length counts from the pivot
        // although the feather starts 20 above it: 106 puts the tip at y = 6.
        Outline feather = Half(new(120, 92, true), (120 + width * .42, 112 - length * .55), (120 + width * .5, 112 - length * .8),
            new(120, 112 - length, true));
        // The middle of the feather's eye lies at 74 percent of the length, just beyond the stem's
        // end at 62 percent.
        double y = 112 - length * .74;
        // Stem and eye take the feather's turn and pivot, so they stay in place on it.
        Drawing marks = Line(Thread((120, 86), (120, 112 - length * .62)).Turned(turn, (120, 112)), "#FFE98A", 3)
            + Fill(Disc(120, y, width * .24, width * .3).Turned(turn, (120, 112)), Linear("#FFF3B0", "#FFB81F"))
            + Fill(Disc(120, y, width * .12, width * .15).Turned(turn, (120, 112)), "#0A8FA0");
        return Part(feather.Turned(turn, (120, 112)), material, rim: 2.2, shade: 5, marks: marks);
    }

    /// <summary>
    /// A feather that narrows to a point, with a thinner streak along the same path. Each call
    /// gives three points, one for each width. The streak is gold on ruby and pink on any other
    /// material.
    /// </summary>
    static Drawing Ruff(string points, double width, string material) =>
        Part(Pair(Taper(points, [width, width * .7, 0], 6)), material, rim: 2.2, shade: 5,
            marks: Fill(Pair(Taper(points, [12, 9, 0], 6)), material == "ruby" ? "#FFC24A" : "#FFB0F0", opacity: .6));
}
