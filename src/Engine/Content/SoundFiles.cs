using System.Buffers.Binary;
using System.Text;

namespace Engine.Content;

/// <summary>Sounds in files outside packages: WAV, or QOA as packages have it.</summary>
public static class SoundFiles
{
    const int SliceLength = 20, WavHeader = 44;

    /// <summary>What the eight codes of a slice stand for, in units of its scale.</summary>
    static readonly double[] s_steps = [0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7];

    /// <summary>Null when the bytes are no such sound.</summary>
    public static Clip? Read(string name, byte[] bytes)
    {
        try
        {
            return new Clip(name, bytes.AsSpan().StartsWith("RIFF"u8) ? WavSeconds(bytes) : Headers.SoundSeconds(bytes), () => bytes);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>The chunks "fmt " and "data" say how many bytes there are, and how many make a second.</summary>
    static float WavSeconds(ReadOnlySpan<byte> bytes)
    {
        uint bytesPerSecond = 0;
        for (long at = 12; at + 24 <= bytes.Length || at + 8 <= bytes.Length && bytesPerSecond > 0;)
        {
            ReadOnlySpan<byte> chunk = bytes[(int)at..];
            uint length = BinaryPrimitives.ReadUInt32LittleEndian(chunk[4..]);
            if (chunk.StartsWith("fmt "u8))
                bytesPerSecond = BinaryPrimitives.ReadUInt32LittleEndian(chunk[16..]);
            else if (chunk.StartsWith("data"u8) && bytesPerSecond > 0)
                return length / (float)bytesPerSecond;
            at += 8 + length + length % 2;
        }
        throw new InvalidDataException("not a sound");
    }

    /// <summary>The bytes of a WAV file with this sound.</summary>
    public static byte[] ToWav(Clip clip)
    {
        byte[] sound = clip.Encoded;
        if (!sound.AsSpan().StartsWith("qoaf"u8))
            return sound;
        int channels = sound[8], rate = BinaryPrimitives.ReadInt32BigEndian(sound.AsSpan(8)) & 0xFFFFFF;
        int length = 2 * channels * BinaryPrimitives.ReadInt32BigEndian(sound.AsSpan(4));
        var wav = new MemoryStream(WavHeader + length);
        using (var writer = new BinaryWriter(wav, Encoding.ASCII))
        {
            writer.Write("RIFF"u8);
            writer.Write(WavHeader - 8 + length);
            writer.Write("WAVEfmt "u8);
            writer.Write(16);
            writer.Write((short)1);
            writer.Write((short)channels);
            writer.Write(rate);
            writer.Write(2 * channels * rate);
            writer.Write((short)(2 * channels));
            writer.Write((short)16);
            writer.Write("data"u8);
            writer.Write(length);
            foreach (short sample in Decode(sound, channels))
                writer.Write(sample);
        }
        return wav.ToArray();
    }

    /// <summary>Frames of slices, which the channels take in turn. Each sample is a guess from the last four, put right by its code.</summary>
    static short[] Decode(ReadOnlySpan<byte> sound, int channels)
    {
        var samples = new short[channels * BinaryPrimitives.ReadInt32BigEndian(sound[4..])];
        var heard = new int[channels, 4];
        var weights = new int[channels, 4];
        sound = sound[8..];
        for (int start = 0; start < samples.Length;)
        {
            int end = start + channels * BinaryPrimitives.ReadUInt16BigEndian(sound[4..]);
            sound = sound[8..];
            for (int channel = 0; channel < channels; channel++, sound = sound[16..])
                for (int i = 0; i < 4; i++)
                    (heard[channel, i], weights[channel, i]) =
                        (BinaryPrimitives.ReadInt16BigEndian(sound[(2 * i)..]), BinaryPrimitives.ReadInt16BigEndian(sound[(8 + 2 * i)..]));
            for (; start < end; start += channels * SliceLength)
                for (int channel = 0; channel < channels; channel++, sound = sound[8..])
                {
                    ulong slice = BinaryPrimitives.ReadUInt64BigEndian(sound);
                    double scale = Math.Round(Math.Pow((slice >> 60) + 1, 2.75));
                    for (int i = 0, at = start + channel; i < SliceLength && at < end; i++, at += channels)
                        samples[at] = Next(channel, (int)Math.Round(scale * s_steps[slice >> 57 - 3 * i & 7], MidpointRounding.AwayFromZero));
                }
            start = end;
        }
        return samples;

        short Next(int channel, int correction)
        {
            int guess = 0;
            for (int i = 0; i < 4; i++)
                guess += heard[channel, i] * weights[channel, i];
            int sample = Math.Clamp((guess >> 13) + correction, short.MinValue, short.MaxValue);
            for (int i = 0; i < 4; i++)
            {
                weights[channel, i] += heard[channel, i] < 0 ? -(correction >> 4) : correction >> 4;
                heard[channel, i] = i < 3 ? heard[channel, i + 1] : sample;
            }
            return (short)sample;
        }
    }
}
