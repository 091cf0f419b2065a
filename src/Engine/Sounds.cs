namespace Engine;

/// <summary>Plays clips. What plays, and until when, follows from the world's clock, with or without something to hear it on.</summary>
public sealed class Sounds
{
    readonly List<PlayingSound> m_playing = [];

    /// <summary>What makes the sounds heard.</summary>
    public IAudio Output { get; set; } = new Silence();

    public IReadOnlyList<PlayingSound> Playing => m_playing;

    /// <summary>Plays a clip; null without one.</summary>
    public PlayingSound? Play(Clip? clip, float volume = 1, bool loop = false)
    {
        if (!clip.Exists())
            return null;
        var sound = new PlayingSound(clip, Output, volume, loop);
        m_playing.Add(sound);
        return sound;
    }

    internal void Advance()
    {
        foreach (PlayingSound sound in m_playing)
            sound.Advance();
        m_playing.RemoveAll(static sound => !sound.IsPlaying);
    }
}
