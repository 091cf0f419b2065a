using Art.Sheets;

namespace Art.Kit;

/// <summary>A coin that turns over in flight, in nine poses; played in a circle they make one half turn.</summary>
sealed class Coins : ISpriteSet
{
    const double R = 36;

    public static IEnumerable<Sprite> Sprites => Enumerable.Range(0, 9).Select(i => Parts.Sign($"coin{i}", 84, 84, Pose(i * 20)));

    static Drawing Pose(double degrees)
    {
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(degrees));
        var (wide, thick) = (Math.Max(Math.Abs(cos), .02) * R, sin * R * .26 * Math.Sign(cos == 0 ? 1 : cos));
        var (near, far) = (-thick / 2, thick / 2);
        var (left, right) = (Math.Min(near, far), Math.Max(near, far));
        LinearPaint reeded = Linear("#FFF3B0", "#FFC02E", "#C87400", "#7A3600");
        Drawing face = Treasure.Coin(0, 0, R);
        return Oval(far, 0, wide, R, Paint.None, stroke: "#4A1204", width: 6) + Oval(near, 0, wide, R, Paint.None, stroke: "#4A1204", width: 6)
            + Rect(left, -R, right - left, 2 * R, 0, Paint.None, "#4A1204", 6) + Oval(far, 0, wide, R, reeded)
                + Rect(left, -R, right - left, 2 * R, 0, reeded)
            + new Drawing(face.Markup).Group(("transform", $"translate({near:0.##} 0)scale({Math.Max(Math.Abs(cos), .02):0.###} 1)"));
    }
}
