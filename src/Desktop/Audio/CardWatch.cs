using Raylib_cs;

namespace Desktop.Audio;

/// <summary>Plays silence, to learn whether the sound card still takes anything.</summary>
sealed unsafe class CardWatch : IDisposable
{
    /// <summary>Milliseconds after which a card has stopped: the sound library waits for five seconds before it gives one up.</summary>
    const int LongestSilence = 6000;

    /// <summary>Milliseconds between two looks after which it was the game that had stopped: the computer has slept.</summary>
    const int LongestLook = 2000;

    readonly AudioStream m_silence = Raylib.LoadAudioStream(48000, 16, 1);
    long m_lastLook, m_lastPiece;

    public CardWatch() => Raylib.PlayAudioStream(m_silence);

    /// <summary>Wants to be asked every second.</summary>
    public bool HasStopped()
    {
        long now = Environment.TickCount64;
        if (Raylib.IsAudioStreamProcessed(m_silence))
        {
            short silence = 0;
            Raylib.UpdateAudioStream(m_silence, &silence, 1);
            m_lastPiece = now;
        }
        else if (now - m_lastLook > LongestLook)
            m_lastPiece = now;
        m_lastLook = now;
        return now - m_lastPiece > LongestSilence;
    }

    public void Dispose() => Raylib.UnloadAudioStream(m_silence);
}
