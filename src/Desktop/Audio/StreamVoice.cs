using Engine;
using Raylib_cs;

namespace Desktop.Audio;

/// <summary>Plays a long clip, which it hands to the sound library piece by piece. A loop goes on with its first sample right after its last one.</summary>
sealed unsafe class StreamVoice : Voice
{
    /// <summary>Length of a piece. There are always two: one bears a hold-up of two thirds of a second, as when a busy computer loads the lobby.</summary>
    public const int Frames = 32768;

    readonly Wave m_wave;
    readonly bool m_loop;
    readonly short[] m_piece;
    int m_next;         // sample
    int m_silent;       // pieces since the end

    public StreamVoice(Clip clip, Wave wave, bool loop) : base(clip, Raylib.LoadAudioStream(wave.SampleRate, 16, wave.Channels), loop)
    {
        (m_wave, m_loop) = (wave, loop);
        m_piece = new short[Frames * wave.Channels];
    }

    public override void Play()
    {
        Fill();
        base.Play();
    }

    protected override bool IsSounding()
    {
        Fill();
        return m_silent < 3;
    }

    void Fill()
    {
        while (Raylib.IsAudioStreamProcessed(Stream) && m_silent < 3)
        {
            var samples = new ReadOnlySpan<short>(m_wave.Data, (int)(m_wave.SampleCount * m_wave.Channels));
            if (m_next == samples.Length)
                m_silent++;
            for (int filled = 0; filled < m_piece.Length;)
            {
                int count = Math.Min(m_piece.Length - filled, samples.Length - m_next);
                samples.Slice(m_next, count).CopyTo(m_piece.AsSpan(filled));
                filled += count;
                m_next += count;
                if (m_next < samples.Length)
                    continue;
                if (!m_loop)
                {
                    m_piece.AsSpan(filled).Clear();
                    break;
                }
                m_next = 0;
            }
            fixed (short* piece = m_piece)
                Raylib.UpdateAudioStream(Stream, piece, Frames);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        Raylib.UnloadAudioStream(Stream);
        Raylib.UnloadWave(m_wave);
    }
}
