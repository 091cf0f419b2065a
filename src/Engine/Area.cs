using System.Numerics;

namespace Engine;

/// <summary>An upright rectangle. On the screen y goes up, on a texture it goes down.</summary>
public readonly record struct Area(float Left, float Top, float Right, float Bottom)
{
    public static Area Everywhere => new(float.MinValue, float.MaxValue, float.MaxValue, float.MinValue);

    /// <summary>An area of this size around the middle of the screen.</summary>
    public static Area Around(Vector2 size) => new(-size.X / 2, size.Y / 2, size.X / 2, -size.Y / 2);

    /// <summary>The smallest area around four points.</summary>
    public static Area Around(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(low.X, high.Y, high.X, low.Y);
    }

    /// <summary>The smallest area around both.</summary>
    public Area Join(Area other) =>
        new(MathF.Min(Left, other.Left), MathF.Max(Top, other.Top), MathF.Max(Right, other.Right), MathF.Min(Bottom, other.Bottom));

    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    /// <summary>What two areas of the screen have in common; empty areas have no width or height.</summary>
    public Area Cut(Area other)
    {
        float left = MathF.Max(Left, other.Left), bottom = MathF.Max(Bottom, other.Bottom);
        return new(left, MathF.Max(bottom, MathF.Min(Top, other.Top)), MathF.Max(left, MathF.Min(Right, other.Right)), bottom);
    }

    /// <summary>The smallest upright area around one that may be turned.</summary>
    public Area Transform(in Matrix3x2 matrix) => Around(Vector2.Transform(new(Left, Top), matrix), Vector2.Transform(new(Right, Top), matrix),
        Vector2.Transform(new(Right, Bottom), matrix), Vector2.Transform(new(Left, Bottom), matrix));
}
