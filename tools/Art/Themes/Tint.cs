using SkiaSharp;

namespace Art.Themes;

/// <summary>Turns all colours round the colour wheel and makes them richer.</summary>
internal sealed record Tint(double Turn, double Richness = 1.1, double Light = 1)
{
    public SKColorFilter Filter
    {
        get
        {
            // the weights are how bright the eye finds red, green and blue, so that light stays light
            var (sin, cos) = Math.SinCos(double.DegreesToRadians(Turn));
            var (r, g, b) = (.213, .715, .072);
            double[] matrix =
            [
                r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b),
                r - cos * r + sin * .143, g + cos * (1 - g) + sin * .14, b - cos * b - sin * .283,
                r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b,
            ];
            var rows = Enumerable.Range(0, 3).SelectMany(row =>
            {
                var turned = matrix.AsSpan(3 * row, 3).ToArray();
                double[] grey = [r, g, b];
                return turned.Select((value, i) => (float)(Light * (value * Richness + grey[i] * (1 - Richness)))).Concat([0f, 0f]);
            });
            return SKColorFilter.CreateColorMatrix([.. rows, 0, 0, 0, 1, 0]);
        }
    }
}
