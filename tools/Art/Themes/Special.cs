using Art.Scenery;
using Art.Sources;
using Art.Subjects;

namespace Art.Themes;

/// <summary>A symbol with a word: wild, bonus or scatter.</summary>
internal sealed record Special(string Subject, string? Ground = null, string Glow = "#FF9A1F", string Plate = "#7A1030")
{
    public static Special Read(Source source)
    {
        source.Allow("subject", "ground", "glow", "plate");
        var special = new Special(source.Need("subject"), source.Text("ground"));
        return special with { Glow = source.Text("glow") ?? special.Glow, Plate = source.Text("plate") ?? special.Plate };
    }

    public Drawing Draw(string word) => Cells.Special(Catalogue.Draw(Subject), word, Ground, Glow, Plate);
}
