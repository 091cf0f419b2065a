namespace Art.Scenery;

/// <summary>The posts beside the reels, 34 wide.</summary>
static class Posts
{
    static readonly Dictionary<string, Func<double, Drawing>> s_all = new()
    {
        ["rope"] = Rope,
        ["lacquer"] = Lacquer,
        ["timber"] = Timber,
        ["marble"] = Marble,
        ["candy"] = Candy,
        ["bamboo"] = Bamboo,
        ["ice"] = Ice,
        ["crystal"] = Crystal,
        ["neon"] = Neon,
        ["sandstone"] = Sandstone,
        ["iron"] = Iron,
        ["ivy"] = Ivy,
        ["steel"] = Steel,
    };

    public static IReadOnlyCollection<string> Names => s_all.Keys;

    public static Drawing Draw(string name, double height) => s_all.TryGetValue(name, out Func<double, Drawing>? post)
        ? post(height) : throw new UnknownName("post", name, Names);

    /// <summary>A twisted golden rope.</summary>
    static Drawing Rope(double height)
    {
        var (wide, thin) = ("", "");
        for (double y = -10, thick = 27; y < height + 40; y += thick + 3, thick = 37 - thick)
        {
            string strand = $"M0 {y}c10 -2 24 -28 34 -30v{thick}c-10 4 -24 30 -34 30z";
            (wide, thin) = thick == 27 ? (wide + strand, thin) : (wide, thin + strand);
        }
        return Rect(0, 0, 34, height, 0, "#5C0024")
            + (Fill(wide, "#FFA81E").Filtered(Volume(5)) + Fill(thin, "#FF8F3A").Filtered(Volume(3))).Clipped(Rect(0, 0, 34, height, 0, "#000"))
            + Round(height, "#2A0030");
    }

    /// <summary>A red temple pillar with a golden key pattern.</summary>
    static Drawing Lacquer(double height)
    {
        string key = Trails((int)Math.Ceiling((height - 24) / 23), i => $"M7 {14 + 23 * i}h20v14h-13v-7h6");
        return Rect(0, 0, 34, height, 0, Linear("#F0404A", "#C01836", "#7A0A2A")) + Line(key, "#5A0418", 5) + Line(key, "#FFC93C", 2.6)
            + Round(height, "#3A0418");
    }

    /// <summary>A weathered post with knots.</summary>
    static Drawing Timber(double height)
    {
        var grain = string.Concat(new[] { (7, 3), (13, -3), (20, 4), (27, -2) }.Select(line =>
            $"M{line.Item1} 0C{line.Item1 + line.Item2} {height * .3:0} {line.Item1 - line.Item2} {height * .6:0} {line.Item1 + line.Item2 / 2.0} {height}"));
        return Rect(0, 0, 34, height, 0, Linear("#D08A48", "#A4622C", "#6A3410")) + Line(grain, "#5A2A0C", 2, .7)
            + Each([(13, 64), (21, 258), (12, 438)], (x, y) => Oval(x, y, 6, 10, "#7A4218") + Oval(x, y, 4, 7.5, "#B8702E")
                + Oval(x, y, 2, 4.5, "#4A2008"))
            + Round(height, "#220A04");
    }

    /// <summary>A fluted white column.</summary>
    static Drawing Marble(double height) => Rect(0, 0, 34, height, 0, Linear("#FFFFFF", "#E8E4F4", "#B8B0D8"))
        + Each([5, 12, 19, 26], x => Rect(x, 0, 4, height, 2, Across((0, "#8A80B8", .75), (1, "#FFFFFF", .8))))
        + Line($"M3 90C14 130 8 170 24 210M30 300C18 350 26 390 8 440", "#9A90C4", 1.6, .6) + Round(height, "#2A1A5A");

    /// <summary>A stick of rock with red and white turns.</summary>
    static Drawing Candy(double height) => Rect(0, 0, 34, height, 0, "#fff")
        + Fill(Trails((int)(height / 40) + 2, i => $"M0 {40 * i}L34 {40 * i - 30}v20L0 {40 * i + 20}Z"),
            Linear("#FF5A8A", "#E0184A")).Clipped(Rect(0, 0, 34, height, 0, "#000"))
        + Round(height, "#5A0A3A");

    static Drawing Bamboo(double height)
    {
        int joints = (int)(height / 86) + 1;
        return Rect(0, 0, 34, height, 0, Linear("#C8F07A", "#7CC43A", "#3A8A2A"))
            + Times(joints, i => Rect(-1, 60 + 86 * i, 36, 9, 4, "#2A5A14") + Rect(0, 61 + 86 * i, 34, 4, 2, "#E8FFB0"))
            + Round(height, "#0A2A10");
    }

