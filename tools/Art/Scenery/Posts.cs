namespace Art.Scenery;

/// <summary>The posts beside the reels, 34 wide.</summary>
internal static class Posts
{
    private static readonly Dictionary<string, Func<double, Drawing>> All = new()
    {
        ["rope"] = Rope,
        ["lacquer"] = Lacquer,
        ["timber"] = Timber,
        ["marble"] = Marble,
        ["candy"] = Candy,
        ["bamboo"] = Bamboo,
        ["ice"] = Ice,
        ["neon"] = Neon,
    };

    public static IReadOnlyCollection<string> Names => All.Keys;

    public static Drawing Draw(string name, double height) => All.TryGetValue(name, out var post)
        ? post(height) : throw new UnknownName("post", name, Names);

    /// <summary>A twisted golden rope.</summary>
    private static Drawing Rope(double height)
    {
        var (wide, thin) = ("", "");
        for (double y = -10, thick = 27; y < height + 40; y += thick + 3, thick = 37 - thick)
        {
            var strand = $"M0 {y}c10 -2 24 -28 34 -30v{thick}c-10 4 -24 30 -34 30z";
            (wide, thin) = thick == 27 ? (wide + strand, thin) : (wide, thin + strand);
        }
        return Rect(0, 0, 34, height, 0, "#5C0024")
            + (Fill(wide, "#FFA81E").Filtered(Volume(5)) + Fill(thin, "#FF8F3A").Filtered(Volume(3))).Clipped(Rect(0, 0, 34, height, 0, "#000"))
            + Round(height, "#2A0030");
    }

    /// <summary>A red temple pillar with a golden key pattern.</summary>
    private static Drawing Lacquer(double height)
    {
        var key = Trails((int)Math.Ceiling((height - 24) / 23), i => $"M7 {14 + 23 * i}h20v14h-13v-7h6");
        return Rect(0, 0, 34, height, 0, Linear("#F0404A", "#C01836", "#7A0A2A")) + Line(key, "#5A0418", 5) + Line(key, "#FFC93C", 2.6)
            + Round(height, "#3A0418");
    }

    /// <summary>A weathered post with knots.</summary>
    private static Drawing Timber(double height)
    {
        var grain = string.Concat(new[] { (7, 3), (13, -3), (20, 4), (27, -2) }.Select(line =>
            $"M{line.Item1} 0C{line.Item1 + line.Item2} {height * .3:0} {line.Item1 - line.Item2} {height * .6:0} {line.Item1 + line.Item2 / 2.0} {height}"));
        return Rect(0, 0, 34, height, 0, Linear("#D08A48", "#A4622C", "#6A3410")) + Line(grain, "#5A2A0C", 2, .7)
            + Each([(13, 64), (21, 258), (12, 438)], (x, y) => Oval(x, y, 6, 10, "#7A4218") + Oval(x, y, 4, 7.5, "#B8702E")
                + Oval(x, y, 2, 4.5, "#4A2008"))
            + Round(height, "#220A04");
    }

    /// <summary>A fluted white column.</summary>
    private static Drawing Marble(double height) => Rect(0, 0, 34, height, 0, Linear("#FFFFFF", "#E8E4F4", "#B8B0D8"))
        + Each([5, 12, 19, 26], x => Rect(x, 0, 4, height, 2, Across((0, "#8A80B8", .75), (1, "#FFFFFF", .8))))
        + Line($"M3 90C14 130 8 170 24 210M30 300C18 350 26 390 8 440", "#9A90C4", 1.6, .6) + Round(height, "#2A1A5A");

    /// <summary>A stick of rock with red and white turns.</summary>
    private static Drawing Candy(double height) => Rect(0, 0, 34, height, 0, "#fff")
        + Fill(Trails((int)(height / 40) + 2, i => $"M0 {40 * i}L34 {40 * i - 30}v20L0 {40 * i + 20}Z"),
            Linear("#FF5A8A", "#E0184A")).Clipped(Rect(0, 0, 34, height, 0, "#000"))
        + Round(height, "#5A0A3A");

    private static Drawing Bamboo(double height)
    {
        var joints = (int)(height / 86) + 1;
        return Rect(0, 0, 34, height, 0, Linear("#C8F07A", "#7CC43A", "#3A8A2A"))
            + Times(joints, i => Rect(-1, 60 + 86 * i, 36, 9, 4, "#2A5A14") + Rect(0, 61 + 86 * i, 34, 4, 2, "#E8FFB0"))
            + Round(height, "#0A2A10");
    }

    private static Drawing Ice(double height) => Rect(0, 0, 34, height, 0, Linear("#F4FFFF", "#9ADCFF", "#4A9AE8"))
        + Fill(Trails((int)(height / 70) + 1, i =>
            $"M0 {70 * i}L20 {70 * i + 24}L34 {70 * i + 8}L34 {70 * i + 40}L14 {70 * i + 62}L0 {70 * i + 44}Z"), "#fff", opacity: .35)
        + Round(height, "#0A2A6A");

    /// <summary>Steel with a tube of light.</summary>
    private static Drawing Neon(double height) => Rect(0, 0, 34, height, 0, Linear("#4A4E8A", "#23265A", "#12143A")) + Round(height, "#050620")
        + Rect(11, -8, 12, height + 16, 6, "#FF4AD8", opacity: .8).Blurred(3, 60)
            + Rect(13.5, -8, 7, height + 16, 3.5, Across("#FF8AF0", "#FFFFFF", "#FF8AF0"));

    /// <summary>Shade and light that make a post round.</summary>
    private static Drawing Round(double height, string dark) =>
        Rect(0, 0, 34, height, 0, Across((0, dark, .8), (.24, dark, 0), (.36, "#fff", .34), (.5, "#fff", 0),
        (.66, dark, 0), (1, dark, .85)));
}
