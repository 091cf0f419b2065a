namespace Server.Machines.Features.Told;

/// <summary>A bonus symbol on each of the three reels turns the wheel above them.</summary>
sealed class MegaWheel : Teller
{
    /// <summary>What the wheel's segments pay, in bets on a line.</summary>
    static readonly int[] s_rates = [2000, 50, 150, 75, 300, 100, 500, 60, 200, 80, 400, 120, 1000, 50, 150, 75, 250, 100, 750, 60, 200, 90, 350, 125];

    public override string[] Asks => [];

    public override string Describe(MachineState state, long stake) => Draft.Entry(212, s_rates);

    protected override void Tell(Draft spin)
    {
        if (!spin.Comes("mega-wheel", 45))
        {
            spin.Put(Symbols.Bonus, spin.PickCells(spin.Weigh(5, 2, 1)).DistinctBy(spin.ReelOf));
            return;
        }
        spin.Celebrate(Symbols.Bonus, 0, 1, 2);
        int stop = spin.Weigh([.. s_rates.Select(rate => s_rates.Max() / rate)]);
        spin.Show(s_rates[stop] * spin.State.Bet);
        spin.Tell(212, 1, s_rates.Select(rate => rate * spin.State.Bet), stop, s_rates[stop] * spin.State.Bet);
    }
}
