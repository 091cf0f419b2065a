using System.IO.Compression;
using System.Security.Cryptography;
using System.Xml;
using Engine.Widgets;

namespace Engine.Content;

/// <summary>
/// A package (".ab") of pictures, sounds, texts and templates, each made when it is first asked for.
/// Looking for what it doesn't have gives null.
/// </summary>
public sealed class Package
{
    const int MostPacked = 1100;        // how many times smaller packing can make something
    const int SumLength = 64;

    static readonly string[] s_textEndings = [".txt", ".xml", ".json"];

    readonly ZipArchive m_zip;
    readonly Dictionary<string, ZipArchiveEntry> m_entries;
    readonly Dictionary<string, Living?> m_handedOut = [];
    readonly Dictionary<string, TemplateSource?> m_sources = [];
    readonly Dictionary<(string Entry, bool Portrait), Compiled> m_templates = [];
    readonly List<Encoded> m_encoded = [];
    bool m_closed;

    Package(string name, Stream stream)
    {
        Name = name;
        m_zip = new ZipArchive(stream, ZipArchiveMode.Read);
        m_entries = m_zip.Entries.ToDictionary(entry => entry.FullName);
    }

    public string Name { get; }

    /// <summary>Whether a package is there up to its end, where it says what it holds.</summary>
    public static bool IsWhole(string file)
    {
        try
        {
            using ZipArchive zip = ZipFile.OpenRead(file);      // reads its end alone
            return true;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Null when there is no sound package in that file; the log says why.</summary>
    /// <param name="isChecked">Look for damage first. That reads all of it.</param>
    public static Package? Open(string file, bool isChecked = true) =>
        Open(Path.GetFileName(file), () => new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete), isChecked);

    public static Package? Open(string name, byte[] bytes) => Open(name, () => new MemoryStream(bytes, writable: false), isChecked: true);

    static Package? Open(string name, Func<Stream> open, bool isChecked)
    {
        Stream? stream = null;
        try
        {
            stream = open();
            var package = new Package(name, stream);
            return !isChecked || HasItsSum(stream, package.m_zip.Comment) ? package : throw new InvalidDataException("it is damaged");
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException or ArgumentException)
        {
            stream?.Dispose();
            Log.Error($"Package {name} can't be opened: {error.Message}");
            return null;
        }
    }

    /// <summary>A built package ends with the checksum of all that stands before it.</summary>
    static bool HasItsSum(Stream stream, string comment)
    {
        if (comment.Length <= SumLength)
            return true;        // has none
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        byte[] piece = new byte[1 << 16];
        stream.Position = 0;
        for (long left = stream.Length - SumLength; left > 0;)
        {
            Span<byte> part = piece.AsSpan(0, (int)Math.Min(left, piece.Length));
            stream.ReadExactly(part);       // fails when another program shortens the file meanwhile
            sum.AppendData(part);
            left -= part.Length;
        }
        return comment.EndsWith(Convert.ToHexStringLower(sum.GetHashAndReset()), StringComparison.Ordinal);
    }

    /// <summary>The names of all things of a kind: "texture", "atlas", "sound", "text", "font", "template" or "scene".</summary>
    public IEnumerable<string> Names(string kind) => m_entries.Keys
        .Where(name => name.StartsWith(kind + "/", StringComparison.Ordinal))
        .Select(name => Path.ChangeExtension(name[(kind.Length + 1)..], null))
        .Distinct();

    public Texture? Texture(string name) => HandOut($"texture/{name}.png", ReadTexture);

    public Clip? Clip(string name) => HandOut($"sound/{name}.qoa", (entry, encoded) =>
        new Clip(name, Headers.SoundSeconds(Read(entry, 12)), encoded.Get) { Place = $"{Name}/{entry.FullName}" });

    public Atlas? Atlas(string name) => HandOut($"atlas/{name}.atlas", (entry, _) =>
        AtlasFile.Read(name, ReadText(entry), HandOut($"atlas/{name}.png", ReadTexture)));

    public Font? Font(string name) => HandOut($"font/{name}.font", (entry, _) =>
        FontFile.Read(name, ReadText(entry), HandOut($"font/{name}.png", ReadTexture)));

    public string? Text(string name)
    {
        foreach (string ending in s_textEndings)
            if (Find($"text/{name}{ending}") is { } entry)
                return ReadText(entry);
        return null;
    }

    public Template? Template(string path) => Compile($"template/{path}.xml");

    public Template? Scene(string name) => Compile($"scene/{name}.xml");

    /// <summary>A template as it was written, for those that use it.</summary>
    internal TemplateSource? Source(string entryName)
    {
        if (m_sources.TryGetValue(entryName, out TemplateSource? source) || Find(entryName) is not { } entry)
            return source;
        try
        {
            source = TemplateSource.Read($"{Name}/{entryName}", new MemoryStream(Read(entry)));
        }
        catch (XmlException error)
        {
            Log.Error(new Fault(new($"{Name}/{entryName}", error.LineNumber), error.Message).ToString());
        }
        return m_sources[entryName] = source;
    }

    Template? Compile(string entryName)
    {
        bool portrait = World.Current.Portrait;
        if (m_templates.TryGetValue((entryName, portrait), out Compiled? compiled) && compiled.IsCurrent())
            return compiled.Template;
        if (Source(entryName) is not { } source)
            return null;
        Dictionary<string, TemplateSource?> used = [];
        var compiler = new TemplateCompiler(path => used[path] = Assets.TemplateSource(path), portrait, fault => Log.Error(fault.ToString()));
        return (m_templates[(entryName, portrait)] = new(compiler.Compile(source), used)).Template;
    }

    /// <summary>A template with all that it uses, which may come from other packages: a machine has some of its own.</summary>
    sealed class Compiled(Template template, Dictionary<string, TemplateSource?> used)
    {
        int m_changes = Assets.Changes;

        public Template Template => template;

        public bool IsCurrent()
        {
            if (m_changes != Assets.Changes && used.Any(use => Assets.TemplateSource(use.Key) != use.Value))
                return false;
            m_changes = Assets.Changes;
            return true;
        }
    }

    /// <param name="keep">What was handed out stays usable; otherwise it is destroyed.</param>
    public void Close(bool keep)
    {
        if (m_closed)
            return;
        if (keep)
            m_encoded.ForEach(encoded => encoded.Keep());
        else
            foreach (Living? thing in m_handedOut.Values)
                thing?.IsDestroyed = true;
        lock (m_zip)
        {
            m_closed = true;
            m_zip.Dispose();
        }
        m_entries.Clear();
        m_handedOut.Clear();
    }

    ZipArchiveEntry? Find(string entryName) => m_entries.GetValueOrDefault(entryName);

    T? HandOut<T>(string entryName, Func<ZipArchiveEntry, Encoded, T?> make) where T : Living
    {
        if (m_handedOut.TryGetValue(entryName, out Living? known) && known is null or { IsDestroyed: false })
            return (T?)known;
        if (Find(entryName) is not { } entry)
            return null;
        var encoded = new Encoded(this, entry);
        T? thing = null;
        try
        {
            thing = make(entry, encoded);
            m_encoded.Add(encoded);
        }
        catch (InvalidDataException error)
        {
            Log.Error($"{Name}/{entryName} is damaged: {error.Message}");
        }
        m_handedOut[entryName] = thing;
        return thing;
    }

    Texture ReadTexture(ZipArchiveEntry entry, Encoded encoded)
    {
        (int width, int height) = Headers.PictureSize(Read(entry, 24));
        return new Texture(Path.GetFileNameWithoutExtension(entry.Name), width, height, encoded.Get) { Place = $"{Name}/{entry.FullName}" };
    }

    string ReadText(ZipArchiveEntry entry)
    {
        using var reader = new StreamReader(new MemoryStream(Read(entry)));
        return reader.ReadToEnd();
    }

    /// <summary>An entry or its beginning; empty when it is damaged or the package closed.</summary>
    byte[] Read(ZipArchiveEntry entry, long length = long.MaxValue)
    {
        lock (m_zip)
            try
            {
                if (m_closed)
                    return [];
                using Stream stream = entry.Open();
                if (entry.Length > (entry.CompressedLength + 1) * MostPacked)
                    throw new InvalidDataException("its length is wrong");
                var bytes = new byte[Math.Min(entry.Length, length)];
                stream.ReadExactly(bytes);
                return bytes;
            }
            catch (Exception error) when (error is IOException or InvalidDataException)
            {
                Log.Error($"{Name}/{entry.FullName} can't be read: {error.Message}");
                return [];
            }
    }

    /// <summary>The bytes of something handed out: read when they are needed, held once the package is gone.</summary>
    sealed class Encoded(Package package, ZipArchiveEntry entry)
    {
        byte[]? m_kept;

        public byte[] Get() => m_kept ?? package.Read(entry);

        public void Keep() => m_kept = Get();
    }
}
