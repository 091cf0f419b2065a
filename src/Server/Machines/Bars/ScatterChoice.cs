namespace Server.Machines.Bars;

/// <summary>A spin with two scatters may get a second chance: one of three boxes holds the third.</summary>
sealed class ScatterChoice : Bar
{
    public override Trick[] Tricks => [new("choice", 110, spin => Choose(spin, spin.OnceIn(3))), new("lucky-choice", 0, spin => Choose(spin, isFound: true))];

    static void Choose(Draft spin, bool isFound)
    {
        spin.DrawPlain(() => spin.Count(Symbols.Scatter) == 2);
        List<int> boxes = [.. spin.Pick(2, Enumerable.Range(5, 6))];
        boxes.Insert(isFound ? 0 : spin.Random.Next(1, 3), Symbols.Scatter);
        spin.Tell(76, List(boxes));
        if (isFound)
            (spin.FreeSpins, spin.Coins) = (spin.Machine.FreeSpins.Spins(3), spin.Machine.FreeSpins.Pays(3) * spin.Stake);
    }
}
