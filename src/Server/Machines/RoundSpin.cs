using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Server.Machines;

/// <summary>One spin of a round. What it doesn't say is drawn from the reels.</summary>
public sealed partial class RoundSpin(XElement file)
{
    static readonly string[] s_own = ["icons", "pays", "prize", "saves", "wilds", "becomes", "wild-times", "lines", "spins"];

    readonly int[] m_wildTimes = Machine.Numbers(file.Attribute("wild-times"));

    XElement? m_twist;

    public static RoundSpin Read(XElement spin) => spin.Attribute("draws") is null ? new(spin) : new(new XElement("spin")) { m_twist = spin };

    /// <summary>A spin with these attributes; those without a value are left out.</summary>
    public static RoundSpin Of(params (string Name, object? Value)[] attributes) => new(Xml.Element("spin", attributes));

    /// <summary>The grid; null draws it.</summary>
    public int[]? Icons { get; init; } = file.Attribute("icons") is { } icons ? Machine.Numbers(icons) : null;

    /// <summary>Cells that turn wild when the reels have stopped, before the lines are judged.</summary>
    public int[] Wilds { get; } = Machine.Numbers(file.Attribute("wilds"));

    /// <summary>The symbol that they turn into, when it isn't the wild.</summary>
    public int Becomes { get; } = (int?)file.Attribute("becomes") ?? Symbols.Wild;

    /// <summary>Coins that its feature pays beside the win, with a show of their own; in stakes.</summary>
    public double Prize { get; } = (double?)file.Attribute("prize") ?? 0;

    public RoundSpin Draw(Machine machine, Random random) => m_twist is null ? this : new Twist(m_twist, machine, random).Draw();

    /// <summary>What the wild on a cell multiplies its lines by: one number for each of the wilds, or one for all.</summary>
    public int TimesAt(int cell) => Array.IndexOf(Wilds, cell) is >= 0 and int wild && m_wildTimes.Length > 0 ? m_wildTimes[wild % m_wildTimes.Length] : 1;

    /// <summary>Coins that its feature pays, in stakes.</summary>
    public double Pays { get; } = (double?)file.Attribute("pays") ?? 0;

    /// <summary>False on a board of prizes, where no pay line counts.</summary>
    public bool HasLines { get; init; } = (string?)file.Attribute("lines") != "no";

    /// <summary>Free spins that its feature gives for the scatters, in place of the usual ones.</summary>
    public int? FreeSpins { get; } = (int?)file.Attribute("spins");

    /// <summary>What its wins are multiplied by.</summary>
    public int Times { get; init; } = (int?)file.Attribute("freebet") ?? 1;

    /// <summary>Cells that count as another symbol than they show, and what they multiply their lines by.</summary>
    public IReadOnlyDictionary<int, (int Symbol, int Factor)>? Counted { get; init; }

    /// <summary>Coins and free spins that a feature adds.</summary>
    public (long Coins, int FreeSpins) Added { get; init; }

    /// <summary>Play data that the lobby keeps for the machine afterwards.</summary>
    public string? Saves(long stake) => file.Attribute("saves") is { } saves ? InCoins(saves.Value, stake) : null;

    /// <summary>Everything else goes into the reply as it is; {5} stands for the coins of five stakes.</summary>
    public IEnumerable<(string Name, string Value)> Says(long stake) =>
        file.Attributes().Where(attribute => !s_own.Contains(attribute.Name.LocalName))
            .Select(attribute => (attribute.Name.LocalName, InCoins(attribute.Value, stake)));

    static string InCoins(string text, long stake) => Stakes().Replace(text, match =>
        ((long)(double.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture) * stake)).ToString(CultureInfo.InvariantCulture));

    [GeneratedRegex(@"\{([0-9.]+)\}")]
    private static partial Regex Stakes();
}
