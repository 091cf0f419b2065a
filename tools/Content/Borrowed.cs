using System.Text.RegularExpressions;
using Sound;
using Sound.Score;

namespace Content;

/// <summary>
/// The sounds that a machine or module has without writing them: those of the tunes in <c>content/music</c> and of the base package
/// that its file <c>sounds/borrowed.txt</c> names, and those of the machine it is based on. A machine has a tune in any case,
/// picked by its name.
/// </summary>
public sealed class Borrowed
{
    /// <summary>What plays while the reels turn. Every tune has it.</summary>
    const string Tune = "Spin";

    readonly List<(string File, Func<string, bool> Takes)> m_scores = [];

    public Borrowed(string package)
    {
        string? kind = Path.GetFileName(Path.GetDirectoryName(Path.GetFullPath(package)));
        if (kind is not ("machines" or "modules"))
            return;
        string content = Path.Combine(package, "..", "..");
        string[] tunes = [.. Sources.Files(content, "music", "*.score")];
        List = Path.Combine(package, "sounds", "borrowed.txt");
        if (File.Exists(List))
            Unknown = File.ReadAllText(List).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).ToHashSet();

        m_scores.AddRange(tunes.Where(tune => Unknown.Remove(Path.GetFileNameWithoutExtension(tune))).Select(All));
        bool hasTune = m_scores.Count > 0 || HasTune(package);
        if (Unknown.Count > 0)
            foreach (string score in Sources.Files(content, "base/sounds", "*.score"))
                if (Names(score).Where(Unknown.Remove).Select(name => $"sound/{name}.qoa").ToHashSet() is { Count: > 0 } found)
                    m_scores.Add((score, found.Contains));
        if (Sources.BasedOn(package) is { } other && Directory.Exists(other))
            m_scores.AddRange([.. Sources.Files(other, "sounds", "*.score").Select(All), .. new Borrowed(other).Scores]);
        else if (kind == "machines" && !hasTune && tunes.Length > 0)
            m_scores.Add(All(tunes[Pick(Path.GetFileName(package), tunes.Length)]));
    }

    /// <summary>The scores, the first ones first, each with the entries to take.</summary>
    public IReadOnlyList<(string File, Func<string, bool> Takes)> Scores => m_scores;

    public string List { get; } = "";

    /// <summary>Names on the list that nothing has.</summary>
    public HashSet<string> Unknown { get; } = [];

    static (string, Func<string, bool>) All(string score) => (score, _ => true);

    static bool HasTune(string package) =>
        Sources.Files(package, "sounds", "*.score").Any(score => Regex.IsMatch(File.ReadAllText(score), $@"^music {Tune}\b", RegexOptions.Multiline));

    static int Pick(string name, int count) =>
        (int)(name.ToLowerInvariant().Aggregate(17u, (sum, letter) => unchecked(sum * 31 + letter)) % (uint)count);

    static IEnumerable<string> Names(string score)
    {
        try
        {
            return Take.Read(score).Select(take => take.Name);
        }
        catch (ScoreException)
        {
            return []; // reported where the score is played
        }
    }
}
