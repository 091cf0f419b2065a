/*
 * After each draw some of the scatters found turn golden, and the spin gains the free spins that
 * the higher count brings.
 */
namespace Server.Machines.Bars;

/// <summary>A golden scatter counts as two.</summary>
sealed class GoldenScatters : Bar
{
    const int Type = 78;
    const string Name = "gold";

    public override Trick[] Tricks => [new(Name, 0, spin => spin.Celebrate(Symbols.Scatter, 0, 2))];

    public override void Review(Draft spin)
    {
        int[] scatters = spin.Find(Symbols.Scatter);
        int[] golden = spin.IsAsked(Name) ? scatters[..1] : [.. scatters.Where(_ => spin.OnceIn(60))];
        spin.Tell(Type, golden);
        // Two scatters, one of them golden, give Spins(3) - Spins(2), so gold that reaches no
        // higher award adds nothing.
        int more = spin.Machine.FreeSpins.Spins(scatters.Length + golden.Length) - spin.Machine.FreeSpins.Spins(scatters.Length);
        if (more <= 0)
            return;
        spin.FreeSpins += more;
        if (!spin.WinsFreeSpins)
            spin.Say("special", $"0,{Symbols.Scatter},{string.Join('_', scatters)}");
    }
}
