using Desktop.Audio;

namespace Tests.Desktop;

public class RampTests
{
    readonly Ramp m_ramp = new();

    /// <summary>What becomes of a hundredth of a second of a steady sound.</summary>
    float[] Hear()
    {
        float[] samples = [.. Enumerable.Repeat(1f, 960)];
        m_ramp.Apply(samples);
        return samples;
    }

    [Fact]
    public void A_sound_is_held_and_goes_on_without_a_click()
    {
        float[] heard = Hear();
        Assert.All(heard, sample => Assert.Equal(1, sample));     // its attack is its own
        Assert.True(m_ramp.IsSettled);
        m_ramp.IsUp = false;
        heard = [.. heard, .. Hear(), .. Hear(), .. Hear()];
        Assert.True(m_ramp.IsSettled);
        Assert.Equal(0, heard[^1]);
        m_ramp.IsUp = true;
        heard = [.. heard, .. Hear(), .. Hear(), .. Hear()];
        Assert.Equal(1, heard[^1]);
        Assert.All(heard.Zip(heard.Skip(2)), pair => Assert.InRange(pair.Second - pair.First, -0.002f, 0.002f));
    }

    [Fact]
    public void What_is_held_before_it_was_heard_stays_silent_and_begins_whole()
    {
        m_ramp.IsUp = false;
        Assert.True(m_ramp.IsSettled);
        m_ramp.IsUp = true;
        Assert.Equal(1, Hear()[0]);
    }
}
