/*
 * Draws a lit oil lamp: handle and halo at the back, then glass with the flame inside, wire guard,
 * cap and base.
 */
namespace Art.Subjects.Frontier;

sealed class OilLamp : ISubject
{
    /// <summary>
    /// Drawn twice, 15 wide in dark and then 8 in metal, so both strokes must share this path to
    /// leave an even 3.5-unit edge.
    /// </summary>
    const string Handle = "M70 74C62 -2 178 -2 170 74";

    public static Drawing Draw()
    {
        // The white core follows the orange flame, which would otherwise hide it.
        Drawing flame = Fill(Shape("120,84* 134,112 138,134 120,150 102,134 106,112"), Linear("#FFF6B0", "#FFC93C", "#FF7A1E"))
            + Fill(Shape("120,108* 127,126 120,144 113,126"), "#fff");
        // The wire too is stroked twice, at 7 and 4, for a 1.5-unit edge.
        Outline wire = Pair(Thread("152,74 178,112 152,164"));
        // The guard goes between the glass and the metalwork: over the glass to be seen, but
        // before cap and base, which cover its ends at y 74 and 164.
        return Figure(
            Line(Handle, "#220E04", 15), Line(Handle, Metal, 8), Halo(120, 122, 96, "#FFB03A", .9),
            Part(Half("120,66 142,68 170,96 168,142 146,168 120,170"), "amber", shade: 6, marks: Halo(120, 124, 56, "#FFF6C0", 1) + flame,
                fill: Radial((0, "#FFF3B0"), (.5, "#FFB03A", .95), (1, "#C85A0A")),
                gloss: Fill(Shape("78,124* 80,98 98,80* 92,104 90,132*"), "#fff", opacity: .75)),
            Line(wire, "#4A1204", 7), Line(wire, "#E9A11B", 4),
            Part(Half("120,30 136,32 142,44 164,58 168,74* 120,78"), "ruby", shade: 5,
                gloss: Fill("M84 66Q96 54 104 48Q100 60 98 70Z", "#fff", opacity: .6)),
            Part(Disc(120, 28, 11), shade: 3),
            Part(Half("120,160 162,160* 172,176 184,206* 120,212"), "ruby", shade: 7,
                gloss: Fill(Shape("72,196* 80,174 92,168* 86,184 84,200*"), "#fff", opacity: .55)),
            Part(Box(64, 158, 112, 12, 6), shade: 3, rim: 1.6), Part(Box(52, 200, 136, 16, 8), shade: 4, rim: 2), Part(Disc(182, 184, 10), shade: 3));
    }
}
