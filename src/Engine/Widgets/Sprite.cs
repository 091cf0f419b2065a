using System.Numerics;
using Engine.Content;

namespace Engine.Widgets;

/// <summary>The side from which a partly filled sprite grows.</summary>
public enum FillFrom { Left, Right, Top, Bottom }

/// <summary>One picture of an atlas. Without atlas, texture or a sprite of that name it shows nothing.</summary>
public sealed class Sprite : Widget
{
    const int MostTiles = 64;

    Atlas? m_atlas;
    string m_name = "", m_variant = "";
    ButtonState m_state;
    AtlasSprite? m_picture;
    bool m_found, m_drawnGray;

    public Atlas? Atlas
    {
        get => m_atlas;
        set
        {
            m_atlas = value;
            m_found = false;
        }
    }

    [Names(Named.Sprite)]
    public string SpriteName
    {
        get => m_name;
        set
        {
            m_name = value;
            m_found = false;
        }
    }

    /// <summary>What follows the name of another picture of the same thing, like "-fast". It shows where the atlas has one.</summary>
    public string Variant
    {
        get => m_variant;
        set
        {
            m_found &= m_variant == value;
            m_variant = value;
        }
    }

    /// <summary>A whole picture to show, in place of one from an atlas.</summary>
    public Texture? Whole
    {
        get => SpriteName == Engine.Atlas.WholePicture ? m_atlas?.Texture : null;
        set
        {
            Atlas = value is null ? null : Engine.Atlas.OfWhole(value.Name, value);
            SpriteName = Engine.Atlas.WholePicture;
        }
    }

    /// <summary>What the button does to it; shown as far as the atlas has a picture for that.</summary>
    internal ButtonState State
    {
        get => m_state;
        set
        {
            m_state = value;
            m_found = false;
        }
    }

    /// <summary>The shown part, 0 to 1. A picture with fixed ends becomes shorter, others are cut.</summary>
    public float Fill { get; set; } = 1;

    public FillFrom FillFrom { get; set; }

    /// <summary>Repeats the picture, or what lies between its fixed ends, instead of stretching it.</summary>
    public bool Tiled { get; set; }

    /// <summary>Size of one tile; zero is the picture's own.</summary>
    public Vector2 TileSize { get; set; }

    /// <summary>Moves a tiled picture within its box, in tiles: what is changed steadily scrolls.</summary>
    public Vector2 TileOffset { get; set; }

    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public Look Look { get; set; }

    /// <summary>The grey look.</summary>
    public bool Gray { get => Look == Look.Gray; set => Look = value ? Look.Gray : Look.Plain; }

    /// <summary>Add makes the sprite glow.</summary>
    public Blend Blend { get; set; }

    /// <summary>The picture's own size in layout pixels; zero when there is none.</summary>
    public Vector2 NaturalSize => Picture is { } picture
        ? new Vector2(picture.Full.Width - picture.Margin.Left - picture.Margin.Right, picture.Full.Height - picture.Margin.Top - picture.Margin.Bottom)
            / (picture.Scale > 0 ? picture.Scale : m_atlas!.Scale)
        : Vector2.Zero;

    /// <summary>Takes the natural size, if there is a picture.</summary>
    public void MakePixelPerfect()
    {
        if (Picture != null)
            Size = NaturalSize;
    }

    AtlasSprite? Picture
    {
        get
        {
            if (!m_found)
                FindPicture();
            return m_atlas.Exists() ? m_picture : null;
        }
    }

    void FindPicture()
    {
        m_found = true;
        AtlasSprite? changed = m_state switch
        {
            ButtonState.Hover => m_atlas?.Find(m_name + "-hover"),
            ButtonState.Down => m_atlas?.Find(m_name + "-down"),
            ButtonState.Off => FindGray(),
            _ => m_variant.Length > 0 ? m_atlas?.Find(m_name + m_variant) : null,
        };
        m_picture = changed ?? m_atlas?.Find(m_name);
        m_drawnGray = m_state == ButtonState.Off && changed != null;
    }

    /// <summary>"btn-green-M" has a brother "btn-grey-M".</summary>
    AtlasSprite? FindGray()
    {
        string[] words = m_name.Split('-');
        return Enumerable.Range(1, words.Length - 1)
            .Select(i => m_atlas?.Find(string.Join('-', [.. words[..i], "grey", .. words[(i + 1)..]]))).FirstOrDefault(gray => gray != null);
    }

