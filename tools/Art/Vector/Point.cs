using System.Numerics;

namespace Art.Vector;

/// <summary>A point of an outline; y grows downwards. A smooth outline has an edge where it passes a corner.</summary>
public readonly record struct Point(double X, double Y, bool Corner = false)
{
    public static implicit operator Point((double X, double Y) at) => new(at.X, at.Y);

    internal Complex Complex => new(X, Y);

    internal static Point At(Complex z, bool corner = false) => new(z.Real, z.Imaginary, corner);

    /// <summary>Reads <c>120,34 186,62* ...</c>; a star makes a corner.</summary>
    public static Point[] Read(string points) => [.. points.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word =>
    {
        int comma = word.IndexOf(',');
        return new Point(double.Parse(word.AsSpan(0, comma)), double.Parse(word.AsSpan(comma + 1).TrimEnd('*')), word.EndsWith('*'));
    })];

    /// <summary>The form that <see cref="Read"/> takes, so that points fit into a written outline.</summary>
    public override string ToString() => Corner ? $"{X},{Y}*" : $"{X},{Y}";
}
