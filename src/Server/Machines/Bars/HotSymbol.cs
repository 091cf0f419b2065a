namespace Server.Machines.Bars;

/// <summary>For a minute one symbol pays wherever it lands.</summary>
sealed class HotSymbol : Bar
{
    const int Type = 20, Seconds = 60, Symbol = 2, Every = 150;
    const double Stakes = 0.5;

    public override Trick[] Tricks => [new("hot", Every, Heat)];

    static long Clock(DateTime now) => now.Ticks / TimeSpan.TicksPerSecond;

    void Heat(Draft spin) => Kept(spin.State).Worth = Clock(spin.Now) + Seconds;

    long Left(MachineState state, DateTime now) => Kept(state).Worth - Clock(now);

    public override string? Query(MachineState state, DateTime now) =>
        Left(state, now) is > 0 and var left ? Draft.Entry(Type, left, Symbol, Stakes, "", 0) : null;

    public override void Review(Draft spin)
    {
        long left = Left(spin.State, spin.Now);
        if (left <= 0)
            return;
        int[] cells = spin.Find(Symbol);
        long prize = (long)(cells.Length * Stakes * spin.Stake);
        spin.Prize += prize;
        spin.Tell(Type, left, Symbol, Stakes, cells, prize);
    }
}
