using Sound.Files;
using Sound.Mix;

namespace Tests.Sound;

public sealed class QoaTests
{
    [Theory]
    [InlineData(5120 * 2 + 33, true)]
    [InlineData(19, false)]
    [InlineData(44100, false)]
    public void A_sound_comes_back_nearly_as_it_was(int length, bool wide)
    {
        var sound = new Recording(length, false);
        for (int i = 0; i < length; i++)
        {
            sound.Left[i] = (float)(0.5 * Math.Sin(i * 0.03) + 0.2 * Math.Sin(i * 0.21));
            sound.Right[i] = wide ? (float)(0.6 * Math.Cos(i * 0.05)) : sound.Left[i];
        }

        byte[] bytes = Qoa.Encode(sound);
        Recording heard = Qoa.Decode(bytes);

        Assert.Equal(length, heard.Length);
        Assert.Equal(wide ? 2 : 1, bytes[8]);
        Assert.True(Noise(sound.Left, heard.Left) < 0.01);
        Assert.True(Noise(sound.Right, heard.Right) < 0.01);
    }

    static double Noise(float[] wanted, float[] heard) =>
        Math.Sqrt(wanted.Zip(heard, (a, b) => (double)(a - b) * (a - b)).Average());
}