    static Drawing Ice(double height) => Rect(0, 0, 34, height, 0, Linear("#F4FFFF", "#9ADCFF", "#4A9AE8"))
        + Fill(Trails((int)(height / 70) + 1, i =>
            $"M0 {70 * i}L20 {70 * i + 24}L34 {70 * i + 8}L34 {70 * i + 40}L14 {70 * i + 62}L0 {70 * i + 44}Z"), "#fff", opacity: .35)
        + Round(height, "#0A2A6A");

    /// <summary>Violet and blue shards, grown one over the other.</summary>
    static Drawing Crystal(double height) => Times((int)(height / 44) + 2, i =>
        {
            var (odd, body) = (i % 2 == 1, i % 2 == 1 ? Linear("#9AF0FF", "#2A6AE0") : Linear("#E0B8FF", "#7A3AE0"));
            return (Fill("M-2 8L14 -16L36 -4V40H-2Z", body, "#1A0A4A", 2.4) + Fill("M14 -16L36 -4V40H20Z", "#1A0A4A", opacity: .28)
                + Fill("M-2 8L14 -16L8 24L-2 34Z", "#fff", opacity: .4)).At(odd ? 34 : 0, 44 * i, flip: odd);
        }).Clipped(Rect(0, 0, 34, height, 0, "#000"))
        + Round(height, "#0A0430");

    /// <summary>Steel with a tube of light.</summary>
    static Drawing Neon(double height) => Rect(0, 0, 34, height, 0, Linear("#4A4E8A", "#23265A", "#12143A")) + Round(height, "#050620")
        + Rect(11, -8, 12, height + 16, 6, "#FF4AD8", opacity: .8).Blurred(3, 60)
            + Rect(13.5, -8, 7, height + 16, 3.5, Across("#FF8AF0", "#FFFFFF", "#FF8AF0"));

    /// <summary>A carved column of the desert.</summary>
    static Drawing Sandstone(double height)
    {
        (string Path, double Y)[] signs = [("M5 12C11 3 23 3 29 12C23 18 11 18 5 12M17 18V24", 22), ("M17 28V12M17 12C9 0 25 0 17 12M9 16H25", 64),
            ("M5 6L11 14L17 6L23 14L29 6M5 16L11 24L17 16L23 24L29 16", 108), ("M8 26V8H26V18H14", 152)];
        Drawing carved = Times((int)(height / 184) + 1, i => Each(signs, (path, y) =>
            (Line(path, "#FFF3C8", 4.4, .7).At(0, 1.4) + Line(path, "#6A3410", 3)).At(0, y + 184 * i)));
        return Rect(0, 0, 34, height, 0, Linear("#FFE0A0", "#E8A85A", "#B8702E")) + carved
            + Line(Trails((int)(height / 46) + 1, i => $"M0 {46 * i + 6}H34"), "#8A4A1C", 2, .55) + Round(height, "#3A1404");
    }

    /// <summary>A wrought bar, twisted, with thorns.</summary>
    static Drawing Iron(double height) => Rect(0, 0, 34, height, 0, Linear("#5A4A7A", "#2E2448", "#1A1230"))
        + Line(Trails((int)(height / 26) + 2, i => $"M-2 {26 * i}L36 {26 * i - 22}"), "#0A0618", 7)
        + Line(Trails((int)(height / 26) + 2, i => $"M-2 {26 * i + 5}L36 {26 * i - 17}"), "#9A8AC8", 2.4, .7)
        + Round(height, "#05020F");

    /// <summary>A trunk with ivy round it.</summary>
    static Drawing Ivy(double height)
    {
        const double turn = 74;
        int rounds = (int)(height / turn) + 2;
        string vine = Trails(rounds, i => $"M-4 {turn * i}C10 {turn * i - 4} 24 {turn * i - 30} 38 {turn * i - 36}");
        return Timber(height) + Line(vine, "#04301A", 8) + Line(vine, "#5AB84A", 4.4)
            + Times(rounds, i => Each([(4, -3, -40), (17, -16, 20), (29, -30, -20)], (x, y, angle) => Beams.Leaf(x, turn * i + y, .72, angle)));
    }

    /// <summary>A polished bolt of a vault's door, with rivets.</summary>
    static Drawing Steel(double height) => Rect(0, 0, 34, height, 0, Linear("#F4F8FF", "#A8B4D8", "#5A6498"))
        + Times((int)(height / 46) + 1, i => Circle(17, 23 + 46 * i, 6, "#1A1E4A") + Circle(17, 22 + 46 * i, 4.4, Metal)) + Round(height, "#0A0C2A");

    /// <summary>Shade and light that make a post round.</summary>
    static Drawing Round(double height, string dark) =>
        Rect(0, 0, 34, height, 0, Across((0, dark, .8), (.24, dark, 0), (.36, "#fff", .34), (.5, "#fff", 0),
        (.66, dark, 0), (1, dark, .85)));
}
