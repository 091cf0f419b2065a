using Desktop.Audio;

namespace Tests.Desktop;

public class RampTests
{
    readonly Ramp m_ramp = new() { Aim = 0.8f };

    /// <summary>What becomes of the next thirtieth of a second of a steady sound.</summary>
    float[] Hear()
    {
        float[] samples = [.. Enumerable.Repeat(1f, 3200)];
        m_ramp.Apply(samples);
        return samples;
    }

    [Fact]
    public void A_sound_changes_its_volume_without_a_click()
    {
        float[] heard = Hear();
        Assert.Equal(0.8f, heard[0]);       // its attack is its own
        foreach (float volume in (float[])[0.3f, 0, 1])
        {
            m_ramp.Aim = volume;
            Assert.False(m_ramp.HasArrived);
            heard = [.. heard, .. Hear()];
            Assert.True(m_ramp.HasArrived);
            Assert.Equal(volume, heard[^1]);
        }
        Assert.All(heard.Zip(heard.Skip(2)), pair => Assert.InRange(pair.Second - pair.First, -0.002f, 0.002f));
    }

    [Fact]
    public void What_is_held_before_it_was_heard_stays_silent_and_begins_whole()
    {
        m_ramp.Aim = 0;
        Assert.True(m_ramp.IsSilent);
        m_ramp.Aim = 1;
        Assert.Equal(1, Hear()[0]);
    }
}
