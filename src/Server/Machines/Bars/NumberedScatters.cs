namespace Server.Machines.Bars;

/// <summary>A scatter may carry a number. When scatters win free spins, as many more come with them.</summary>
sealed class NumberedScatters : Bar
{
    const int Type = 46;
    const string Name = "numbers";

    public override Trick[] Tricks => [new(Name, 0, spin => spin.Celebrate(Symbols.Scatter, 0, 2, 4))];

    public override void Review(Draft spin)
    {
        int[] cells = [.. spin.Find(Symbols.Scatter).Where(_ => spin.IsAsked(Name) || spin.OnceIn(3))];
        int[] more = [.. cells.Select(_ => spin.OneOf(1, 1, 2, 3))];
        spin.Tell(Type, cells, more.Select(number => $"+{number}"));
        if (spin.WinsFreeSpins)
            spin.FreeSpins += more.Sum();
    }
}
