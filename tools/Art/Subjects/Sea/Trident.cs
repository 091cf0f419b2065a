/*
 * Draws a trident with water curling round it. Everything is laid out upright and tilted by 24
 * degrees at the end: the head, its details and both waves. One wave is placed before the trident
 * and one after it, so the water seems to pass behind the shaft and then in front.
 */
namespace Art.Subjects.Sea;

sealed class Trident : ISubject
{
    public static Drawing Draw()
    {
        Outline head = Centred("M-9 86L-9 6C-34 8 -52 -4 -55 -30L-56 -44L-68 -40L-47 -82L-28 -42L-39 -44C-38 -26 -28 -16 -10 -15L-10 -46L-22 -42"
            + "L0 -92L22 -42L10 -46L10 -15C28 -16 38 -26 39 -44L28 -42L47 -82L68 -40L56 -44L55 -30C52 -4 34 8 9 6L9 86C6 92 -6 92 -9 86Z");
        // The dark fills cover the right half of each prong and of the shaft, and the pale strokes
        // mark left edges, as if lit from the left.
        Drawing grooves = Fill(Centred("M0 -91L22 -42L10 -46V-15H0ZM-47 -81L-28 -42L-39 -44L-47 -45ZM47 -81L68 -40L56 -44L47 -45Z"), "#C25E00",
            opacity: .5)
            + Line(Centred("M-51 -40C-52 -10 -32 2 -12 2M51 -40C52 -10 32 2 12 2"), "#C25E00", 7, .5)
            + Rect(121, 128, 8, 78, 0, "#C25E00", opacity: .5)
            + Line(Centred("M-5 -70L-12 -53M-52 -64L-58 -51M42 -64L36 -51M-44 -36C-43 -22 -34 -13 -20 -10M44 -36C43 -22 34 -13 20 -10"), "#FFF6C8",
                4);
        // Each ring is a dark bar with a metal one inset by 2 on all sides, 30 by 13 against 26 by
        // 9, which leaves a dark rim.
        Drawing rings = Each([144, 188], y => Rect(105, y, 30, 13, 6, "#5A1500") + Rect(107, y + 2, 26, 9, 4.5, Metal));
        // The details are turned about (120, 120) by the same 24 degrees as the head; change one
        // angle and the grooves leave their prongs.
        return Figure(
            Wave("66,130 58,150 80,170 116,168 154,154 170,134", [4, 14, 20, 22, 18, 6]),
            Part(head.Turned(24), carved: 6, edge: 5, fill: Linear("#FFCB45", "#FFB020", "#F08A0E")),
            Detail(grooves, rings, Stone(120, 116, 14, "teal")).Turned(24, (120, 120)),
            Wave("174,150 178,170 154,186 120,182 88,190 72,204", [4, 14, 20, 22, 16, 4]));
    }

    /// <summary>
    /// Takes upright coordinates and does the tilt itself, with one width for each point of the
    /// path.
    /// </summary>
    static Drawing Wave(string points, double[] widths) => Part(Taper(points, widths, 14).Turned(24), "teal",
        fill: Linear("#D9FFFB", "#5CF0E6", "#0FB3C4", "#0A6FAE"), carved: 3, tint: "cool", edge: 4);
}
