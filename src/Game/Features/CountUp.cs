namespace Game.Features;

/// <summary>Counts a win up while its fanfare sounds.</summary>
public sealed class CountUp
{
    const int Near = 10;

    public double Shown { get; private set; }

    /// <summary>Whole seconds for the whole win; a shorter sound than one second counts nothing, the player has to ask for the sum.</summary>
    public int Seconds { get; set; }

    /// <summary>To be called in each frame; true when the win is there.</summary>
    public bool Step(long win)
    {
        if (win - Shown < Near)
            Shown = win;
        else if (Seconds > 0)
            Shown += World.Delta * (win / Seconds);
        return Shown == win;
    }

    public void Finish(long win) => Shown = win;

    public override string ToString() => $"{Math.Floor(Shown):n0}";
}
