namespace Tests.Content;

/// <summary>Lists of reports that were there when their check came. They may only become shorter.</summary>
static class KnownReports
{
    public static void Compare(string list, IReadOnlyCollection<string> reports)
    {
        string[] known = [.. File.ReadLines(Path.Combine(ContentCheckTests.Root, "tests/Content", list)).Where(line => line.Length > 0)];

        string[] wrong = [.. reports.Except(known), .. known.Except(reports).Select(line => $"mended, so delete it from tests/Content/{list}: {line}")];
        Assert.True(wrong.Length == 0, string.Join('\n', wrong));
    }
}
