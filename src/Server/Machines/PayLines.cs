namespace Server.Machines;

/// <summary>A pay line: its number and the cell it crosses on each reel.</summary>
public sealed record PayLine(int Id, int[] Cells);

/// <summary>The pay lines of each reel layout, from the tables that the game shows them by.</summary>
public sealed class PayLines(string content)
{
    static readonly string[] s_tables = ["rule", "rule4_5", "rule5_5", "rule3_4_5", "rule3_3_3", "rule3_3", "rule6_7"];

    readonly Dictionary<int, PayLine[]> m_lines = [];

    public PayLine[] Take(int panel, int count)
    {
        if (!m_lines.TryGetValue(panel, out PayLine[]? all))
            m_lines[panel] = all = [.. File.ReadLines(Path.Combine(content, "base", "texts", "Config", s_tables[panel] + ".txt"))
                .Select(row => row.Split('\t', StringSplitOptions.RemoveEmptyEntries))
                .Where(row => row.Length > 1)
                .Select(row => new PayLine(int.Parse(row[0]), Machine.Numbers(row[1])))];
        return count <= all.Length ? all[..count] : throw new InvalidDataException($"Layout {panel} has {all.Length} pay lines, not {count}");
    }
}
