using Art.Scenery;
using Art.Sources;
using Art.Subjects;

namespace Art.Themes;

/// <summary>A symbol with a word, like wild, bonus or scatter; one without a word is its subject alone.</summary>
sealed record Special(string Subject, string? Ground = null, string Glow = "#FF9A1F", string Plate = "#7A1030")
{
    /// <param name="more">Attributes that somebody else reads.</param>
    public static Special Read(Source source, params string[] more)
    {
        source.Allow(["subject", "ground", "glow", "plate", .. more]);
        var special = new Special(source.Need("subject"), source.Text("ground"));
        special = special with { Glow = source.Text("glow") ?? special.Glow, Plate = source.Text("plate") ?? special.Plate };
        source.Try(() => special.Draw("W"));        // so that a mistake is reported with its place
        return special;
    }

    public Drawing Draw(string word) => word == "" ? Catalogue.Draw(Subject) : Cells.Special(Catalogue.Draw(Subject), word, Ground, Glow, Plate);
}
