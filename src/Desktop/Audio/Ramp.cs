namespace Desktop.Audio;

/// <summary>Takes the volume of a sound up and down, all the way within 20 ms: what changes from one sample to the next clicks.</summary>
public sealed class Ramp
{
    const float Step = 1f / 960;

    volatile float m_volume, m_aim;
    volatile bool m_hasBegun;

    /// <summary>The volume to go to.</summary>
    public float Aim { get => m_aim; set => m_aim = value; }

    public bool HasArrived => m_hasBegun && m_volume == m_aim;

    /// <summary>It can't be heard any more, or never was.</summary>
    public bool IsSilent => m_volume == 0 && m_aim == 0;

    /// <summary>Changes the next samples, left and right in turns. A sound begins at its full volume: it has an attack of its own.</summary>
    public void Apply(Span<float> samples)
    {
        float aim = m_aim, volume = m_hasBegun ? m_volume : aim;
        m_hasBegun = true;
        for (int sample = 0; sample < samples.Length; sample += 2)
        {
            volume += Math.Clamp(aim - volume, -Step, Step);
            samples[sample] *= volume;
            samples[sample + 1] *= volume;
        }
        m_volume = volume;
    }
}
