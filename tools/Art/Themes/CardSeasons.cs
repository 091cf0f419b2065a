using Art.Sheets;
using Art.Sources;

namespace Art.Themes;

/// <summary>Pictures of the card album by season: a round one for each theme, T_SEASON_THEME, and its cards, C_SEASON_THEME_CARD.</summary>
static class CardSeasons
{
    public static IEnumerable<Job> Read(Source album) => album.Children.SelectMany(season => Season(season, (int)season.Number("number", 1)));

    static IEnumerable<TextureJob> Season(Source season, int number)
    {
        // wild cards belong to no theme
        yield return Card($"C_{number}_0_1", Sketch.Subject("Cards"));
        yield return Card($"C_{number}_0_2", Light.Halo(120, 120, 120) + Sketch.Subject("Cards"));
        foreach (var (i, theme) in season.Children.Index())
        {
            theme.Allow("ground", "face", "cards");
            var (cards, ground) = (theme.List("cards"), theme.Need("ground"));
            yield return new(new Sprite($"T_{number}_{i + 1}", 240, 240,
                theme.Try(() => Sketch.Portrait(theme.Text("face") ?? cards[^1], ground, .95, 6))));
            foreach (var (j, card) in cards.Index())
                yield return Card($"C_{number}_{i + 1}_{j + 1}", theme.Try(() => number == 1 ? Sketch.Subject(card) : Coin(card, ground)));
        }
    }

    /// <summary>Later seasons are minted: a subject before a disc in the colours of its theme.</summary>
    static Drawing Coin(string subject, string ground)
    {
        var colours = Scenery.Ground.Of(ground);
        return Circle(120, 122, 112, "#3A0D08") + Circle(120, 122, 109, Metal) + Circle(120, 122, 99, "#3A0D08")
            + (Circle(120, 122, 96, Radial((0, colours.Light), (.6, colours.Body), (1, colours.Depth)).In(cy: .4, r: .8))
                + Rays(120, 122, 130, 14, colours.Ray, .35)).Clipped(Circle(120, 122, 96, "#000"))
            + Sketch.Subject(subject).At(15, 13, .875);
    }

    static TextureJob Card(string name, Drawing drawing) => new(new Sprite(name, 240, 240, drawing) { Zoom = .8 });
}
