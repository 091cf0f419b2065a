namespace Game.Classic.PostSpin;

/// <summary>What the display of wins shows.</summary>
enum WinDisplay
{
    Idle,

    /// <summary>All winning lines at once.</summary>
    AllLines,

    /// <summary>One after another, or a special win with all its cells.</summary>
    LineByLine,
}
