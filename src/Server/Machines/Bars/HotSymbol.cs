namespace Server.Machines.Bars;

/// <summary>For a minute one symbol pays wherever it lands.</summary>
sealed class HotSymbol : Bar
{
    const int Seconds = 60, Symbol = 2, Every = 150;
    const double Stakes = 0.5;

    public override Trick[] Tricks => [new("hot", Every, Heat)];

    static long Clock(Draft spin) => spin.Now.Ticks / TimeSpan.TicksPerSecond;

    void Heat(Draft spin) => Kept(spin.State).Worth = Clock(spin) + Seconds;

    public override void Review(Draft spin)
    {
        long left = Kept(spin.State).Worth - Clock(spin);
        if (left <= 0)
            return;
        int[] cells = spin.Find(Symbol);
        long prize = (long)(cells.Length * Stakes * spin.Stake);
        spin.Prize += prize;
        spin.Tell(20, FormattableString.Invariant($"{left}_{Symbol}_{Stakes}_{List(cells)}_{prize}"));
    }
}
