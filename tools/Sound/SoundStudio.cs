using Sound.Mix;
using Sound.Score;

namespace Sound;

/// <summary>Turns scores into sounds.</summary>
public static class SoundStudio
{
    /// <summary>Plays every piece of a score; a series gives several sounds.</summary>
    public static IReadOnlyList<Take> Play(string score)
    {
        Task<Take>[] takes = [.. ScoreReader.Read(score).SelectMany(piece => piece.Takes.Select(take =>
            Task.Run(() => new Take(take.Name, take.Piece, Play(take.Piece)))))];
        return [.. takes.Select(take => take.GetAwaiter().GetResult())];
    }

    static Recording Play(Piece piece)
    {
        try
        {
            return Mixer.Play(piece);
        }
        catch (ScoreException error)
        {
            throw new ScoreException(error.Message, piece.Line);
        }
    }
}
