using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop.Audio;

/// <summary>One playing of a clip.</summary>
abstract unsafe class Voice : IDisposable
{
    /// <summary>Seconds for which a sound that was stopped, or whose clip is over, is waited for: the sound card may have stopped.</summary>
    const float LongestFade = 0.2f, LongestDelay = 2;

    readonly Ramp m_ramp = new();
    readonly Stopwatch m_clock = new();
    float m_longest;
    readonly Processor m_processor;     // the sound library calls it, so it has to stay alive
    float m_volume;
    bool m_isRamping, m_isPaused, m_isStopped;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate void Processor(void* samples, uint frames);

    protected Voice(Clip clip, AudioStream stream, bool loop)
    {
        (Clip, Stream) = (clip, stream);
        m_longest = loop ? float.PositiveInfinity : clip.Seconds + LongestDelay;
        m_processor = (samples, frames) => m_ramp.Apply(new(samples, (int)frames * 2));
    }

    public Clip Clip { get; }

    protected AudioStream Stream { get; }

    delegate* unmanaged[Cdecl]<void*, uint, void> Callback =>
        (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(m_processor);

    public virtual void Play()
    {
        Raylib.PlayAudioStream(Stream);
        m_clock.Start();
    }

    public void SetVolume(float volume)
    {
        m_volume = volume;
        Turn();
    }

    public void SetPaused(bool paused)
    {
        m_isPaused = paused;
        Turn();
        if (paused)
        {
            m_clock.Stop();
            return;
        }
        m_clock.Start();
        Raylib.ResumeAudioStream(Stream);
    }

    /// <summary>It has ended as soon as it can't be heard any more.</summary>
    public void Stop()
    {
        m_isStopped = true;
        m_longest = LongestFade;
        m_clock.Restart();
        Turn();
    }

    /// <summary>Called many times a second; false when it has ended.</summary>
    public bool GoOn()
    {
        if (m_isStopped && m_ramp.IsSilent || m_clock.Elapsed.TotalSeconds > m_longest)
            return false;
        if (m_isPaused && m_ramp.IsSilent)
            Raylib.PauseAudioStream(Stream);
        else if (m_isRamping && m_ramp.HasArrived)
        {
            Raylib.SetAudioStreamVolume(Stream, m_volume);
            EndRamp();
        }
        return m_isPaused || IsSounding();
    }

    protected abstract bool IsSounding();

    /// <summary>The ramp stands in for the sound library's own volume, but only as long as it changes: that thread mustn't wait for the game.</summary>
    void Turn()
    {
        m_ramp.Aim = m_isPaused || m_isStopped ? 0 : m_volume;
        if (m_isRamping)
            return;
        m_isRamping = true;
        Raylib.AttachAudioStreamProcessor(Stream, Callback);
        Raylib.SetAudioStreamVolume(Stream, 1);
    }

    void EndRamp()
    {
        if (m_isRamping)
            Raylib.DetachAudioStreamProcessor(Stream, Callback);
        m_isRamping = false;
    }

    public virtual void Dispose() => EndRamp();
}
