namespace Engine;

/// <summary>Where a sprite lies in the texture, in its pixels from the top left, and how it is stretched.</summary>
/// <param name="Slice">Fixed borders of a nine-slice, inside the margin; all zero stretches the whole.</param>
/// <param name="Margin">How far shadow and glow reach beyond the widget's box.</param>
/// <param name="Full">Width and height before empty edges were trimmed.</param>
/// <param name="Offset">Where the kept part lies in that.</param>
public sealed record AtlasSprite(string Name, int X, int Y, int Width, int Height, Borders Slice, Borders Margin,
    (int Width, int Height) Full, (int X, int Y) Offset)
{
    /// <summary>Texture pixels for each layout pixel, when the sprite has another scale than its atlas; else 0.</summary>
    public float Scale { get; init; }
}

public readonly record struct Borders(float Left, float Top, float Right, float Bottom);

/// <summary>Sprites by name on one texture, which may be exchanged for all of them at once.</summary>
public sealed class Atlas(string name, IReadOnlyList<AtlasSprite> sprites, float scale, Texture? texture) : Living
{
    /// <summary>The only sprite of an atlas made of one picture.</summary>
    public const string WholePicture = "AllPngWH";

    readonly Dictionary<string, AtlasSprite> m_byName = sprites.ToDictionary(sprite => sprite.Name);

    public string Name { get; } = name;
    public IReadOnlyList<AtlasSprite> Sprites { get; } = sprites;

    /// <summary>Texture pixels for each pixel of the layout.</summary>
    public float Scale { get; } = scale;

    /// <summary>Null or destroyed: its sprites show nothing.</summary>
    public Texture? Texture { get; set; } = texture;

    /// <summary>An atlas of one whole picture, as its single sprite <see cref="WholePicture"/>.</summary>
    public static Atlas OfWhole(string name, Texture texture) =>
        new(name, [new(WholePicture, 0, 0, texture.Width, texture.Height, default, default, (texture.Width, texture.Height), default)], 1, texture);

    /// <summary>Another picture with the sprites of this atlas in the same places.</summary>
    public Atlas With(string name, Texture texture) => new(name, Sprites, Scale, texture);

    public AtlasSprite? Find(string sprite) => m_byName.GetValueOrDefault(sprite);

    public void Destroy() => IsDestroyed = true;
}
