namespace Server.Machines.Features;

/// <summary>Fish whose wilds multiply. In free spins all wilds do, by one number for each spin.</summary>
sealed class MultiplyingFish() : Fish(203)
{

    static readonly int[] s_factors = [2, 2, 2, 3, 3, 5];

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
