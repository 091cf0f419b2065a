using System.Numerics;

namespace Art.Craft;

/// <summary>Letters cast in gold, with walls that go down into the depth: for the great moments.</summary>
public static class Casting
{
    /// <summary>Gold by how its surface meets the light, from away to towards it.</summary>
    static readonly (double Facing, string Colour)[] s_gold = [(-1, "#B4560A"), (-.82, "#7E3203"), (-.45, "#A85206"), (0, "#E08C14"),
        (.3, "#FFC535"),
        (.62, "#FFE68A"), (.85, "#FFF8D8"), (1, "#FFFFF4")];

    static readonly Complex s_sun = new(-.3, -.954);

    /// <param name="size">1 for letters 226 high.</param>
    /// <param name="towards">The point far below to which the walls run.</param>
    public static Drawing Cast(Outline[] letters, double size, Point towards)
    {
        var word = Outline.Sum(letters);
        return Walls(word, size, towards) + Front(word, size, word.Bounds.Top, word.Bounds.Foot);
    }

    /// <summary>What lies behind the faces: shadow, dark edge, walls.</summary>
    internal static Drawing Walls(Outline word, double size, Point towards)
    {
        Outline back = word.Bent(z => z + Depth(z));
        Paint dark = Linear("#6A1A00", "#1E0208").Between(word.Bounds.Top, word.Bounds.Foot + 26 * size);
        var walls = new Faces();
        foreach (Complex[] ring in Rings(word, size))
            for (int i = 0; i < ring.Length; i++)
            {
                var (a, b) = (ring[i], ring[(i + 1) % ring.Length]);
                Complex outwards = Outwards(a, b);
                if ((outwards * Complex.Conjugate(Depth(a))).Real > 0)
                    walls.Add(Mix("#531800", "#E79A22", Math.Clamp(.42 - .5 * outwards.Real, 0, 1)), a, b, b + Depth(b), a + Depth(a));
            }
        return Fill(back, Light.Night, Light.Night, 18 * size).Blurred(8 * size).Faded(.7).At(0, 10 * size)
            + Fill(back, dark, dark, 18 * size) + Fill(word, dark, dark, 18 * size) + walls.Draw(1.4 * size);

        Complex Depth(Complex z)
        {
            Complex way = towards.Complex - z;
            return way / Complex.Abs(way) * 26 * size;
        }
    }

    /// <summary>Bevels and polished faces; their colours run from top to foot.</summary>
    internal static Drawing Front(Outline word, double size, double top, double foot)
    {
        var (bevels, table) = (new Faces(), "");
        foreach (Complex[] ring in Rings(word, size))
        {
            Complex[] inner = StoneCut.Inset(ring, 11 * size);
            table += StoneCut.Write(inner);
            for (int i = 0; i < ring.Length; i++)
            {
                int k = (i + 1) % ring.Length;
                bevels.Add(Shade((Outwards(ring[i], ring[k]) * Complex.Conjugate(s_sun)).Real), ring[i], ring[k], inner[k], inner[i]);
            }
        }
        return bevels.Draw(.8 * Math.Min(1, 2 * size))
            + Fill(table, Linear((0, "#FFF8CC"), (.28, "#FFE05C"), (.5, "#FFC42E"), (.535, "#EC8E0C"), (.78, "#FFB628"), (1, "#FFE890")).Between(top,
                foot), "#A65A06", 2 * size)
            + Rect(word.Bounds.Left, top, word.Bounds.Width, (foot - top) * .46, 0,
                Linear((0, "#fff", .75), (1, "#fff", .12))).Clipped(Fill(table, "#000"));
    }

    static IEnumerable<Complex[]> Rings(Outline word, double size) => word.Contours.Select(contour => contour.Points(7))
        .Select(points => points.Where((point, i) => Complex.Abs(point - points[(i + 1) % points.Count]) > .6 * size).ToArray()).Where(ring =>
            ring.Length > 2);

    static Complex Outwards(Complex a, Complex b) => (b - a) / Complex.Abs(b - a) * -Complex.ImaginaryOne;

    static string Shade(double facing)
    {
        int k = 1;
        while (k < s_gold.Length - 1 && s_gold[k].Facing < facing)
            k++;
        var (low, high) = (s_gold[k - 1], s_gold[k]);
        return Mix(low.Colour, high.Colour, Math.Round(Math.Clamp((facing - low.Facing) / (high.Facing - low.Facing), 0, 1), 1));
    }

    /// <summary>Flat faces, gathered by colour.</summary>
    sealed class Faces
    {
        readonly Dictionary<string, string> m_paths = [];

        public void Add(string colour, params Complex[] corners) => m_paths[colour] = m_paths.GetValueOrDefault(colour) + StoneCut.Write(corners);

        public Drawing Draw(double seam) => Each(m_paths, face => Fill(face.Value, face.Key, face.Key, seam));
    }
}
