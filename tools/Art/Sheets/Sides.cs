namespace Art.Sheets;

/// <summary>Widths along the four sides of a picture.</summary>
public readonly record struct Sides(double Left, double Top, double Right, double Foot)
{
    public Sides(double all) : this(all, all, all, all)
    {
    }

    public bool None => this == default;

    public Sides Times(double scale) => new(Left * scale, Top * scale, Right * scale, Foot * scale);

    /// <summary>Whole pixels, as an atlas lists them.</summary>
    public override string ToString() =>
        $"{Math.Round(Left)},{Math.Round(Top)},{Math.Round(Right)},{Math.Round(Foot)}";

    /// <summary>Reads <c>L,T,R,B</c>, or one number for all sides.</summary>
    public static Sides? Parse(string text)
    {
        var numbers = new double[4];
        string[] words = text.Split(',', ' ');
        if (words.Length is not (1 or 4))
            return null;
        for (int i = 0; i < 4; i++)
            if (!double.TryParse(words[words.Length == 1 ? 0 : i], out numbers[i]))
                return null;
        return new Sides(numbers[0], numbers[1], numbers[2], numbers[3]);
    }
}
