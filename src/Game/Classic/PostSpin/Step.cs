namespace Game.Classic.PostSpin;

/// <summary>One row of a list of things to be done one after another.</summary>
/// <param name="Name">For the log.</param>
/// <param name="IsDue">It is this step's turn; asked once in each pass, as some answers are given only once.</param>
/// <param name="Start">Begins it. True: it runs, and goes through the list again when it ends. False: the list goes on at once.</param>
/// <param name="IsShort">The player needn't see it: he may skip what follows the spin when no other steps are due.</param>
public readonly record struct Step(string Name, Func<bool> IsDue, Func<bool> Start, bool IsShort = false)
{
    /// <summary>False when it isn't due or takes no time. A step that fails is passed over, as the player has to get on.</summary>
    public bool Begins()
    {
        Step step = this;
        bool begins = false;
        World.Guard(() => begins = step.IsDue() && step.Start(), "After the spin: " + Name);
        return begins;
    }
}
