using Art.Sheets;

namespace Art.Kit;

/// <summary>The book of the card album, bound anew for each season: its cover and the pages under it.</summary>
sealed class AlbumCovers : ISpriteSet
{
    /// <summary>Leather from light to dark, and the back of the book.</summary>
    static readonly (string Light, string Body, string Dark, string Back)[] s_bindings =
    [
        ("#FF6A8A", "#C0184E", "#5A0630", "#7A0A36"),
        ("#5CE8B0", "#0E9468", "#04402E", "#07563C"),
        ("#6AB8FF", "#1C56C8", "#0A1E66", "#123A8A"),
        ("#D08CFF", "#7A2AD0", "#2E0A66", "#4A168C"),
    ];

    public static IEnumerable<Sprite> Sprites => s_bindings.SelectMany((binding, i) => (Sprite[])
    [
        Parts.Piece($"cover_{i + 1}", 400, 500, Cover(binding.Light, binding.Body, binding.Dark)),
        Parts.Piece($"coverback_{i + 1}", 400, 500, Pages(binding.Back)),
    ]);

    static Drawing Cover(string light, string body, string dark) =>
        Rect(0, 0, 400, 500, 22, "#1A0430") + Rect(3, 3, 394, 494, 19, Radial((0, light), (.5, body), (1, dark)).In(cy: .4, r: .75))
        + Fill("M22 3H44V497H22Q3 497 3 478V22Q3 3 22 3Z", Across((0, dark), (.5, body), (1, dark)))
        + Rect(64, 24, 312, 452, 14, Paint.None, dark, 10) + Rect(64, 24, 312, 452, 14, Paint.None, Metal, 5)
        + Line("M84 36H356Q364 36 364 44V456Q364 464 356 464H84Q76 464 76 456V44Q76 36 84 36Z", "#FFD04A", 2, .55, "7 6")
        + Each<(int Y, int Height)>([(60, 16), (90, 10), (400, 10), (424, 16)], band => Rect(2, band.Y, 44, band.Height, 4, Metal, "#3A0D08", 2.5))
        + Fill("M322 2H378Q398 2 398 22V78Q372 74 366 52Q364 36 348 34Q326 28 322 2Z", Metal, "#3A0D08", 2.5)
        + Fill("M322 498H378Q398 498 398 478V422Q372 426 366 448Q364 464 348 466Q326 472 322 498Z", Metal, "#3A0D08", 2.5)
        + Circle(377, 23, 8, "#17D4C5", "#3A0D08", 2) + Circle(377, 477, 8, "#17D4C5", "#3A0D08", 2);

    static Drawing Pages(string back) =>
        Rect(0, 0, 400, 500, 22, "#1A0430") + Rect(3, 3, 394, 494, 19, back)
        + Rect(12, 10, 378, 478, 10, Across((0, "#C8A070"), (.33, "#FFF2D0"), (.67, "#FFF8E4"), (1, "#F0D8A8")))
        + Line("M380 14V478H20M385 14V483H20", "#B88A50", 1.5);
}
