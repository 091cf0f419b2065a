using System.Buffers.Binary;

namespace Engine.Content;

/// <summary>Reads the size of pictures and the length of sounds from their first bytes.</summary>
static class Headers
{
    /// <exception cref="InvalidDataException">It is neither PNG nor JPEG.</exception>
    public static (int Width, int Height) PictureSize(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length >= 24 && bytes[1..].StartsWith("PNG"u8))
            return (BinaryPrimitives.ReadInt32BigEndian(bytes[16..]), BinaryPrimitives.ReadInt32BigEndian(bytes[20..]));
        return JpegSize(bytes);
    }

    static (int, int) JpegSize(ReadOnlySpan<byte> bytes)
    {
        // segments one after another, until the one that holds the size
        for (int at = 2; bytes.Length > 4 && bytes[0] == 0xFF && bytes[1] == 0xD8 && at + 9 <= bytes.Length && bytes[at] == 0xFF;)
        {
            byte kind = bytes[at + 1];
            if (kind is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC))
                return (BinaryPrimitives.ReadUInt16BigEndian(bytes[(at + 7)..]), BinaryPrimitives.ReadUInt16BigEndian(bytes[(at + 5)..]));
            at += 2 + BinaryPrimitives.ReadUInt16BigEndian(bytes[(at + 2)..]);
        }
        throw new InvalidDataException("not a picture");
    }

    /// <exception cref="InvalidDataException">It isn't a QOA sound.</exception>
    public static float SoundSeconds(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length < 12 || !bytes.StartsWith("qoaf"u8))
            throw new InvalidDataException("not a sound");
        uint samples = BinaryPrimitives.ReadUInt32BigEndian(bytes[4..]);
        uint rate = BinaryPrimitives.ReadUInt32BigEndian(bytes[8..]) & 0xFFFFFF;
        return rate == 0 ? throw new InvalidDataException("a sound without a rate") : samples / (float)rate;
    }
}
