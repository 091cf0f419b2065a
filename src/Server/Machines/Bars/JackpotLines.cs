namespace Server.Machines.Bars;

/// <summary>A pay line full of tokens wins a jackpot; several lines win one each.</summary>
sealed class JackpotLines() : JackpotBar(84, hasMini: false)
{
    /// <summary>Tokens of some lines may fill others, too.</summary>
    const int MostLines = 5;

    public override Trick[] Tricks =>
    [
        new("line-jackpot", 220, spin => Win(spin, 1)),
        new("super-jackpot", 1500, spin => Win(spin, 2)),
        new("tokens", 12, spin => spin.Strew(Token, 1, 3)),
    ];

    void Win(Draft spin, int count)
    {
        int[] cells;
        PayLine[] full;
        do
        {
            cells = [.. spin.Pick(count, Enumerable.Range(0, spin.Machine.Lines.Count)).SelectMany(line => spin.Machine.Lines[line].Cells).Distinct()];
            full = [.. spin.Machine.Lines.Where(line => line.Cells.All(cells.Contains))];
        }
        while (full.Length > MostLines);
        spin.Put(Token, cells);

        List<string> won = [];
        foreach (PayLine line in full)
        {
            int tier = DrawTier(spin);
            Award(spin, tier);
            won.Add($"{line.Id}-{tier}");
        }
        Tell(spin, List(won));
    }
}
