namespace Desktop.Audio;

/// <summary>Takes a sound down and up again within 20 ms: what is cut off from one sample to the next clicks.</summary>
public sealed class Ramp
{
    const float Step = 1f / 960;

    volatile bool m_isUp = true;
    volatile float m_gain;
    bool m_hasBegun;

    public bool IsUp { get => m_isUp; set => m_isUp = value; }

    /// <summary>Nothing is left to change.</summary>
    public bool IsSettled => m_gain == (m_isUp ? 1 : 0);

    /// <summary>Changes the next samples, left and right in turns. A sound's first ones are left as they are: it has an attack of its own.</summary>
    public void Apply(Span<float> samples)
    {
        float aim = m_isUp ? 1 : 0, gain = m_hasBegun ? m_gain : aim;
        m_hasBegun = true;
        for (int sample = 0; sample < samples.Length; sample += 2)
        {
            gain += Math.Clamp(aim - gain, -Step, Step);
            samples[sample] *= gain;
            samples[sample + 1] *= gain;
        }
        m_gain = gain;
    }
}
