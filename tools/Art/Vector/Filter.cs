namespace Art.Vector;

/// <summary>A filter whose region reaches some per cent beyond the drawing.</summary>
public sealed class Filter
{
    Filter(string content, double margin, string? colours) => Reference = Definitions.Share("filter", content,
        ("x", $"{-margin / 100:0.##}"), ("y", $"{-margin / 100:0.##}"),
        ("width", $"{1 + margin / 50:0.##}"), ("height", $"{1 + margin / 50:0.##}"), ("color-interpolation-filters", colours));

    internal string Reference { get; }

    public static Filter Blur(double size, double margin = 30) => new($"<feGaussianBlur stdDeviation=\"{size:0.#}\"/>", margin, null);

    /// <summary>Filter elements as they stand in a file.</summary>
    public static Filter Of(string content, double margin = 30) => new(content, margin, "sRGB");
}
