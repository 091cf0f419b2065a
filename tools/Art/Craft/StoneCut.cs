using System.Numerics;

namespace Art.Craft;

/// <summary>A stone with straight edges: bevelled faces coloured by their direction round a flat table.</summary>
sealed class StoneCut
{
    /// <summary>The outer edge, then the holes.</summary>
    public List<Complex[]> Rings { get; } = [];

    public static List<StoneCut> Of(IEnumerable<Outline> letters)
    {
        var cuts = new List<StoneCut>();
        foreach (List<Complex> points in letters.SelectMany(letter => letter.Contours).Select(contour => contour.Points(3)))
        {
            Complex[] ring = points.Where((point, i) => Complex.Abs(point - points[(i + 1) % points.Count]) > .8).ToArray();
            double area = ring.Select((point, i) => (Complex.Conjugate(point) * ring[(i + 1) % ring.Length]).Imaginary).Sum();
            if (area > 0)
                cuts.Add(new StoneCut());
            cuts[^1].Rings.Add(ring);
        }
        return cuts;
    }

    public static string Write(IEnumerable<Complex> ring) => $"M{string.Join('L', ring.Select(p => $"{p.Real:0.0} {p.Imaginary:0.0}"))}Z";

    public Drawing Draw(Material m, double bevel)
    {
        var faces = new Dictionary<string, string>();
        string table = "";
        foreach (Complex[] ring in Rings)
        {
            Complex[] inner = Inset(ring, bevel);
            table += Write(inner);
            for (int i = 0; i < ring.Length; i++)
            {
                int k = (i + 1) % ring.Length;
                Complex outwards = Direction(ring[i], ring[k]) * -Complex.ImaginaryOne;
                string colour = Ramp(m.Ramp, .45 - .16 * outwards.Real - .4 * outwards.Imaginary);
                faces[colour] = faces.GetValueOrDefault(colour) + Write([ring[i], ring[k], inner[k], inner[i]]);
            }
        }
        return Each(faces, face => Fill(face.Value, face.Key, face.Key, .7))
            + Fill(table, Linear((0, m.Light), (.3, m.Middle), (.78, m.Deep), (1, m.Middle)))
            + Shine(m).Clipped(Fill(table, "#000")) + Line(table, m.Glint, 1.4, .55);
    }

    Drawing Shine(Material m)
    {
        var (xs, ys) = (Rings[0].Select(p => p.Real), Rings[0].Select(p => p.Imaginary));
        var (left, right, top, foot) = (Math.Round(xs.Min()), Math.Round(xs.Max()), Math.Round(ys.Min()), Math.Round(ys.Max()));
        double half = Math.Round(top + (foot - top) * .42);
        (double At, double Width, double Strength)[] bands = [(10, 26, .32), (46, 9, .25), (92, 34, .2), (136, 8, .2)];
        return Each(bands, (at, width, strength) =>
                Fill($"M{left + at + 40} {top}h{width}L{left + at + width - 30} {foot}h-{width}Z", "#fff", opacity: strength))
            + Fill($"M{left} {top}H{right}V{half}Q{(left + right) / 2} {half + 22} {left} {half}Z",
                Linear((0, m.Glint, .5), (1, m.Light, .1)));
    }

    /// <summary>Moves every edge inwards.</summary>
    internal static Complex[] Inset(Complex[] ring, double width) => [.. ring.Select((point, i) =>
    {
        Complex before = Direction(ring[i == 0 ? ^1 : i - 1], point) * Complex.ImaginaryOne;
        Complex after = Direction(point, ring[(i + 1) % ring.Length]) * Complex.ImaginaryOne;
        return point + (before + after) * width / Math.Max(1 + (before * Complex.Conjugate(after)).Real, .35);
    })];

    static Complex Direction(Complex from, Complex to) => (to - from) / Complex.Abs(to - from);
}
