namespace Engine;

/// <summary>One playing of a clip. Once it has ended every call is harmless and touches no other sound.</summary>
public sealed class PlayingSound
{
    readonly IAudio m_output;
    int m_voice, m_card;
    bool m_voiceLoops;
    float m_volume;
    float m_fadeStep, m_fadeTo;
    bool m_stopsFaded;

    internal PlayingSound(Clip clip, IAudio output, float volume, bool loop)
    {
        (Clip, m_output, m_volume, Loop) = (clip, output, volume, loop);
        Sound();
    }

    public Clip Clip { get; }

    /// <summary>The sound hasn't ended yet; a held one counts as playing.</summary>
    public bool IsPlaying { get; private set; } = true;

    /// <summary>Seconds played, of this round when it loops.</summary>
    public float Time { get; private set; }

    /// <summary>May be changed while it plays: it takes effect at the clip's next end.</summary>
    public bool Loop { get; set; }

    public float Volume
    {
        get => m_volume;
        set
        {
            m_volume = value;
            m_fadeStep = 0;
            if (IsPlaying)
                m_output.SetVolume(m_voice, value);
        }
    }

    /// <summary>Holds the sound where it is.</summary>
    public bool Paused
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (IsPlaying)
                m_output.SetPaused(m_voice, value);
        }
    }

    public void Stop()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        m_output.Stop(m_voice);
    }

    /// <summary>Changes the volume over a time.</summary>
    /// <param name="stop">End the sound then.</param>
    public void Fade(float volume, float seconds, bool stop = false)
    {
        float frames = MathF.Max(1, seconds / World.Delta);
        (m_fadeTo, m_fadeStep, m_stopsFaded) = (volume, (volume - m_volume) / frames, stop);
        if (m_fadeStep == 0)
            EndFade();
    }

    internal void Advance()
    {
        if (!IsPlaying || Paused)
            return;
        if (Loop && m_card != m_output.Card)
        {
            m_output.Stop(m_voice);     // it may have been asked for while the card changed
            Sound();
        }
        if (m_fadeStep != 0)
            StepFade();
        Time += World.Delta;
        if (!IsPlaying || Time < Clip.Seconds - World.Tolerance)
            return;
        if (!Loop)
        {
            IsPlaying = false;
            if (m_voiceLoops)
                m_output.Stop(m_voice);
            return;
        }
        Time = MathF.Max(0, Time - Clip.Seconds);
        if (!m_voiceLoops)
            Sound();
    }

    void Sound()
    {
        m_voiceLoops = Loop;
        m_card = m_output.Card;
        m_voice = m_output.Play(Clip, m_volume, Loop);
    }

    void StepFade()
    {
        float step = m_fadeStep, volume = m_volume + step;
        if (step > 0 ? volume >= m_fadeTo : volume <= m_fadeTo)
        {
            EndFade();
            return;
        }
        Volume = volume;
        m_fadeStep = step;
    }

    void EndFade()
    {
        Volume = m_fadeTo;
        if (m_stopsFaded)
            Stop();
    }
}
