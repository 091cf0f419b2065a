namespace Sound.Score;

/// <summary>Something in a score that can't be played, with its line where that is known.</summary>
public sealed class ScoreException(string message, int line = 0) : Exception(message)
{
    public int Line => line;
}
