namespace Art.Kit;

/// <summary>A body colour from top to foot, the seat below it, and the outline of its text.</summary>
public sealed record Tone(string Top, string Middle, string Foot, string Seat, string Text)
{
    static readonly Dictionary<string, Tone> s_all = new()
    {
        ["green"] = new("#C9FF6B", "#4CC417", "#178A12", "#0A4208", "#0B4A08"),     // go
        ["blue"] = new("#86E0FF", "#2B86FF", "#2246D6", "#0A1A66", "#0B1C6B"),      // second choice
        ["coral"] = new("#FFA48C", "#FF4661", "#C9163F", "#5A0520", "#660522"),     // close, stop
        ["gold"] = new("#FFF3B0", "#FFBE1F", "#E57C00", "#7A3000", "#6B2600"),      // purchase, reward
        ["grey"] = new("#C6CADD", "#8E93B0", "#646A8C", "#2F3358", "#3A3F66"),      // not now
        ["violet"] = new("#C79BFF", "#8443F0", "#4A1CAE", "#2B0E74", "#1A0750"),
        ["teal"] = new("#8CFFF2", "#17C4BE", "#0A7A8C", "#064B5E", "#03303F"),      // information
    };

    public static IReadOnlyCollection<string> Names => s_all.Keys;

    public Paint Body => Linear(Top, Middle, Foot);

    public static Tone Of(string name) => s_all.TryGetValue(name, out Tone? tone) ? tone : throw new UnknownName("tone", name, Names);
}
