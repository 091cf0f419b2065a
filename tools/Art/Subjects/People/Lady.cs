namespace Art.Subjects.People;

/// <summary>The portrait of a lady, who differs from her sisters by hair, gown and crown.</summary>
/// <param name="Hair">From the lightest tone to the darkest, four of them.</param>
sealed record Lady(string[] Hair, string Gown, string[] Iris, string Brow)
{
    /// <param name="behind">Lies behind the hair.</param>
    /// <param name="crown">Lies over everything.</param>
    /// <param name="straight">Hair that hangs down rather than flows.</param>
    public Drawing Draw(Drawing crown, Drawing? behind = null, bool straight = false)
    {
        Outline flow = straight
            ? Half("120,34 166,44 184,84 186,150 190,214* 150,222 120,222") : Half("120,34 168,44 190,86 188,140 212,176 206,216 178,232* 120,226");
        string[] waves = straight ? ["150,52 172,100 174,208", "140,48 160,110 160,212"] : ["152,52 178,100 180,150 196,200",
            "146,52 164,110 166,170 184,222"];
        Drawing strands = Each(waves, points => Line(Pair(Thread(points)), Hair[0], 3.4, .55));
        return Figure(
            behind ?? Drawing.None, Part(flow, "onyx", fill: Linear(Hair[1], Hair[2], Hair[3]), rim: 1.8, shade: 9, marks: strands),
            Part(Centred("M-14 36L-14 62C-22 74 -58 72 -74 88L-70 106H70L74 88C58 72 22 74 14 62L14 36Z"), "coral",
                fill: Linear("#F0A890", "#FFD0B0", "#F5A98C"), edge: 2, rim: 0, shade: 5),
            Part(Centred("M-72 108C-66 92 -50 88 -36 92C-20 98 -8 104 0 112C8 104 20 98 36 92C50 88 66 92 72 108Z"), Gown, shade: 4),
            LadyFace.Draw(Iris, Brow),
            Part(Pair(Taper("122,58 150,64 166,92 168,140 178,176", [10, 26, 20, 14, 0], 14)), "onyx", fill: Linear(Hair[0], Hair[1], Hair[2]),
                edge: 2.4, rim: 1.6, shade: 3),
            crown);
    }
}
