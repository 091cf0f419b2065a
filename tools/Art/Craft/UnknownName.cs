namespace Art.Craft;

/// <summary>A name that no catalogue knows; the message offers the nearest one that exists.</summary>
public sealed class UnknownName(string kind, string name, IEnumerable<string> known)
    : Exception($"there is no {kind} \"{name}\"; did you mean \"{Nearest(name, known)}\"?")
{
    private static string Nearest(string name, IEnumerable<string> known) =>
        known.MinBy(one => Distance(name.ToLowerInvariant(), one.ToLowerInvariant())) ?? "";

    /// <summary>Letters to change, add or drop to get from one word to the other.</summary>
    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var corner = row[0];
            row[0] = i;
            for (var k = 1; k <= b.Length; k++)
                (corner, row[k]) = (row[k], Math.Min(Math.Min(row[k], row[k - 1]) + 1, corner + (a[i - 1] == b[k - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}
