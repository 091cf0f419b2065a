using SkiaSharp;

namespace Art.Rendering;

/// <summary>Turns all colours round the colour wheel and makes them richer.</summary>
public sealed record Tint(double Turn, double Richness = 1.1, double Light = 1)
{
    internal SKColorFilter Filter => SKColorFilter.CreateColorMatrix([.. Rows().SelectMany(row => row.Select(value => (float)value).Concat([0f, 0f])),
        0, 0, 0, 1, 0]);

    /// <summary>Changes a colour that is still to be drawn with.</summary>
    public string Apply(string colour)
    {
        SKColor read = Read(colour);
        double[] channels = [read.Red, read.Green, read.Blue];
        return "#" + string.Concat(Rows().Select(row =>
            ((int)Math.Clamp(row.Zip(channels, (weight, channel) => weight * channel).Sum(), 0, 255)).ToString("X2")));
    }

    /// <summary>What red, green and blue become, each from all three.</summary>
    double[][] Rows()
    {
        // the weights are how bright the eye finds red, green and blue, so that light stays light
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(Turn));
        double[] grey = [.213, .715, .072];
        var (r, g, b) = (grey[0], grey[1], grey[2]);
        double[][] turned =
        [
            [r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b)],
            [r - cos * r + sin * .143, g + cos * (1 - g) + sin * .14, b - cos * b - sin * .283],
            [r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b],
        ];
        return [.. turned.Select(row => row.Select((value, i) => Light * (value * Richness + grey[i] * (1 - Richness))).ToArray())];
    }
}
