using Engine;

namespace Desktop.Audio;

/// <summary>One playing of a clip.</summary>
abstract class Voice(Clip clip) : IDisposable
{
    public Clip Clip { get; } = clip;

    public abstract void Play();

    public abstract void SetVolume(float volume);

    public abstract void SetPaused(bool paused);

    /// <summary>Called many times a second; false when it has ended.</summary>
    public abstract bool GoOn();

    public abstract void Dispose();
}
