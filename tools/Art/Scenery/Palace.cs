/*
 * Builds the ornate architecture, curtain and lettering of a palace theatre. Nothing here is
 * random or kept between calls, so the arguments alone decide each result. The dome is drawn in
 * fixed units round its own origin and then placed and scaled, while the arcade spans the picture
 * and the drape hangs from (0, 0) for its caller to place. The logo stacks three gold words on a
 * shell, then adds a crest and sparkles.
 */
namespace Art.Scenery;

/// <summary>The house of the crown: lobby, entrance and stage.</summary>
static class Palace
{
    /// <summary>An onion dome in stripes, standing on a drum with a gold rim at (x, foot).</summary>
    public static Drawing Dome(double x, double foot, double width, string light = "#FFC0C8", string middle = "#E0407E", string dark = "#5A1060",
        string stripe = "#FFF0E0")
    {
        // The shade repeats the right edge of the onion, so the two paths must change together.
        // The origin is the middle of the foot.
        const string onion = "M-44 0C-74 -42 -30 -66 0 -112C30 -66 74 -42 44 0Z", shade = "M0 -112C30 -66 74 -42 44 0H20C44 -40 20 -66 0 -112Z";
        // The stripes start spread along the foot, bow outward and meet at (0, -102), just under
        // the tip.
        Drawing stripes = Each([-36, -18, 0, 18, 36], k => Line($"M{k * .9:0.#} 0Q{k * 1.6:0.#} -50 0 -102", stripe, 7, .85));
        // The rim is 100 units wide, hence width / 100 as the scale. It reaches 10 units below
        // foot.
        return (Fill(onion, dark, dark, 5) + Fill(onion, Linear(light, middle, dark)) + stripes + Fill(shade, dark, opacity: .4)
            + Oval(-20, -42, 8, 24, "#fff", 16, opacity: .5) + Circle(0, -116, 7, "#4A1204") + Circle(0, -116, 5, "#FFE27A")
            + Rect(-50, -4, 100, 14, 4, "#4A1204") + Rect(-48, -2, 96, 10, 3, Metal)).At(x, foot, width / 100);
    }

    /// <summary>A wall of pointed arches with light behind them, from side to side.</summary>
    public static Drawing Arcade(double top = 520, double height = 290, int count = 14, string wall = "#5A48C8", string shade = "#1E1264",
        string lamp = "#FFB04A")
    {
        double step = (double)Air.Wide / count;
        return Rect(0, top, Air.Wide, height, 0, Linear(Mix(wall, "#FFFFFF", .2), wall, shade)) + Rect(0, top - 8, Air.Wide, 12, 0, "#3A0D08")
            + Rect(0, top - 6, Air.Wide, 7, 0, Metal)
            + Times(count, i =>
            {
                var (x, y) = (step * (i + .5), top + 34);
                // The arch has its tip at 0 and its foot at height - 34; moved to top + 34, it
                // ends level with the wall. Only its breadth follows the bay: 64 of every 100.
                // Height must exceed 76, or the straight sides would turn upward.
                Outline arch = Trace($"M-32 {height - 34}V42C-32 13 -10 10 0 0C10 10 32 13 32 42V{height - 34}Z").Scaled(step / 100, 1, (0, 0)).Moved(x, y);
                // The cord runs from y + 6 to y + 32, where the lamp begins. A pillar stands on
                // the left border of each bay, covering the seam with the one before.
                return Fill(arch, Linear((0, "#5A1A8A"), (.16, "#B03A7A"), (.4, lamp), (1, "#E0562A")), Mix(wall, "#FFFFFF", .45), 5)
                    + Line($"M{x:0.#} {y + 6:0.#}v26", "#3A0D08", 3) + Halo(x, y + 46, step * .38, lamp, .9)
                    + Fill($"M{x - 7:0.#} {y + 32:0.#}h14l-3 24h-8Z", Linear("#FFF6C0", "#FF9A2A"), "#4A1204", 2.5)
                    + Rect(x - step / 2 - 7, top + 8, 14, height, 3, Across(Mix(wall, "#FFFFFF", .4), wall, shade))
                        + Rect(x - step / 2 - 11, top + 16, 22, 10, 3, Metal);
            });
    }

    /// <summary>One half of a theatre curtain, hanging from (0, 0); the other is its mirror image.</summary>
    public static Drawing Drape(double width, double height, string light = "#FF5A6A", string middle = "#C01440", string dark = "#4A0420")
    {
        // About one fold per 92 of width, but never fewer than three: 460 gives 5 and 100 gives 3.
        int folds = Math.Max(3, (int)(width / 92));
        // Relative curves, one per fold, so the same string can be hung at any height. Each dips
        // 13, half of its control point's 26.
        var hem = string.Concat(Enumerable.Range(0, folds).Select(i => $"q{width / folds / 2:0.#} 26 {width / folds:0.#} 0"));
        string cloth = $"M0 0V{height - 20:0.#}{hem}V0Z";
        // The folds run past the hem and are clipped to the cloth, which gives them its waves; the
        // extra 1 of width closes the seams. Both trims reuse the hem 14 higher, so they follow
        // the same waves.
        return Fill(cloth, dark) + Times(folds,
            i => Rect(i * width / folds, 0, width / folds + 1, height + 10, 0,
            Across((0, dark), (.22, middle), (.42, light), (.6, middle), (1, dark))))
                .Clipped(Fill(cloth, "#000"))
            + Line($"M0 {height - 34:0.#}{hem}", "#4A1204", 15) + Line($"M0 {height - 34:0.#}{hem}", Metal, 9)
            + Rect(0, 0, width, 70, 0, Linear((0, "#14020A", .8), (1, "#14020A", 0)));
    }

    /// <summary>The name of the house under its crown, about 600 x 330 round (0, 0).</summary>
    public static Drawing Logo() =>
        Shell(0, 60, 250, 11, 170) + Gold(Spell("CORAL", 360, 84, 0, -38, arch: -14, swell: .12), "#7A0A3A", "#8A1040", 1.35)
        + Gold(Spell("CROWN", 440, 104, 0, 60, arch: -8, swell: .1), "#4A0628", "#8A1040", 1.6)
        + Gold(Spell("REELS", 250, 54, 0, 142), "#2A0640", "#5A1A8A", .9)
        + Kit.Signs.Crest().At(0, -92, 1.7) + Sparkle(-188, 14, 26) + Sparkle(206, 66, 20) + Sparkle(-96, -74, 16) + Sparkle(86, 134, 14);
}