    protected internal override void Draw(Brush brush)
    {
        if (Fill <= 0 || Picture is not { } picture || m_atlas!.Texture.OrNull() is not { } texture)
            return;
        Vector2 tile = !Tiled ? Vector2.Zero : TileSize == Vector2.Zero ? NaturalSize : TileSize;
        Borders slice = picture.Slice, margin = picture.Margin;
        Vector2 size = Shortened(slice);

        int pieces = Tiled ? MostTiles + 2 : 3;
        var across = new Stretches(stackalloc Stretch[pieces]);
        Lay(ref across, size.X, tile.X, TileOffset.X, picture.Full.Width, margin.Left, margin.Right, slice.Left, slice.Right);
        across.KeepTexture(picture.Offset.X, picture.Offset.X + picture.Width);
        var down = new Stretches(stackalloc Stretch[pieces]);
        Lay(ref down, size.Y, tile.Y, TileOffset.Y, picture.Full.Height, margin.Top, margin.Bottom, slice.Top, slice.Bottom);
        down.KeepTexture(picture.Offset.Y, picture.Offset.Y + picture.Height);

        if (FlipX)
            across.Mirror(size.X);
        if (FlipY)
            down.Mirror(size.Y);
        if (Fill < 1 && size == Size)
            CutToFill(ref across, ref down);

        brush.Blend = Blend;
        if (Look != Look.Plain || m_drawnGray)
            brush.Look = Look;
        float left = Box.Left + (FillFrom == FillFrom.Right ? Size.X - size.X : 0), top = Box.Top - (FillFrom == FillFrom.Bottom ? Size.Y - size.Y : 0);
        float u = picture.X - picture.Offset.X, v = picture.Y - picture.Offset.Y;
        // a tile that drifts keeps its number; when a tiled bar fills, all are new, or its end would part from them on its way
        brush.Piece = (Tiled ? 1000 * (int)((Size.X + Size.Y) * Fill) : 0) - (int)MathF.Ceiling(TileOffset.X);
        foreach (Stretch y in down.All)
            foreach (Stretch x in across.All)
                brush.Add(texture, new(left + x.P0, top - y.P0, left + x.P1, top - y.P1), new(u + x.U0, v + y.U0, u + x.U1, v + y.U1), Color);
    }

    /// <summary>The size of a partly filled picture with fixed ends.</summary>
    Vector2 Shortened(Borders slice) => FillFrom switch
    {
        FillFrom.Left or FillFrom.Right => slice.Left + slice.Right > 0 ? Size with { X = Size.X * Fill } : Size,
        _ => slice.Top + slice.Bottom > 0 ? Size with { Y = Size.Y * Fill } : Size,
    };

    /// <summary>Spreads the untrimmed picture over one axis of the box, which goes from 0 to its size.</summary>
    void Lay(ref Stretches axis, float size, float tile, float offset, float full, float before, float after, float first, float last)
    {
        if (tile > 0 && first + last == 0)
        {
            Repeat(ref axis, 0, size, tile, offset, before, full - after);
            return;
        }
        if (full <= before + after)
            return;
        float scale = 1 / m_atlas!.Scale;
        if (first + last == 0)
        {
            float stretch = size / (full - before - after);
            axis.Add(-before * stretch, size + after * stretch, 0, full);
            return;
        }
        float squeeze = MathF.Min(1, size / ((first + last) * scale));
        float inner = first * scale * squeeze, outer = size - last * scale * squeeze;
        axis.Add(-before * scale, inner, 0, before + first);
        if (tile > 0)
            Repeat(ref axis, inner, outer, (full - before - after - first - last) * scale, offset, before + first, full - after - last);
        else
            axis.Add(inner, outer, before + first, full - after - last);
        axis.Add(outer, size + after * scale, full - after - last, full);
    }

    static void Repeat(ref Stretches axis, float from, float to, float tile, float offset, float u0, float u1)
    {
        if (tile <= 0)
            return;
        float start = from + (offset - MathF.Ceiling(offset)) * tile, scale = (u1 - u0) / tile;
        for (float p = start; p < to && p < start + tile * MostTiles; p += tile)
        {
            float first = MathF.Max(p, from), last = MathF.Min(p + tile, to);
            axis.Add(first, last, u0 + (first - p) * scale, u1 - (p + tile - last) * scale);
        }
    }

    void CutToFill(ref Stretches across, ref Stretches down)
    {
        const float Beyond = 10000;     // the margin on the side it grows from stays
        switch (FillFrom)
        {
            case FillFrom.Left: across.KeepPixels(-Beyond, Size.X * Fill); break;
            case FillFrom.Right: across.KeepPixels(Size.X * (1 - Fill), Beyond); break;
            case FillFrom.Top: down.KeepPixels(-Beyond, Size.Y * Fill); break;
            case FillFrom.Bottom: down.KeepPixels(Size.Y * (1 - Fill), Beyond); break;
        }
    }
}
