namespace Art.Vector;

public readonly record struct Bounds(double Left, double Top, double Right, double Foot)
{
    public double Width => Right - Left;

    public double Height => Foot - Top;

    public Point Middle => ((Left + Right) / 2, (Top + Foot) / 2);

    public Bounds Grown(double by) => new(Left - by, Top - by, Right + by, Foot + by);

    public static Bounds? operator |(Bounds? a, Bounds? b) => a is not { } one ? b : b is not { } other ? a
        : new Bounds(Math.Min(one.Left, other.Left), Math.Min(one.Top, other.Top),
            Math.Max(one.Right, other.Right), Math.Max(one.Foot, other.Foot));
}
