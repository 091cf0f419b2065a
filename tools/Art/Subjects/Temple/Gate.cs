/*
 * Draws a temple gate with a light in its doorway, built from the posts up to a lower and an upper
 * roof and a ball on top. Both roofs come from Roof, which scales one shape by its arguments.
 */
namespace Art.Subjects.Temple;

sealed class Gate : ISubject
{
    /// <summary>
    /// The posts are 22 wide, so left edges at 54 and 164 are mirrored about x = 120: 54 to 76, and
    /// 164 to 186.
    /// </summary>
    public static Drawing Draw() => Figure(
        Halo(120, 104, 112, "#FFC24A"),
        Each([54, 164], x => Part(Box(x, 96, 22, 100, 3), "ruby", fill: Across("#8A0F30", "#FF5A5A", "#8A0F30"), rim: 1.4, shade: 3)),
        Part(Box(84, 100, 72, 96, 6), "onyx", fill: Linear("#C02A3C", "#FF8A2A", "#FFE27A"), rim: 0, shade: 0),
        Oval(120, 140, 36, 44, Radial((0, "#FFFFF0"), (.45, "#FFF09A", .8), (1, "#FFC24A", 0))),
        Part(Box(40, 190, 160, 16, 4), "steel", rim: 1.6, shade: 4),
        Part(Box(64, 84, 112, 18, 3), "ruby", rim: 1.6, shade: 3), Roof(58, 100, 32, 14),
        Part(Box(84, 42, 72, 16, 3), "ruby", rim: 1.6, shade: 3), Roof(18, 72, 28, 12),
        Part(Disc(120, 14, 7), rim: 1.4, shade: 2));

    /// <param name="w">Half the width.</param>
    /// <param name="lift">How far the tips rise.</param>
    static Drawing Roof(double y, double w, double h, double lift)
    {
        // Slope, eave and end knobs share this height and so meet; Roof(58, 100, 32, 14) puts it
        // at 58 + 19.84 - 14 = 63.84.
        double tip = y + h * .62 - lift;
        Outline slope = Half((120, y), new(120 + w * .42, y + 2, true), (120 + w * .62, y + h * .5), new(120 + w, tip, true),
            (120 + w * .93, y + h * .95), (120 + w * .7, y + h + 1), (120, y + h - 2));
        // The line at i = 6 is upright and the others fan out, twice as far apart at the foot as
        // at the ridge.
        Drawing tiles = Times(13, i => Line($"M{120 + (i - 6) * w * .065:0.#} {y}L{120 + (i - 6) * w * .13:0.#} {y + h}", "#034A3A", 2.6, .6));
        Outline eave = Thread((120 - w, tip), (120 - w * .9, y + h * .93), (120 - w * .68, y + h), (120, y + h * .9), (120 + w * .68, y + h),
            (120 + w * .9, y + h * .93), (120 + w, tip));
        string ridge = $"M{120 - w * .42:0.#} {y + 1}H{120 + w * .42:0.#}";
        // Each wider dark stroke goes first and shows as a border: 10 under 6.2 leaves 1.9 on
        // either side.
        return Part(slope, "emerald", fill: Linear("#8CF5B0", "#12A06A", "#045040"), rim: 0, shade: 4, marks: tiles)
            + Line(eave, "#4A1204", 10) + Line(eave, "#E89A14", 6.2) + Line(ridge, "#4A1204", 11) + Line(ridge, "#E89A14", 7.2)
            + Line(eave.Moved(0, -1.2), "#FFF0A0", 2.2) + Line(ridge, "#FFF0A0", 2.2).At(0, -1.5)
            + Twice(120 + w, x => Circle(x, tip, 5.4, "#4A1204") + Circle(x, tip, 3.8, "#FFD24A"));
    }
}
