namespace Tests.Impatience;

/// <summary>What sittings have found.</summary>
/// <param name="say">Gets a line for each: "count", a figure; or "fail", the kind of failure, and how it came about.</param>
sealed class Findings(Action<string> say)
{
    /// <summary>From "trapped" on they count the rests that failed a check.</summary>
    public static readonly string[] Figures =
        ["sittings", "spins", "rests", "restarts", "failed requests", "mutated replies", "trapped", "errors", "coins", "feature", "dead"];

    /// <summary>Every press, request and change of coins is told.</summary>
    public static bool Traces { get; set; }

    public void Count(string figure) => say($"count\t{figure}");

    public void Fail(string kind, string detail) => say($"fail\t{Flat(kind)}\t{Flat(detail)}");

    static string Flat(string text) => text.ReplaceLineEndings(" ").Replace('\t', ' ');
}
