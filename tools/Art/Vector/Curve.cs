using System.Numerics;

namespace Art.Vector;

/// <summary>A cubic curve from <see cref="A"/> to <see cref="D"/>.</summary>
readonly record struct Curve(Complex A, Complex B, Complex C, Complex D)
{
    public static Curve Edge(Complex from, Complex to) => new(from, from + (to - from) / 3, from + (to - from) * 2 / 3, to);

    public bool Straight => Complex.Abs(B - A - (D - A) / 3) < .02 && Complex.Abs(C - A - (D - A) * 2 / 3) < .02;

    public Curve Reversed => new(D, C, B, A);

    public Complex At(double t)
    {
        double s = 1 - t;
        return A * s * s * s + 3 * B * t * s * s + 3 * C * t * t * s + D * t * t * t;
    }

    /// <summary>The direction at a place, of length one.</summary>
    public Complex Ahead(double t)
    {
        double s = 1 - t;
        Complex ahead = s * s * (B - A) + 2 * s * t * (C - B) + t * t * (D - C);
        return ahead == 0 ? 0 : ahead / Complex.Abs(ahead);
    }

    public Curve Bent(Func<Complex, Complex> change) => new(change(A), change(B), change(C), change(D));
}
