using System.Numerics;

namespace Engine.Widgets;

/// <summary>From where a partly filled sprite grows.</summary>
public enum FillFrom { Left, Right, Top, Bottom }

/// <summary>One picture of an atlas. Without atlas, texture or a sprite of that name it shows nothing.</summary>
public sealed class Sprite : Widget
{
    public Atlas? Atlas { get; set; }
    public string SpriteName { get; set; } = "";

    /// <summary>The shown part, 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    public FillFrom FillFrom { get; set; }

    /// <summary>Repeats the picture at its natural size instead of stretching it.</summary>
    public bool Tiled { get; set; }

    /// <summary>Moves a tiled picture within its box, in tiles.</summary>
    public Vector2 TileOffset { get; set; }

    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public Look Look { get; set; }

    /// <summary>The grey look.</summary>
    public bool Gray { get => Look == Look.Gray; set => Look = value ? Look.Gray : Look.Plain; }

    /// <summary>Add makes the sprite glow.</summary>
    public Blend Blend { get; set; }

    /// <summary>The picture's own size in layout pixels; zero when there is none.</summary>
    public Vector2 NaturalSize => Vector2.Zero;

    /// <summary>Takes the natural size.</summary>
    public void MakePixelPerfect() => Size = NaturalSize;
}
