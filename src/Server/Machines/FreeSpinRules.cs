using System.Xml.Linq;

namespace Server.Machines;

/// <summary>
/// What so many scatters bring on a machine: coins in stakes, and free spins whose wins are multiplied. On some machines the player chooses
/// between many free spins and high multipliers.
/// </summary>
public sealed class FreeSpinRules(XElement? file)
{
    readonly int[] m_pays = Machine.Numbers(file?.Attribute("pays")), m_spins = Machine.Numbers(file?.Attribute("spins"));

    /// <summary>Numbers on a wheel: one of them is how many free spins there are, whatever number of scatters has won them. Empty without it.</summary>
    public int[] Wheel { get; } = Machine.Numbers(file?.Attribute("wheel"));

    public int Times { get; } = (int?)file?.Attribute("times") ?? 1;

    /// <summary>Free spins and their multiplier, to choose from; all are worth the same.</summary>
    public (int Spins, int Times)[] Choices { get; } =
        [.. Machine.Numbers(file?.Attribute("choices")).Zip(Machine.Numbers(file?.Attribute("multipliers")))];

    /// <summary>Wilds win free spins, too, when they are more than the scatters.</summary>
    readonly bool m_countsWilds = (string?)file?.Attribute("wilds") == "yes";

    /// <summary>A choice that hides one of these: free spins and two multipliers.</summary>
    readonly int[][] m_mysteries = [.. ((string?)file?.Attribute("mystery") ?? "").Split('|').Select(Machine.Numbers).Where(numbers => numbers.Length == 3)];

    /// <summary>The symbol that counts as scatter on these cells.</summary>
    public int ScatterAmong(ReadOnlySpan<int> cells) =>
        m_countsWilds && cells.Count(Symbols.Wild) > cells.Count(Symbols.Scatter) ? Symbols.Wild : Symbols.Scatter;

    /// <summary>The free spins that the symbols on these cells win.</summary>
    public int SpinsOf(ReadOnlySpan<int> cells) => Spins(cells.Count(ScatterAmong(cells)));

    /// <summary>What the hidden choice holds this time; empty without one.</summary>
    public int[] DrawMystery(Random random) => m_mysteries.Length > 0 ? random.OneOf(m_mysteries) : [];

    /// <summary>Tells the game of it, as play data.</summary>
    public static string? Describe(int[] mystery) => mystery is [var spins, var left, var right] ? $"88:{spins}_{left},{right}" : null;

    /// <summary>The choices in the words of the protocol: number_multiplier_spins.</summary>
    public string Offer => string.Join(',', Choices.Select((choice, i) => $"{i + 1}_{choice.Times}_{choice.Spins}"));

    public int Pays(int scatters) => At(m_pays, scatters);

    /// <summary>With a wheel the fewest that it may bring.</summary>
    public int Spins(int scatters) => Wheel.Length == 0 ? At(m_spins, scatters) : scatters >= Needed ? Wheel.Min() : 0;

    public int DrawSpins(int scatters, Random random) => Wheel.Length > 0 && scatters >= Needed ? random.OneOf(Wheel) : Spins(scatters);

    /// <summary>The fewest scatters that win free spins.</summary>
    public int Needed => Array.FindIndex(m_spins, spins => spins > 0) is >= 0 and var index ? index + 1 : 3;

    static int At(int[] list, int scatters) => list.Length == 0 || scatters == 0 ? 0 : list[Math.Min(scatters, list.Length) - 1];
}
