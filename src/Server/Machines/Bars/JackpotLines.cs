namespace Server.Machines.Bars;

/// <summary>A pay line full of tokens wins a jackpot; several lines win one each.</summary>
sealed class JackpotLines() : JackpotBar(84, hasMini: false)
{
    public override Trick[] Tricks =>
    [
        new("line-jackpot", 220, spin => Win(spin, 1)),
        new("super-jackpot", 1500, spin => Win(spin, spin.OneOf(2, 2, 2, 3, 3, 4, 5))),
        new("tokens", 12, spin => spin.Strew(Token, 1, 3)),
    ];

    void Win(Draft spin, int count)
    {
        List<string> won = [];
        foreach (int number in spin.Pick(count, Enumerable.Range(0, spin.Machine.Lines.Count)))
        {
            PayLine line = spin.Machine.Lines[number];
            int tier = DrawTier(spin);
            spin.Put(Token, line.Cells);
            Award(spin, tier);
            won.Add($"{line.Id}-{tier}");
        }
        Tell(spin, List(won));
    }
}
