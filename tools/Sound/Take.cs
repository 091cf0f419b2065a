using Sound.Mix;
using Sound.Score;

namespace Sound;

/// <summary>A sound that a score asks for: the piece to play, and what the result is called.</summary>
public sealed record Take(string Name, Piece Piece)
{
    /// <summary>Two takes that say the same sound the same.</summary>
    public string Text => $"{Piece.Name} {Piece.Loop} {Piece.Lift}\n{Piece.Text}";

    /// <summary>Everything that the pieces of a score ask for; a series gives several sounds.</summary>
    public static IEnumerable<Take> Read(string score) =>
        ScoreReader.Read(score).SelectMany(piece => piece.Takes.Select(take => new Take(take.Name, take.Piece)));

    public Recording Play()
    {
        try
        {
            return Mixer.Play(Piece);
        }
        catch (ScoreException error)
        {
            throw new ScoreException(error.Message, Piece.Line);
        }
    }
}
