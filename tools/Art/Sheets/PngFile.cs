using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Art.Sheets;

/// <summary>What PNG files have around their pixels.</summary>
static class PngFile
{
    /// <param name="kind">How a pixel is written: 3 as the number of a colour, 6 as four bytes.</param>
    /// <param name="rows">Each behind a byte that says how it is written.</param>
    public static byte[] Write(int width, int height, byte kind, byte[] rows, params ReadOnlySpan<(string Name, byte[] Data)> colours)
    {
        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        (header[8], header[9]) = (8, kind);
        Chunk(file, "IHDR", header);
        foreach (var (name, data) in colours)
            Chunk(file, name, data);
        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true))
            zip.Write(rows);
        Chunk(file, "IDAT", packed.ToArray());
        Chunk(file, "IEND", []);
        return file.ToArray();
    }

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
