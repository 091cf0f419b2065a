using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Desktop.Drawing;

/// <summary>
/// Reads pictures as the content build writes them: PNG with four bytes a pixel in one piece, each row as what it adds to the one above. The
/// window's library reads any PNG, but takes several times longer.
/// </summary>
static class RowPng
{
    const int Piece = 33, Rows = Piece + 8;     // where it begins, with its length, and the rows in it
    const int LongestSide = 16384;
    const byte AddedToAbove = 2;

    /// <summary>The size of a picture that may be written so; false for all others.</summary>
    public static bool ReadSize(ReadOnlySpan<byte> encoded, out int width, out int height)
    {
        (width, height) = (0, 0);
        if (encoded.Length < Rows || !encoded[24..].StartsWith((ReadOnlySpan<byte>)[8, 6, 0, 0, 0]) || !encoded[(Piece + 4)..].StartsWith("IDAT"u8))
            return false;
        (width, height) = (BinaryPrimitives.ReadInt32BigEndian(encoded[16..]), BinaryPrimitives.ReadInt32BigEndian(encoded[20..]));
        return width is > 0 and <= LongestSide && height is > 0 and <= LongestSide;
    }

    /// <summary>False when it is damaged or written otherwise after all.</summary>
    public static bool Read(byte[] encoded, int width, Span<uint> pixels)
    {
        uint length = BinaryPrimitives.ReadUInt32BigEndian(encoded.AsSpan(Piece));
        using var rows = new ZLibStream(new MemoryStream(encoded, Rows, (int)Math.Min(length, encoded.Length - Rows)), CompressionMode.Decompress);
        try
        {
            ReadOnlySpan<uint> above = new uint[width];
            for (int start = 0; start < pixels.Length; start += width)
            {
                if (rows.ReadByte() != AddedToAbove)
                    return false;
                Span<uint> row = pixels.Slice(start, width);
                rows.ReadExactly(MemoryMarshal.AsBytes(row));
                Add(above, row);
                above = row;
            }
            return true;
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            return false;
        }
    }

    /// <summary>Two colours of a pixel at a time.</summary>
    static void Add(ReadOnlySpan<uint> above, Span<uint> row)
    {
        const uint even = 0x00ff00ff, odd = 0xff00ff00;
        for (int x = 0; x < row.Length; x++)
            row[x] = (row[x] & even) + (above[x] & even) & even | (row[x] & odd) + (above[x] & odd) & odd;
    }
}
