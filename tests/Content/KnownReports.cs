using System.Text.RegularExpressions;

namespace Tests.Content;

/// <summary>Lists of reports that were there when their check came. They may only become shorter.</summary>
static partial class KnownReports
{
    static readonly Lazy<string[]> s_missing = new(() => Read("missing.txt"));

    public static void Compare(string list, IReadOnlyCollection<string> reports)
    {
        string[] known = Read(list);
        string[] wrong =
        [
            .. reports.ExceptBy(known.Select(Subject), Subject),
            .. known.ExceptBy(reports.Select(Subject), Subject).Select(line => $"mended, so delete its line in tests/Content/{list}: {line}"),
        ];
        Assert.True(wrong.Length == 0, string.Join('\n', wrong));
    }

    /// <summary>Whether the log may say that the content lacks this. <c>./test</c> looks at the marks, which tell what is still missed.</summary>
    public static bool IsMissing(string line)
    {
        if (!s_missing.Value.Contains(line))
            return false;
        string marks = Path.Combine(ContentCheckTests.Root, ".build/missed");
        Directory.CreateDirectory(marks);
        File.WriteAllBytes(Path.Combine(marks, NoLetter().Replace(line, "_")), []);
        return true;
    }

    static string[] Read(string list) =>
        [.. File.ReadLines(Path.Combine(ContentCheckTests.Root, "tests/Content", list)).Where(line => line.Length > 0)];

    /// <summary>The report without its folder: a class may move.</summary>
    static string Subject(string report) => report[(report.LastIndexOf('/') + 1)..];

    [GeneratedRegex("[^A-Za-z0-9]")]
    private static partial Regex NoLetter();
}
