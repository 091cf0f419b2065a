namespace Server.Machines.Bars;

/// <summary>A reel turns wild for the next two spins, as long as the stake stays the one that it was won with.</summary>
abstract class WildReelBar : Bar
{
    /// <summary>What the protocol says of a reel.</summary>
    protected const int Off = 0, Runs = 1, Completed = 2;

    const int Spins = 2;
    const string Name = "wild-reel";

    protected Trick Holding => new(Name, 0, Hold);

    /// <summary>The reel that is wild, -1 for none. Count is its spins left, Step its number, Worth its stake.</summary>
    protected int WildReel(MachineState state) => Kept(state).Count > 0 ? Kept(state).Step : -1;

    protected static string ForReels<T>(Func<int, T> value) => List(Enumerable.Range(0, 5).Select(value));

    protected string Stakes(MachineState state) => ForReels(reel => reel == WildReel(state) ? Kept(state).Worth : 0);

    /// <param name="states">One for each reel.</param>
    protected abstract void Say(Draft spin, string states);

    public override void Prepare(Draft spin) => Say(spin, ForReels(_ => Off));

    /// <returns>The states of the reels.</returns>
    protected string Complete(Draft spin, int wildReel)
    {
        Progress held = Kept(spin.State);
        (held.Count, held.Step, held.Worth) = (Spins, wildReel, spin.Stake);
        spin.GoOn(Name, isFree: false);
        return ForReels(reel => reel == wildReel ? Completed : Off);
    }

    void Hold(Draft spin)
    {
        Progress held = Kept(spin.State);
        if (held.Worth != spin.Stake)
            held.Count = 0;
        if (held.Count == 0)
            return;
        spin.Put(Symbols.Wild, spin.Reel(held.Step));
        if (--held.Count > 0)
            spin.GoOn(Name, isFree: false);
        Say(spin, ForReels(reel => reel == WildReel(spin.State) ? Runs : Off));
    }
}
