using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;

namespace Art.Sheets;

/// <summary>PNG files with 256 colours: a third of the size, for pictures that are never still.</summary>
internal static class IndexedPng
{
    /// <summary>Scatters the rounding of colours, so that soft light shows no steps.</summary>
    private static readonly int[] Grain = [-7, 1, -5, 3, 5, -3, 7, -1, -4, 4, -6, 2, 8, 0, 6, -2];

    public static byte[] Encode(SKBitmap bitmap)
    {
        using var plain = Png.Plain(bitmap);
        var pixels = MemoryMarshal.Cast<byte, uint>(plain.GetPixelSpan());
        var palette = new Palette(pixels);
        var rows = new byte[plain.Height * (plain.Width + 1)];
        for (var y = 0; y < plain.Height; y++)
            for (var x = 0; x < plain.Width; x++)
                rows[y * (plain.Width + 1) + x + 1] = palette.Find(Grained(pixels[y * plain.Width + x], Grain[y % 4 * 4 + x % 4]));

        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, plain.Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), plain.Height);
        (header[8], header[9]) = (8, 3);
        Chunk(file, "IHDR", header);
        Chunk(file, "PLTE", [.. palette.Colours.SelectMany(colour => new[] { colour.R, colour.G, colour.B })]);
        Chunk(file, "tRNS", [.. palette.Colours.Select(colour => colour.A)]);
        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize, leaveOpen: true))
            zip.Write(rows);
        Chunk(file, "IDAT", packed.ToArray());
        Chunk(file, "IEND", []);
        return file.ToArray();
    }

    private static uint Grained(uint pixel, int grain)
    {
        var opacity = pixel >> 24;
        if (opacity == 0)
            return 0;
        var result = opacity == 255 ? 0xFF000000 : (uint)Math.Clamp((int)opacity + grain, 1, 255) << 24;
        for (var shift = 0; shift < 24; shift += 8)
            result |= (uint)Math.Clamp((int)(pixel >> shift & 255) + grain / 2, 0, 255) << shift;
        return result;
    }

    private static void Chunk(Stream file, string kind, byte[] data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        byte[] body = [.. Encoding.ASCII.GetBytes(kind), .. data];
        file.Write(body);
        BinaryPrimitives.WriteUInt32BigEndian(number, Checksum(body));
        file.Write(number);
    }

    private static uint Checksum(byte[] data)
    {
        var sum = uint.MaxValue;
        foreach (var part in data)
        {
            sum ^= part;
            for (var bit = 0; bit < 8; bit++)
                sum = (sum & 1) == 0 ? sum >> 1 : sum >> 1 ^ 0xEDB88320;
        }
        return ~sum;
    }
}
