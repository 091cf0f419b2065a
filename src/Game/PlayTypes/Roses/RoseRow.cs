namespace Game.PlayTypes.Roses;

/// <summary>How the roses of a row gather into one block.</summary>
public static class RoseRow
{
    /// <summary>For the columns of roses with a gap between them, the first column of their block.</summary>
    static readonly Dictionary<string, int> s_blocks = new()
    {
        ["034"] = 2, ["134"] = 2, ["014"] = 0, ["013"] = 0, ["124"] = 1, ["023"] = 1, ["024"] = 1,
        ["0124"] = 0, ["0134"] = 0, ["0234"] = 1,
    };

    /// <param name="columns">Three or more of five, from the left.</param>
    public static (int From, int To)[] Gather(int[] columns)
    {
        int first = s_blocks.GetValueOrDefault(string.Concat(columns), columns[0]);
        return [.. columns.Select((column, i) => (column, first + i))];
    }
}
