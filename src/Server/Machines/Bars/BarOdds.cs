namespace Server.Machines.Bars;

/// <summary>
/// What a machine's bars add to its return. Their tricks are too varied to reckon with, so each is played many times, always with the same
/// luck.
/// </summary>
sealed class BarOdds(Machine machine, BarSet bars)
{
    const int Samples = 600, Runs = 150, Bet = 1000;

    readonly Random m_random = new(1);
    MachineState m_state = new() { Bet = Bet };

    /// <param name="plain">What the lines of a spin without a trick pay, in stakes.</param>
    /// <param name="freeSpin">The same for a free spin with all that the bars do in it.</param>
    public double OfTricks(double plain, double freeSpin)
    {
        double sum = bars.SteadyReturn, left = 1;
        foreach (Trick trick in bars.Tricks.Where(trick => trick is { InFreeSpins: false, Every: > 0 }))
        {
            m_state = new() { Bet = Bet };
            sum += left / trick.Every * Enumerable.Range(0, Samples).Average(_ => Play(trick, plain, freeSpin));
            left -= left / trick.Every;
        }
        return sum;
    }

    /// <summary>What a trick wins with all its spins, more than the plain ones that were paid for.</summary>
    double Play(Trick trick, double plain, double freeSpin)
    {
        double won = 0;
        do
        {
            won -= m_state.Bars.IsRespin ? 0 : plain;
            Draft spin = bars.Play(m_state, trick.Name, default, m_random, hasLuck: false);
            won += Worth(spin) + spin.FreeSpins * freeSpin + (spin.HasPickGame ? machine.Picks!.Return : 0);
        }
        while (m_state.Bars.Running != "");
        return won;
    }

    /// <summary>What a free spin pays on average, in stakes, with the runs that it saves.</summary>
    public double OfFreeSpin()
    {
        double won = 0, spins = 0;
        int length = machine.FreeSpins.Spins(3);
        for (int run = 0; run < Runs; run++)
        {
            m_state = new() { Bet = Bet, FreeLeft = length };
            for (; m_state.FreeLeft > 0; m_state.FreeLeft--)
            {
                Draft spin = bars.Play(m_state, "", default, m_random);
                won += Worth(spin);
                m_state.FreeLeft += spin.FreeSpins + length * m_state.Bars.SavedBets.Count;
                m_state.Bars.SavedBets.Clear();
            }
            spins += length;
        }
        return won / spins;
    }

    static double Worth(Draft spin) => spin.Win + (double)spin.Prize / spin.Stake;
}
