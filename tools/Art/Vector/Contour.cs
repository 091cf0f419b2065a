using System.Numerics;

namespace Art.Vector;

/// <summary>Curves from end to end; a closed contour returns to its start.</summary>
sealed record Contour(Curve[] Curves, bool Closed)
{
    /// <summary>Points along the contour; straight lines are not cut up.</summary>
    public List<Complex> Points(int pieces)
    {
        var points = new List<Complex>();
        foreach (Curve curve in Curves)
        {
            int count = curve.Straight ? 1 : pieces;
            for (int i = 0; i < count; i++)
                points.Add(curve.At((double)i / count));
        }
        if (!Closed)
            points.Add(Curves[^1].D);
        return points;
    }
}
