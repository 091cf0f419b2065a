using System.Xml.Linq;

namespace Server.Machines;

/// <summary>
/// What scatters bring, by their number: coins in stakes, and free spins whose wins are multiplied. On some machines the
/// player chooses between many free spins and high multipliers.
/// </summary>
public sealed class FreeSpinRules(XElement? file)
{
    readonly int[] pays = Machine.Numbers(file?.Attribute("pays")), spins = Machine.Numbers(file?.Attribute("spins"));

    public int Times { get; } = (int?)file?.Attribute("times") ?? 1;

    /// <summary>Free spins and their multiplier, to choose from; all are worth the same.</summary>
    public (int Spins, int Times)[] Choices { get; } =
        [.. Machine.Numbers(file?.Attribute("choices")).Zip(Machine.Numbers(file?.Attribute("multipliers")))];

    /// <summary>The choices in the words of the protocol: number_multiplier_spins.</summary>
    public string Offer => string.Join(',', Choices.Select((choice, i) => $"{i + 1}_{choice.Times}_{choice.Spins}"));

    public int Pays(int scatters) => At(pays, scatters);

    public int Spins(int scatters) => At(spins, scatters);

    static int At(int[] list, int scatters) => list.Length == 0 || scatters == 0 ? 0 : list[Math.Min(scatters, list.Length) - 1];
}
