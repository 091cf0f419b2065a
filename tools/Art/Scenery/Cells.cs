namespace Art.Scenery;

/// <summary>Pictures that put a figure on a ground, 240 x 240.</summary>
static class Cells
{
    /// <summary>A quiet cell for pay tables and lists.</summary>
    public static Drawing Quiet(string ground)
    {
        var g = Ground.Of(ground);
        return Rect(2, 2, 236, 236, 20, "#06041C") + Rect(5, 5, 230, 230, 18, Linear(Mix(g.Body, g.Depth, .5), g.Depth))
            + Rect(5, 5, 230, 230, 18, Radial((0, g.Light, .8), (.42, g.Body, .85), (1, g.Body, 0)).In(cy: .46, r: .6))
            + Rect(6.5, 6.5, 227, 227, 16.5, Paint.None, Linear((0, g.Ray, .9), (.3, g.Light, .4), (1, g.Body, .35)), 3);
    }

    /// <summary>The lit cell of special symbols: gold frame, rays.</summary>
    public static Drawing Stage(string ground)
    {
        var g = Ground.Of(ground);
        Drawing inside = Rect(10, 10, 220, 220, 13, Radial((0, g.Light), (.5, g.Body), (1, g.Depth)).In(cy: .45, r: .78))
            + Rays(120, 108, 170, 14, g.Ray, .6);
        return Rect(3, 3, 234, 234, 20, "#06041C") + Rect(5, 5, 230, 230, 18, Metal) + Rect(9, 9, 222, 222, 14.5, "#3A0A20")
            + inside.Clipped(Rect(10.5, 10.5, 219, 219, 13, "#000")) + Rect(11.5, 11.5, 217, 217, 12.5, Paint.None, "#FFF3B0", 2, .28);
    }

    /// <summary>WILD, SCATTER, BONUS: the subject in the upper two thirds, the word over its foot.</summary>
    public static Drawing Special(Drawing subject, string word, string? ground = null, string glow = "#FF9A1F", string plate = "#7A1030")
    {
        Bounds box = subject.Bounds!.Value;
        double scale = Math.Min(212 / box.Width, 190 / box.Height);
        int tall = word.Length switch { <= 4 => 62, 5 => 58, _ => 52 };
        Drawing drawn = subject.At(120 - scale * box.Middle.X, Math.Max(12 - scale * box.Top, 182 - scale * box.Foot), scale)
            + Gold(Spell(word, Math.Min(204, 56 * word.Length), tall, 120, 184 - tall / 10.0, gap: 10, arch: -9, swell: .14), glow, plate, .92);
        return ground is null ? drawn : Stage(ground) + drawn.Clipped(Rect(5, 5, 230, 230, 18, "#000"));
    }

    /// <summary>A machine in the lobby: the figure leans out of the frame at the top and is cut by it below.</summary>
    public static Drawing Tile(Drawing subject, string ground)
    {
        var g = Ground.Of(ground);
        Drawing inside = Rect(18, 30, 204, 194, 13, "#000");
        Bounds box = subject.Bounds!.Value;
        double scale = Math.Min(216 / box.Width, 208 / box.Height);
        Drawing figure = subject.At(120 - scale * box.Middle.X, Math.Max(8 - scale * box.Top, 202 - scale * box.Foot), scale);
        return Rect(12, 28, 216, 208, 24, "#05031C", opacity: .7).Blurred(5) + Rect(6, 18, 228, 218, 24, "#3A0D08") + Rect(8, 20, 224, 213, 22, Metal)
            + Rect(12.5, 24.5, 215, 204, 18, Linear("#B86B00", "#D98A0A", "#FFD65A", "#FFF3B0")) + Rect(16.5, 28.5, 207, 197, 14, "#2A0714")
            + (Rect(18, 30, 204, 194, 0, Radial((0, g.Light), (.5, g.Body), (1, g.Depth)).In(cy: .4, r: .72))
                + Rays(120, 112, 170, 12, g.Ray, .45)).Clipped(inside)
            + figure.Clipped(Fill("M0 0H240V130H222V224H18V130H0Z", "#000"))
            + Rect(18, 160, 204, 64, 0, Linear((0, g.Depth, 0), (1, g.Depth, .8))).Clipped(inside)
            + Line("M12 52V42A18 18 0 0 1 30 24H44", "#fff", 2.6, .95);
    }
}
