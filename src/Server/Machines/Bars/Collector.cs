namespace Server.Machines.Bars;

/// <summary>
/// Tokens are collected until the bar is full; each adds a part of its stake to a pot. They come seldom and several at a time, as the game
/// stands still while they fly.
/// </summary>
abstract class Collector : Bar
{
    public const int Needed = 40;

    public override Trick[] Tricks => [new("collect", 10, Collect), new("fill", 0, Fill)];

    /// <summary>All kinds of a machine share one count, so that a wheel can add to it.</summary>
    public static Progress Bar(MachineState state) => state.Bars.Of(nameof(Collector));

    /// <summary>What a token adds to the pot.</summary>
    public static long Value(long stake) => stake / 4;

    void Fill(Draft spin)
    {
        Add(spin, Needed - 1 - Bar(spin.State).Count);
        Collect(spin);
    }

    void Collect(Draft spin)
    {
        int[] cells = spin.Strew(Token, 3, 5);
        Progress bar = Add(spin, cells.Length);
        Tell(spin, cells, bar, bar.Count >= Needed ? Empty(bar) : 0);
    }

    /// <summary>A pot pays all that it shows, also for tokens beyond those that it needed.</summary>
    protected virtual long Empty(Progress bar)
    {
        long pot = bar.Worth;
        (bar.Count, bar.Worth) = (bar.Count - Needed, 0);
        return pot;
    }

    public static Progress Add(Draft spin, int tokens)
    {
        Progress bar = Bar(spin.State);
        bar.Count += tokens;
        bar.Worth += tokens * Value(spin.Stake);
        return bar;
    }

    /// <param name="pot">What the bar held when this spin has filled it, else 0.</param>
    protected abstract void Tell(Draft spin, int[] cells, Progress bar, long pot);
}
