/*
 * Composes a horned face in layers: horns and ears, then the head that covers their roots, then
 * hair, eyes, brows, nose, mouth and beard.
 */
namespace Art.Subjects.Feasts;

sealed class Devil : ISubject
{
    const string Ink = "#33021E";

    /// <summary>
    /// The mouth depends on order. The dark shape runs from x 78 to 162 and the white one from 86
    /// to 154, so drawing the white second leaves 8 units of dark at either corner; the fangs then
    /// go on top of both.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Taper("156,74 184,58 194,24 178,6", [30, 26, 16, 0], 12)), "amber", shade: 4,
            marks: Line(Pair(Thread("168,66 186,50")), "#8A2404", 3, .6)),
        Part(Pair(Shape("178,104* 216,80 228,90 212,126 180,132*")), "ruby", shade: 4),
        Part(Half("120,46 162,54 188,92 184,140 158,184 134,212* 120,222"), "ruby",
            fill: Radial((0, "#FF9A80"), (.4, "#F8304A"), (1, "#8A0A2E")).In(.42, .3, .8), shade: 11, rim: 2.8),
        Part(Half("120,34* 134,58 152,70* 120,84*"), "onyx", shade: 3),
        FierceEyes(150, 114, 18, 12, -18, ink: Ink), Part(Pair(Shape("128,102* 146,86 178,82* 168,94 148,98 132,110*")), "onyx", rim: 1.2, shade: 0),
        Detail(Part(Half("120,132 132,134 128,148 120,150"), "ruby", edge: 2, rim: 1.8, shade: 2)),
        Fill(Shape("78,158* 120,170 162,158* 150,184 120,194 90,184"), Linear("#3A0212", "#8A0A2E"), Ink, 3),
        Fill(Shape("86,163* 120,173 154,163* 150,172 120,180 90,172"), "#fff"), Fangs(Polygon("138,165 150,161 147,180"), 1.4),
        Part(Half("120,196 130,202 126,224 120,238*"), "onyx", rim: 1.2, shade: 2));
}
