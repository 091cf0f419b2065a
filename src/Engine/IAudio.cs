namespace Engine;

/// <summary>Makes sounds heard. The engine itself keeps track of what plays and until when, so a game without speakers goes on the same.</summary>
public interface IAudio
{
    /// <summary>Another number says that all that played is lost, as the sound card was: loops have to begin anew.</summary>
    int Card => 0;

    /// <summary>Starts a clip and returns a number for the calls below.</summary>
    int Play(Clip clip, float volume, bool loop);

    void SetVolume(int voice, float volume);

    void SetPaused(int voice, bool paused);

    void Stop(int voice);
}

public sealed class Silence : IAudio
{
    public int Play(Clip clip, float volume, bool loop) => 0;

    public void SetVolume(int voice, float volume) { }

    public void SetPaused(int voice, bool paused) { }

    public void Stop(int voice) { }
}
