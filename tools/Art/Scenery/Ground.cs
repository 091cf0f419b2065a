/*
 * Holds the named sets of four colours from which Cells paints its backgrounds. Callers pass a
 * name to Of and get the one shared record for it, which is immutable.
 */
namespace Art.Scenery;

/// <summary>The ground behind a figure: light in the middle, body, depth at the edge, colour of the rays.</summary>
sealed record Ground(string Light, string Body, string Depth, string Ray)
{
    /// <summary>
    /// Keys compare by exact case, so "Blue" is not found.
    /// </summary>
    static readonly Dictionary<string, Ground> s_all = new()
    {
        ["blue"] = new("#5E8CFF", "#2B46D8", "#0D1050", "#9DB8FF"),
        ["violet"] = new("#A06CFF", "#5A2AD0", "#160A4C", "#E0C8FF"),
        ["plum"] = new("#E06AD8", "#8A2AB0", "#1C0A4A", "#FFC0F4"),
        ["jade"] = new("#4AE0D0", "#1286A0", "#0A1648", "#9CFFF0"),
        ["pink"] = new("#FF5A9A", "#8A1A90", "#14083A", "#FF9AD0"),
        ["sea"] = new("#5AA0FF", "#2A3AC0", "#14083A", "#8CE8FF"),
        ["fire"] = new("#FF7A3C", "#B01850", "#14083A", "#FFC04A"),
        ["ruby"] = new("#FF5A7A", "#8A1070", "#14083A", "#FFA0B0"),
        ["mint"] = new("#2AE0B0", "#0A6A9A", "#14083A", "#9CFFD8"),
        ["dusk"] = new("#FFB04A", "#C8402A", "#2A0A3A", "#FFE08A"),
        ["sand"] = new("#FFD88A", "#C8702A", "#3A1408", "#FFF0B0"),
        ["sky"] = new("#8FE0FF", "#2A78C8", "#0A1A5A", "#E0F8FF"),
    };

    public static IReadOnlyCollection<string> Names => s_all.Keys;

    /// <summary>
    /// An unknown name throws and passes on the valid names, instead of falling back to some
    /// colour; null makes the dictionary itself throw.
    /// </summary>
    public static Ground Of(string name) => s_all.TryGetValue(name, out Ground? ground) ? ground : throw new UnknownName("ground", name, Names);
}
