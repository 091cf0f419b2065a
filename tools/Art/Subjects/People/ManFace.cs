namespace Art.Subjects.People;

/// <summary>The face that portraits of men share, round (120, 118), with room for a beard.</summary>
static class ManFace
{
    const string Ink = "#1A0A2E";

    /// <param name="skin">From the lightest tone to the darkest, three of them.</param>
    /// <param name="hair">Material of brows and moustache.</param>
    public static Drawing Draw(string[] skin, string hair, Drawing beard) =>
        Part(Pair(Disc(168, 118, 10, 16, 14)), "onyx", fill: skin[1], rim: 0, shade: 0)
        + Part(Half("120,58 154,64 168,94 166,138 148,170 120,180"), "onyx",
            fill: Radial((0, skin[0]), (.6, skin[1]), (1, skin[2])).In(cy: .42, r: .65), rim: 0, shade: 0)
        + beard + Fill(Half("120,146 142,144* 134,162 120,167"), "#7A0A2A", Ink, 2.4) + Fill(Half("120,147 139,146* 134,155 120,158"), "#fff")
        + RoundEyes(140, 109, 9.5, "#8AE8FF", "#1E6AB8", Ink, 1)
        + Detail(Part(Pair(Taper("127,97 144,90 162,96", [8, 10, 0], 8)), hair, edge: 2, rim: 1.2, shade: 2),
            Part(Pair(Taper("120,139 140,142 158,141 168,128", [11, 15, 9, 0], 12)), hair, edge: 2.2, rim: 1.6, shade: 2))
        + Oval(120, 128, 11, 8.5, Linear([.. skin]), stroke: skin[2], width: 2) + Oval(118, 125, 4, 2.2, "#fff", opacity: .7);

    public static Drawing Bearded(string hair) => Draw(["#FFE8D0", "#F8B890", "#D07850"], hair,
        Part(Half("120,140 146,134 168,116* 178,150 168,186* 154,190 142,214* 132,212 120,230*"), hair, shade: 8,
            marks: Line(Pair(Thread("158,152 154,170 146,186") + Thread("134,176 133,190 127,204")), Material.Of(hair).Dark, 3, .6)));
}
