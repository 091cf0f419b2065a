namespace Art.Craft;

/// <summary>The one light of the game, from above and a little from the left: metal, gloss, glow, sparkles, rays.</summary>
public static class Light
{
    /// <summary>The outline of whole figures.</summary>
    public const string Ink = "#140624";

    /// <summary>Shadows.</summary>
    public const string Night = "#05020F";

    // ---- paints

    public static Paint Body(string material)
    {
        var m = Material.Of(material);
        return Linear((0, m.Light), (.42, m.Middle), (1, m.Deep));
    }

    /// <summary>For round things: the bright spot lies in the upper third.</summary>
    public static Paint Ball(string material)
    {
        var m = Material.Of(material);
        return Radial((0, m.Light), (.3, m.Middle), (.7, m.Deep), (1, m.Dark)).In(cy: .36, r: .7, fx: .45, fy: .22);
    }

    /// <summary>The gold rim of everything.</summary>
    public static readonly LinearPaint Metal = Linear((0, "#FFFBE0"), (.14, "#FFE88F"), (.42, "#FFC93C"), (.62, "#D07A08"),
        (.78, "#B86B00"), (.9, "#FFC93C"), (1, "#FFF3B0"));

    /// <summary>Metal that is round from left to right.</summary>
    public static Paint Pillar(string material = "gold")
    {
        var m = Material.Of(material);
        return Across((0, m.Deep), (.16, m.Middle), (.32, m.Glint), (.46, m.Middle), (.74, m.Deep), (.9, m.Dark), (1, m.Deep));
    }

    public static Paint Gloss(double top = .95, double foot = .25) => Linear((0, "#fff", top), (1, "#fff", foot));

    /// <summary>The drawing swells out of the plane like cast metal. Tints: warm, cool, pink.</summary>
    public static Filter Volume(double depth = 5, string tint = "warm")
    {
        var (red, green, blue) = tint switch
        {
            "cool" => ("1.2 0 0 0 0", "0 1.08 0 0 .14", "0 0 .87 0 .36"),
            "pink" => (".87 0 0 0 .38", "0 1.2 0 0 .04", "0 0 1.05 0 .16"),
            _ => (".87 0 0 0 .38", "0 1.2 0 0 .08", "0 0 1.18 0 .03"),
        };
        const string lamp = "<feDistantLight azimuth=\"258\" elevation=\"42\"/>";
        var (soft, rise) = ($"{1 + depth * .3:0.#}", $"{1.6 * depth - .5:0.#}");
        return Filter.Of($"""
            <feGaussianBlur in="SourceAlpha" stdDeviation="{soft}" result="a"/>
            <feDiffuseLighting in="a" surfaceScale="{rise}" diffuseConstant=".9" lighting-color="#fff">{lamp}</feDiffuseLighting>
            <feColorMatrix values="{red} {green} {blue} 0 0 0 1 0"/>
            <feComposite in2="SourceGraphic" operator="arithmetic" k1="1.14" k2="0" k3="0" k4="0" result="b"/>
            <feSpecularLighting in="a" surfaceScale="{rise}" specularConstant=".62" specularExponent="42" lighting-color="#fffbe6">{lamp}</feSpecularLighting>
            <feComposite in2="b" operator="arithmetic" k1="0" k2="1" k3="1" k4="0"/>
            <feComposite in2="SourceAlpha" operator="in"/>
            """, 15);
    }

    // ---- lights

    /// <summary>A glow without a filter.</summary>
    public static Drawing Halo(double x, double y, double r, string colour = "#FFC93C", double strength = .85) =>
        Circle(x, y, r, Radial((0, colour, strength), (.4, colour, strength * .4), (1, colour, 0)));

    /// <summary>A four-pointed star with a soft halo; three to five on a picture, on corners, never on a word.</summary>
    public static Drawing Sparkle(double x, double y, double size, string colour = "#FFFFFF") =>
        Halo(x, y, size * .62, colour)
        + Fill(Polygon([.. Enumerable.Range(0, 8).Select(i => Around(x, y, i % 2 == 0 ? size : size * .17, 45 * i))]), colour);

    public static Drawing Rays(double x, double y, double r, int count, string colour = "#fff", double strength = .5, double width = .5)
    {
        double half = 180.0 / count * width;
        var fans = Outline.Sum(Enumerable.Range(0, count).Select(i => 360.0 * i / count + 6)
            .Select(a => Polygon((x, y), Around(x, y, r, a - half), Around(x, y, r, a + half))));
        return Fill(fans, Radial((0, colour, strength), (.5, colour, strength * .55), (1, colour, 0)).Round(x, y, r));
    }
}
