namespace Tests.Content;

/// <summary>Lists of reports that were there when their check came. They may only become shorter.</summary>
static class KnownReports
{
    public static void Compare(string list, IReadOnlyCollection<string> reports)
    {
        string[] known = [.. File.ReadLines(Path.Combine(ContentCheckTests.Root, "tests/Content", list)).Where(line => line.Length > 0)];

        string[] wrong =
        [
            .. reports.ExceptBy(known.Select(Subject), Subject),
            .. known.ExceptBy(reports.Select(Subject), Subject).Select(line => $"mended, so delete its line in tests/Content/{list}: {line}"),
        ];
        Assert.True(wrong.Length == 0, string.Join('\n', wrong));
    }

    /// <summary>The report without its folder: a class may move.</summary>
    static string Subject(string report) => report[(report.LastIndexOf('/') + 1)..];
}
