namespace Server.Machines.Bars;

/// <summary>For a minute one symbol pays wherever it lands, at the bet with which it has become hot: a raised one would always gain.</summary>
sealed class HotSymbol : Bar
{
    const int Type = 20, Seconds = 60, Symbol = 2, Every = 185;
    const double Stakes = 0.5;

    public override Trick[] Tricks => [new("hot", Every, Heat)];

    void Heat(Draft spin) => (Kept(spin.State).Until, Kept(spin.State).Worth) = (spin.Now.AddSeconds(Seconds), spin.State.Bet);

    int Left(MachineState state, long bet, DateTime now) => Kept(state).Worth == bet ? (int)Math.Max(0, (Kept(state).Until - now).TotalSeconds) : 0;

    public override string? Query(MachineState state, long bet, DateTime now) =>
        Left(state, bet, now) is > 0 and var left ? Draft.Entry(Type, left, Symbol, Stakes, "", 0) : null;

    public override void Review(Draft spin)
    {
        int left = Left(spin.State, spin.State.Bet, spin.Now);
        if (left == 0)
            return;
        int[] cells = spin.Find(Symbol);
        long prize = (long)(cells.Length * Stakes * spin.Stake);
        spin.Prize += prize;
        spin.Tell(Type, left, Symbol, Stakes, cells, prize);
    }
}
