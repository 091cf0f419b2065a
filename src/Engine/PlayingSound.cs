namespace Engine;

/// <summary>One playing of a clip. When it has ended every call is harmless and touches no other sound.</summary>
public sealed class PlayingSound
{
    internal PlayingSound(Clip clip) => Clip = clip;

    public Clip Clip { get; }
    public bool IsPlaying { get; private set; }
    public float Volume { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Paused { get; set; }

    /// <summary>Seconds played.</summary>
    public float Time => 0;

    public void Stop() => IsPlaying = false;

    /// <summary>Changes the volume over a time; what has faded out may stop.</summary>
    public void Fade(float volume, float seconds, bool stop = false) { }
}
