using SkiaSharp;

namespace Art.Vector;

/// <summary>Gradients. A stop is a colour, (place, colour) or (place, colour, opacity).</summary>
public static class Paints
{
    /// <summary>From top to bottom.</summary>
    public static LinearPaint Linear(params IReadOnlyList<Stop> stops) => new(stops, across: false);

    /// <summary>From left to right.</summary>
    public static LinearPaint Across(params IReadOnlyList<Stop> stops) => new(stops, across: true);

    /// <summary>From the middle outwards.</summary>
    public static RadialPaint Radial(params IReadOnlyList<Stop> stops) => new(stops);

    /// <summary>The colour part of the way from a to b.</summary>
    public static string Mix(string a, string b, double part)
    {
        var (from, to) = (Read(a), Read(b));
        return $"#{Channel(from.Red, to.Red)}{Channel(from.Green, to.Green)}{Channel(from.Blue, to.Blue)}";

        string Channel(byte first, byte last) => ((int)Math.Round(first + (last - first) * part)).ToString("X2");
    }

    /// <summary>A colour as drawings write it. The renderer would make a wrong one black.</summary>
    public static SKColor Read(string colour) => colour is ['#', _, _, _] or ['#', _, _, _, _, _, _] && SKColor.TryParse(colour, out SKColor read) ? read
        : throw new NoColour(colour);

    /// <summary>The colour at a place from 0 to 1 along a row of colours.</summary>
    public static string Ramp(string[] colours, double place)
    {
        place = Math.Clamp(place, 0, 1) * (colours.Length - 1);
        int k = Math.Min((int)place, colours.Length - 2);
        return Mix(colours[k], colours[k + 1], place - k);
    }
}
