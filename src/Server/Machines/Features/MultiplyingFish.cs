namespace Server.Machines.Features;

/// <summary>Fish whose wilds multiply. In free spins all wilds do, by one number for each spin.</summary>
sealed class MultiplyingFish() : Fish(203)
{
    const int Samples = 5000;

    static readonly int[] s_factors = [2, 2, 2, 3, 3, 5];

    public override double Return(Machine machine)
    {
        var random = new Random(1);
        double more = Enumerable.Range(0, Samples).Select(_ => machine.FreeReels.Draw(random))
            .Average(cells => Odds.Worth(machine, Multiply(cells, random)) - Odds.Worth(machine, RoundSpin.Of(("icons", string.Join(',', cells)))));
        return base.Return(machine) + more * machine.FreeSpins.Times * Odds.FreeSpinsForEach(machine);
    }

    public override RoundSpin? Plan(Machine machine, MachineState state, bool isFreeSpin, bool asked, Random random) =>
        isFreeSpin ? Multiply(machine.FreeReels.Draw(random), random) : base.Plan(machine, state, isFreeSpin, asked, random);

    static RoundSpin Multiply(int[] cells, Random random)
    {
        string wilds = string.Join(',', Enumerable.Range(0, cells.Length).Where(cell => cells[cell] == Symbols.Wild));
        int factor = s_factors[random.Next(s_factors.Length)];
        (string, object?) icons = ("icons", string.Join(',', cells));
        return wilds == "" ? RoundSpin.Of(icons) : RoundSpin.Of(icons, ("wilds", wilds), ("wild-times", factor), ("wildMul81", $"{wilds}_{factor}"));
    }
}
