using System.Text.RegularExpressions;
using Sound.Score;

namespace Content;

/// <summary>
/// The sounds that a machine or module has without writing them: those of the tunes in <c>content/music</c> and of the base package
/// that its file <c>sounds/borrowed.txt</c> names. A machine has a tune in any case, picked by its name.
/// </summary>
sealed class Borrowed
{
    /// <summary>What plays while the reels turn. Every tune has it.</summary>
    const string Tune = "Spin";

    readonly Dictionary<string, HashSet<string>?> scores = [];

    public Borrowed(string package)
    {
        string? kind = Path.GetFileName(Path.GetDirectoryName(package));
        if (kind is not ("machines" or "modules"))
            return;
        string content = Path.Combine(package, "..", "..");
        string[] tunes = [.. Sources.Files(content, "music", "*.score")];
        List = Path.Combine(package, "sounds", "borrowed.txt");
        if (File.Exists(List))
            Unknown = File.ReadAllText(List).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).ToHashSet(StringComparer.OrdinalIgnoreCase);

        foreach (string tune in tunes.Where(tune => Unknown.Remove(Path.GetFileNameWithoutExtension(tune))))
            scores[tune] = null;
        if (kind == "machines" && scores.Count == 0 && tunes.Length > 0 && !HasTune(package))
            scores[tunes[Pick(Path.GetFileName(package), tunes.Length)]] = null;
        if (Unknown.Count > 0)
            foreach (string score in Sources.Files(content, "base/sounds", "*.score"))
                if (Names(score).Where(Unknown.Remove).ToHashSet() is { Count: > 0 } found)
                    scores[score] = found;
    }

    /// <summary>The scores, each with the names of the sounds to take, or null for all.</summary>
    public IReadOnlyDictionary<string, HashSet<string>?> Scores => scores;

    public string List { get; } = "";

    /// <summary>Names on the list that nothing has.</summary>
    public HashSet<string> Unknown { get; } = [];

    static bool HasTune(string package) =>
        Sources.Files(package, "sounds", "*.score").Any(score => Regex.IsMatch(File.ReadAllText(score), $@"^music {Tune}\b", RegexOptions.Multiline));

    static int Pick(string name, int count) =>
        (int)(name.ToLowerInvariant().Aggregate(17u, (sum, letter) => unchecked(sum * 31 + letter)) % (uint)count);

    static IEnumerable<string> Names(string score)
    {
        try
        {
            return ScoreReader.Read(score).SelectMany(piece => piece.Takes).Select(take => take.Name);
        }
        catch (ScoreException)
        {
            return []; // reported where the score is played
        }
    }
}
