using System.Xml;
using System.Xml.Linq;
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
        .. Copied(folder).Select(copy => Copy(copy.File, copy.Entry)),
        .. Files(folder, "", "machine.xml").Select(file => new Source(file, null, () => CheckMachine(folder, file))),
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

    /// <summary>
    /// Scenes, templates and texts, which are packed as they are. A machine also has those of the machine it is based on,
    /// where it has none of the name.
    /// </summary>
    public static IEnumerable<(string File, string Entry)> Copied(string folder)
    {
        IEnumerable<(string, string Entry)> own =
        [
            .. Files(folder, "scenes", "*.xml").Select(file => (file, Entry("scene", file))),
            .. Files(folder, "templates", "*.xml").Select(file => (file, Entry("template", file))),
            .. Files(folder, "texts", "*").Select(file => (file, Entry("text", file))),
        ];
        return BasedOn(folder) is { } other ? own.Concat(Copied(other)).DistinctBy(copy => copy.Entry) : own;

        string Entry(string kind, string file) => $"{kind}/{Path.GetRelativePath(Path.Combine(folder, kind + "s"), file).Replace('\\', '/')}";
    }

    /// <summary>The files of the machines that a machine is based on: its rules come from them, too.</summary>
    public static IEnumerable<string> Bases(string folder) =>
        BasedOn(folder) is { } other && Directory.Exists(other) ? Files(other, "", "machine.xml").Concat(Bases(other)) : [];

    static string? BasedOn(string folder)
    {
        string machine = Path.Combine(folder, "machine.xml");
        try
        {
            return File.Exists(machine) && (string?)XDocument.Load(machine).Root!.Attribute("based-on") is { } name ? Path.Combine(folder, "..", name) : null;
        }
        catch (XmlException)
        {
            return null; // reported by CheckMachine
        }
    }

    static IEnumerable<Entry> CheckMachine(string folder, string file)
    {
        CheckXml(file);
        return BasedOn(folder) is { } other && !Directory.Exists(other)
            ? throw new BrokenSourceException(file, 1, $"there is no machine {Path.GetFileName(other)}") : [];
    }

    static Source Copy(string file, string entry) => new(file, null, () =>
    {
        if (Path.GetExtension(file) == ".xml")
            CheckXml(file);
        return [new Entry(entry, File.ReadAllBytes(file))];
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
