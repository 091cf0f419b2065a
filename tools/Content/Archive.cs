using System.IO.Compression;

namespace Content;

/// <summary>Zip files that have the same bytes for the same entries, and that appear whole or not at all.</summary>
public static class Archive
{
    static readonly string[] compressed = [".png", ".qoa"];
    static readonly DateTimeOffset someDay = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <param name="label">Says what the file was made from.</param>
    public static void Write(string file, IEnumerable<Entry> entries, string label)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        string draft = $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}.draft";
        using (var zip = new ZipArchive(File.Create(draft), ZipArchiveMode.Create))
        {
            zip.Comment = label;
            foreach (Entry entry in entries.OrderBy(entry => entry.Name, StringComparer.Ordinal))
            {
                var place = zip.CreateEntry(entry.Name,
                    compressed.Contains(Path.GetExtension(entry.Name)) ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
                place.LastWriteTime = someDay;
                using Stream stream = place.Open();
                stream.Write(entry.Bytes);
            }
        }
        File.Move(draft, file, overwrite: true);
    }

    /// <summary>The label of a file, or null when there is no such file or it is damaged.</summary>
    public static string? Label(string file)
    {
        try
        {
            using ZipArchive zip = ZipFile.OpenRead(file);
            return zip.Comment;
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            return null;
        }
    }

    public static List<Entry> Read(string file)
    {
        using ZipArchive zip = ZipFile.OpenRead(file);
        return [.. zip.Entries.Select(Read)];
    }

    static Entry Read(ZipArchiveEntry entry)
    {
        var bytes = new byte[entry.Length];
        using Stream stream = entry.Open();
        stream.ReadExactly(bytes);
        return new Entry(entry.FullName, bytes);
    }
}
