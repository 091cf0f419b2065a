namespace Content;

/// <summary>Keeps what took long to make, by the key of its source.</summary>
public sealed class Cache(string folder)
{
    static readonly TimeSpan kept = TimeSpan.FromDays(7);

    public IEnumerable<Entry> Make(Source source)
    {
        if (source.Key == null)
            return source.Make();
        string file = Path.Combine(folder, source.Key);
        if (Archive.Label(file) != null)
        {
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            return Archive.Read(file);
        }
        Entry[] entries = [.. source.Make()];
        Archive.Write(file, entries, source.File);
        return entries;
    }

    /// <summary>Forgets what no build has asked for in a while.</summary>
    public void Tidy()
    {
        if (Directory.Exists(folder))
            foreach (string file in Directory.GetFiles(folder).Where(file => File.GetLastWriteTimeUtc(file) < DateTime.UtcNow - kept))
                File.Delete(file);
    }
}
