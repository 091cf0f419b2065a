using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;

namespace Art.Sheets;

/// <summary>PNG files with 256 colours: a third of the size, for pictures that are never still.</summary>
static class IndexedPng
{
    /// <summary>Scatters the rounding of opacity, so that soft light shows no steps.</summary>
    static readonly int[] s_grain = [-7, 1, -5, 3, 5, -3, 7, -1, -4, 4, -6, 2, 8, 0, 6, -2];

    public static byte[] Encode(SKBitmap bitmap)
    {
        using SKBitmap plain = Png.Plain(bitmap);
        Span<uint> pixels = MemoryMarshal.Cast<byte, uint>(plain.GetPixelSpan());
        var palette = new Palette(pixels);
        var (width, height) = (plain.Width, plain.Height);
        var rows = new byte[height * (width + 1)];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                rows[y * (width + 1) + x + 1] = palette.Find(Grained(pixels[y * width + x], s_grain[y % 4 * 4 + x % 4]));

        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        (header[8], header[9]) = (8, 3);
        Chunk(file, "IHDR", header);
        Chunk(file, "PLTE", [.. palette.Colours.SelectMany(colour => new[] { colour.R, colour.G, colour.B })]);
        Chunk(file, "tRNS", [.. palette.Colours.Select(colour => colour.A)]);
        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true))
            zip.Write(rows);
        Chunk(file, "IDAT", packed.ToArray());
        Chunk(file, "IEND", []);
        return file.ToArray();
    }

    static uint Grained(uint pixel, int grain) =>
        pixel >> 24 is 0 or 255 ? pixel : pixel & 0xFFFFFF | (uint)Math.Clamp((int)(pixel >> 24) + grain, 1, 255) << 24;

    static void Chunk(Stream file, string kind, byte[] data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        byte[] body = [.. Encoding.ASCII.GetBytes(kind), .. data];
        file.Write(body);
        BinaryPrimitives.WriteUInt32BigEndian(number, Checksum(body));
        file.Write(number);
    }

    static uint Checksum(byte[] data)
    {
        var sum = uint.MaxValue;
        foreach (byte part in data)
        {
            sum ^= part;
            for (int bit = 0; bit < 8; bit++)
                sum = (sum & 1) == 0 ? sum >> 1 : sum >> 1 ^ 0xEDB88320;
        }
        return ~sum;
    }
}
