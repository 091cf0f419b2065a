namespace Art.Craft;

/// <summary>A name that no catalogue knows; the message offers the nearest one that exists.</summary>
public sealed class UnknownName(string kind, string name, IEnumerable<string> known)
    : Exception($"there is no {kind} \"{name}\"; did you mean \"{Nearest(name, known)}\"?")
{
    static string Nearest(string name, IEnumerable<string> known) =>
        known.MinBy(one => Distance(name.ToLowerInvariant(), one.ToLowerInvariant())) ?? "";

    /// <summary>Letters to change, add or drop to get from one word to the other.</summary>
    static int Distance(string a, string b)
    {
        int[] row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (int i = 1; i <= a.Length; i++)
        {
            int corner = row[0];
            row[0] = i;
            for (int k = 1; k <= b.Length; k++)
                (corner, row[k]) = (row[k], Math.Min(Math.Min(row[k], row[k - 1]) + 1, corner + (a[i - 1] == b[k - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}
