namespace Art.Craft;

/// <summary>A colour from its brightest spot to the ink of its outline.</summary>
public sealed record Material(string Glint, string Light, string Middle, string Deep, string Dark, string Ink)
{
    static readonly Dictionary<string, Material> s_all = new()
    {
        ["gold"] = new("#FFF8CC", "#FFE98A", "#FFC93C", "#E08A10", "#8A3A00", "#4A1204"),
        ["ruby"] = new("#FFE0DC", "#FF8A7A", "#FF3D55", "#C80F3C", "#6A0430", "#33021E"),
        ["coral"] = new("#FFF0E0", "#FFB59A", "#FF6F61", "#E0304E", "#8A0F3C", "#3D0420"),
        ["fire"] = new("#FFEBC8", "#FFB866", "#FF7A14", "#DC4404", "#7E1C04", "#3A0C04"),
        ["amber"] = new("#FFF6D0", "#FFD266", "#FF9A1F", "#E05A08", "#8A2404", "#421004"),
        ["lemon"] = new("#FFFFE0", "#FFF68A", "#FFDF1F", "#F5A800", "#A85A00", "#4A2000"),
        ["lime"] = new("#FBFFD0", "#D4FF66", "#7CDB1E", "#2F9A12", "#0E5414", "#062A10"),
        ["emerald"] = new("#EAFFD8", "#8CF57A", "#22C55A", "#08884A", "#034A3A", "#02241F"),
        ["jade"] = new("#F0FFD0", "#A6F98A", "#1FCB6C", "#067E50", "#03402F", "#021F1A"),
        ["teal"] = new("#E8FFFC", "#8CFFF2", "#17D4C5", "#0A8FA0", "#084A6A", "#04203A"),
        ["sapphire"] = new("#E4F4FF", "#86CCFF", "#2F8CFF", "#1B4FD8", "#14237F", "#080F40"),
        ["rose"] = new("#FFF0FA", "#FFB0DA", "#FF5CB0", "#E8288E", "#C01080", "#300434"),
        ["amethyst"] = new("#F8E8FF", "#DDA0FF", "#A44CF2", "#6A22C8", "#35107A", "#1A0640"),
        ["magenta"] = new("#FFE8FA", "#FF9AE0", "#F23DB0", "#B8148A", "#64085E", "#300434"),
        ["pearl"] = new("#FFFFFF", "#FFFFFF", "#EEF0FF", "#C0C4F0", "#7A78C0", "#1E1650"),
        ["steel"] = new("#FFFFFF", "#E4EAFF", "#A9B4DC", "#6C76A8", "#3C4474", "#14183A"),
        ["onyx"] = new("#B8B0F0", "#6A5EB0", "#3A2F78", "#1F1850", "#0E0A30", "#070418"),
        ["cream"] = new("#FFFFFF", "#FFFDF2", "#FFEFD0", "#F0C490", "#B0703C", "#4A2010"),
        ["leather"] = new("#FFDDB0", "#E09A58", "#B0622A", "#74340F", "#3C1606", "#200A02"),
        ["wood"] = new("#FFE8C0", "#E8A860", "#B06A2C", "#7A3E14", "#45200A", "#220E04"),
    };

    public static IReadOnlyCollection<string> Names => s_all.Keys;

    /// <summary>From the darkest tone that shows to the brightest, for faces coloured by their direction.</summary>
    internal string[] Ramp => [Dark, Deep, Middle, Light, Glint];

    public static Material Of(string name) =>
        s_all.TryGetValue(name, out Material? material) ? material : throw new UnknownName("material", name, Names);
}
