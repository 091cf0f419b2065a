namespace Game.MiniGames.Overlays;

/// <summary>A chili that rains down, with free spins or more picks.</summary>
public class FlyChili_pre : FallingPick
{
    /// <param name="value">Free spins; below 1 it is so many more picks.</param>
    public void ClickIcon(int value)
    {
        if (value < 0)
            Fly($"+{-value} PICK", "Subjects/Key", new(560, 280, -20));
        else
            Fly($"+{value} FREE", "Kit/star", new(-270, 280, -20));
    }
}
