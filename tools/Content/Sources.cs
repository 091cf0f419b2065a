using System.Xml;
using Art;
using Sound;
using Sound.Check;
using Sound.Files;
using Sound.Score;

namespace Content;

/// <summary>Knows what becomes of each file in a package folder.</summary>
static class Sources
{
    static readonly string soundStudio = Hash.OfCode(typeof(SoundStudio));

    public static Source[] In(string folder, Borrowed borrowed) =>
    [
        .. Files(folder, "scenes", "*.xml").Select(file => Copy(folder, file, "scene")),
        .. Files(folder, "templates", "*.xml").Select(file => Copy(folder, file, "template")),
        .. Files(folder, "texts", "*").Select(file => Copy(folder, file, "text")),
        .. Files(folder, "sounds", "*.score").Select(Score),
        .. borrowed.Scores.Select(score => Score(score.Key) with { Only = score.Value?.Select(SoundEntry).ToHashSet() }),
        .. borrowed.Unknown.Select(name => new Source(borrowed.List, null, () =>
            throw new BrokenSourceException(borrowed.List, 0, $"there is no tune and no sound {name}"))),
        .. Pictures(folder),
    ];

    public static IEnumerable<string> Files(string folder, string kind, string pattern)
    {
        string place = Path.Combine(folder, kind);
        return Directory.Exists(place) ? Directory.EnumerateFiles(place, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal) : [];
    }

    static Source Copy(string folder, string file, string kind) => new(file, null, () =>
    {
        if (Path.GetExtension(file) == ".xml")
            CheckXml(file);
        string name = Path.GetRelativePath(folder, file).Replace('\\', '/');
        return [new Entry(kind + name[name.IndexOf('/')..], File.ReadAllBytes(file))];
    });

    static void CheckXml(string file)
    {
        try
        {
            using var reader = XmlReader.Create(file);
            while (reader.Read()) ;
        }
        catch (XmlException error)
        {
            throw new BrokenSourceException(file, error.LineNumber, error.Message);
        }
    }

    static Source Score(string file) => new(file, Hash.Of(soundStudio, Hash.OfFile(file)), () =>
    {
        try
        {
            IReadOnlyList<Take> takes = SoundStudio.Play(file);
            foreach (Take take in takes)
                if (Faults.Of(take).FirstOrDefault() is { } fault)
                    throw new BrokenSourceException(file, take.Piece.Line, $"{take.Name} {fault}");
            return takes.AsParallel().Select(take => new Entry(SoundEntry(take.Name), Qoa.Encode(take.Sound))).ToArray();
        }
        catch (ScoreException error)
        {
            throw new BrokenSourceException(file, error.Line, error.Message);
        }
    });

    static string SoundEntry(string name) => $"sound/{name}.qoa";

    static IEnumerable<Source> Pictures(string folder)
    {
        string art = Path.Combine(folder, "art");
        return Drawn(() => Studio.Plan(art, Path.GetFileName(folder)))
            .Select(job => new Source($"{art}: {job.Id}", job.Key, () => Drawn(job.Draw).Select(entry => new Entry(entry.Path, entry.Bytes))));
    }

    static T Drawn<T>(Func<T> draw)
    {
        try
        {
            return draw();
        }
        catch (ArtFault error)
        {
            throw new BrokenSourceException(error.Message);
        }
    }
}
