using System.Text;

namespace Content;

/// <summary>The pay lines as the configurable framework reads them, by the shape of its panel: the same that the server pays.</summary>
static class ShownLines
{
    static readonly (string Shape, string Table)[] s_panels =
    [
        ("3_3_3", "rule3_3"), ("3_3_3_3", "rule3_3"), ("3_3_3_3_3", "rule"), ("3_4_5_4_3", "rule3_4_5"), ("4_4_4_4_4", "rule4_5"),
        ("5_5_5_5_5", "rule5_5"), ("6_7_7_7_6", "rule6_7"),
    ];

    public static IEnumerable<Source> In(string folder) => s_panels
        .Select(panel => (panel.Shape, File: Path.Combine(folder, "texts", "Config", panel.Table + ".txt")))
        .Where(panel => File.Exists(panel.File))
        .Select(panel => new Source(panel.File, null, () => [new Entry($"text/Config/SlotFramework_rule{panel.Shape}.txt", Write(panel.File))]));

    static byte[] Write(string table) => Encoding.UTF8.GetBytes(string.Concat(File.ReadLines(table)
        .Select(row => row.Split('\t')).Where(row => row.Length > 1).Select(row => $"{row[0]} line {row[1]}\n")));
}
