using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop.Audio;

/// <summary>One playing of a clip.</summary>
abstract unsafe class Voice : IDisposable
{
    readonly Ramp m_ramp = new();
    readonly Processor m_processor;     // the sound library calls it, so it has to stay alive
    bool m_isRamping, m_isPaused, m_isStopped;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate void Processor(void* samples, uint frames);

    protected Voice(Clip clip, AudioStream stream)
    {
        (Clip, Stream) = (clip, stream);
        m_processor = (samples, frames) => m_ramp.Apply(new(samples, (int)frames * 2));
    }

    public Clip Clip { get; }

    protected AudioStream Stream { get; }

    delegate* unmanaged[Cdecl]<void*, uint, void> Callback =>
        (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(m_processor);

    public virtual void Play()
    {
        Turn(up: true);
        Raylib.PlayAudioStream(Stream);
    }

    public void SetVolume(float volume) => Raylib.SetAudioStreamVolume(Stream, volume);

    public void SetPaused(bool paused)
    {
        m_isPaused = paused;
        Turn(!paused);
        if (!paused)
            Raylib.ResumeAudioStream(Stream);
    }

    /// <summary>It has ended as soon as it can't be heard any more.</summary>
    public void Stop()
    {
        m_isStopped = true;
        Turn(up: false);
    }

    /// <summary>Called many times a second; false when it has ended.</summary>
    public bool GoOn()
    {
        if (m_ramp.IsSettled)
        {
            if (m_isStopped)
                return false;
            if (m_isPaused)
                Raylib.PauseAudioStream(Stream);
            else
                EndRamp();
        }
        return m_isPaused || IsSounding();
    }

    protected abstract bool IsSounding();

    void Turn(bool up)
    {
        m_ramp.IsUp = up;
        if (!m_isRamping)
            Raylib.AttachAudioStreamProcessor(Stream, Callback);
        m_isRamping = true;
    }

    /// <summary>The sound library's own thread is left alone as long as nothing changes: it mustn't wait for the game.</summary>
    void EndRamp()
    {
        if (m_isRamping)
            Raylib.DetachAudioStreamProcessor(Stream, Callback);
        m_isRamping = false;
    }

    public virtual void Dispose() => EndRamp();
}
