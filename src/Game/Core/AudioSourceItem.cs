namespace Game.Core;

/// <summary>A player of one clip at a time. Playing again starts the clip over, also for whoever holds the player already.</summary>
public sealed class AudioSourceItem
{
    PlayingSound? m_As;
    float m_volume = 1;

    public Clip? Clip { get; private set; }
    public bool IsPlaying => m_As is { IsPlaying: true };
    public bool IsLoop => m_As is { Loop: true };

    /// <summary>The clip has played to its end.</summary>
    public bool CanRelease => Clip != null && !IsPlaying;

    public float Volume
    {
        get => m_volume;
        set
        {
            m_volume = value;
            m_As?.Volume = value;
        }
    }

    /// <summary>Held where it is; it still counts as playing.</summary>
    public bool Paused
    {
        get;
        set
        {
            field = value;
            Hold();
        }
    }

    /// <summary>Held as long as a more important tune is heard.</summary>
    public bool IsCovered
    {
        get;
        set
        {
            field = value;
            Hold();
        }
    }

    void Hold() => m_As?.Paused = Paused || IsCovered;

    public AudioSourceItem Play(Clip clip, bool isLoop, float soundVol)
    {
        m_As?.Stop();
        Clip = clip;
        m_volume = soundVol;
        m_As = World.Current.Sounds.Play(clip, soundVol, isLoop);
        Paused = IsCovered = false;
        return this;
    }

    public void Stop() => m_As?.Stop();

    public void ReleaseAs()
    {
        Stop();
        Clip = null;
    }
}
