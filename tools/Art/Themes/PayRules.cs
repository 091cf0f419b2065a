using Art.Sources;

namespace Art.Themes;

/// <summary>What a machine pays for, from its file <c>machine.xml</c> or that of the machine it is based on.</summary>
sealed class PayRules
{
    static readonly (string Table, int[] Heights)[] s_panels =
        [("rule", [3, 3, 3, 3, 3]), ("rule4_5", [4, 4, 4, 4, 4]), ("rule5_5", [5, 5, 5, 5, 5]), ("rule3_4_5", [3, 4, 5, 4, 3]),
            ("rule3_3_3", [3, 3, 3, 3, 3]),
            ("rule3_3", [3, 3, 3]), ("rule6_7", [6, 7, 7, 7, 6])];

    readonly Source m_file;
    readonly PayRules? m_basedOn;
    readonly bool m_isConfigurable;

    /// <param name="borrowers">Machines that are based on this one.</param>
    public PayRules(string folder, params string[] borrowers)
    {
        folder = Path.GetFullPath(folder);
        m_file = Source.Load(Path.Combine(folder, "machine.xml"));
        borrowers = [.. borrowers, Path.GetFileName(folder)];
        if (m_file.Text("based-on") is { } other)
            m_basedOn = !borrowers.Contains(other) && Studio.IsMachine(Path.Combine(folder, "..", other))
                ? new PayRules(Path.Combine(folder, "..", other), borrowers)
                : throw m_file.Fault($"there is no other machine {other}, or it is based on this one");
        string settings = Path.Combine(folder, "texts", "SlotsSet.xml");
        string? framework = File.Exists(settings) ? Source.Load(settings).Child("SlotFramework")?.Text("type") : null;
        m_isConfigurable = framework is null ? m_basedOn is { m_isConfigurable: true } : framework != "default";
        var (table, heights) = s_panels.ElementAtOrDefault(Number("panel"));
        Heights = heights ?? throw m_file.Fault($"there is no panel {Text("panel")}");
        string lines = Path.GetFullPath(Path.Combine(folder, "..", "..", "base", "texts", "Config", table + ".txt"));
        Lines = File.Exists(lines) ? [.. File.ReadLines(lines).Take(Number("lines")).Select((row, i) => Cells(row)
            ?? throw new ArtFault(lines, i + 1, $"\"{row}\" is no pay line: its number and its cells, parted by a tab"))] : [];
    }

    /// <summary>Each symbol with the bets that 1, 2, 3... of it pay.</summary>
    public IEnumerable<(string Symbol, int[] Times)> Pays =>
        Section("pays")?.Children.Select(pay => (pay.Need("symbol"), pay.Numbers("times"))) ?? [];

    public Source? FreeSpins => Section("free-spins");

    /// <summary>Its middle reels turn together and show symbols of 3 x 3 cells.</summary>
    public bool HasBlocks => Text("panel") == "4";

    /// <summary>Its picture in the lobby, when it isn't a small one.</summary>
    public string? Tile => m_file.Text("tile");

    /// <summary>It is played in a portrait window.</summary>
    public bool IsUpright => Text("upright") == "yes";

    /// <summary>Size of the symbols, in parts of the usual one.</summary>
    public double Cell => m_file.Number("cell", 3.0 / Heights.Max());

    /// <summary>What the machine says of its own features: a symbol, and lines of text. A base with the same bars lends its words, too.</summary>
    public IEnumerable<(string Symbol, string[] Lines)> Own =>
        m_file.Child("rule") is null && m_file.Text("bars") is { } bars && bars == m_basedOn?.m_file.Text("bars") ? m_basedOn.Own
        : m_file.Children.Where(child => child.Name == "rule").Select(rule => (rule.Need("symbol"), rule.Need("text").Split('|')));

    /// <summary>Three BONUS symbols begin one. A machine of the configurable framework has one only by its own file.</summary>
    public bool HasPickGame => (m_isConfigurable ? m_file.Child("picks") : Section("picks")) is not null && ReelsWith("12") > 0;

    /// <summary>Its pick game pays only what is found three times.</summary>
    public bool PicksMatch => Section("picks")?.Text("type") == "2";

    /// <summary>Its feature deals the free spins itself, without turning BONUS symbols WILD.</summary>
    public bool DealsFreeSpins => Text("feature") is "circles" or "sticky-best" or "sticky-wilds" or "walkers" or "wild-reel";

    public int ReelsWith(string symbol) => Section("reels")?.Children.Count(reel => reel.Words.Contains(symbol)) ?? 0;

    /// <summary>Cells of each reel.</summary>
    public int[] Heights { get; }

    /// <summary>The cells of each line, counted reel by reel from the bottom.</summary>
    public int[][] Lines { get; }

    static int[]? Cells(string row)
    {
        string[] cells = row.Split('\t').ElementAtOrDefault(1)?.Split(',') ?? [];
        return cells.Length > 0 && cells.All(cell => int.TryParse(cell, out _)) ? [.. cells.Select(int.Parse)] : null;
    }

    string? Text(string name) => m_file.Text(name) ?? m_basedOn?.Text(name);

    int Number(string name) => (int)m_file.Number(name, m_basedOn?.Number(name) ?? 0);

    Source? Section(string name) => m_file.Child(name) ?? m_basedOn?.Section(name);
}
