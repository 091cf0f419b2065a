using System.IO.Compression;
using Engine.Content;

namespace Tests.Content;

/// <summary>Makes small packages in memory.</summary>
static class PackageOf
{
    public static byte[] Bytes(params (string Entry, byte[] Bytes)[] entries)
    {
        var file = new MemoryStream();
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create))
            foreach ((string name, byte[] bytes) in entries)
            {
                using Stream entry = zip.CreateEntry(name, CompressionLevel.NoCompression).Open();
                entry.Write(bytes);
            }
        return file.ToArray();
    }

    public static Package Texts(params (string Entry, string Text)[] entries) =>
        Package.Open("test.ab", Bytes([.. entries.Select(entry => (entry.Entry, System.Text.Encoding.UTF8.GetBytes(entry.Text)))]))!;
}
