using System.Xml.Linq;

namespace Server.Machines;

/// <summary>What scatters bring, by their number: coins in stakes, and free spins whose wins are multiplied.</summary>
public sealed class FreeSpinRules(XElement? file)
{
    readonly int[] pays = Machine.Numbers(file?.Attribute("pays")), spins = Machine.Numbers(file?.Attribute("spins"));

    public int Times { get; } = (int?)file?.Attribute("times") ?? 1;

    public int Pays(int scatters) => At(pays, scatters);

    public int Spins(int scatters) => At(spins, scatters);

    static int At(int[] list, int scatters) => list.Length == 0 || scatters == 0 ? 0 : list[Math.Min(scatters, list.Length) - 1];
}
