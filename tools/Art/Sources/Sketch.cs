using System.Reflection;
using System.Text;
using Art.Scenery;
using Art.Subjects;

namespace Art.Sources;

/// <summary>
/// Drawings written as XML: an element calls the function of its name, its attributes are the arguments, elements in it
/// the content. Each may be moved by <c>at="x y"</c>, <c>scale</c>, <c>turn</c> and <c>flip</c>.
/// </summary>
static class Sketch
{
    static readonly string[] s_placing = ["at", "scale", "turn", "flip"];

    static readonly Dictionary<string, MethodInfo> s_functions =
        new[] { typeof(Air), typeof(Land), typeof(Buildings), typeof(Places), typeof(Palace), typeof(StageCurtain), typeof(Hideouts), typeof(Light),
                typeof(Treasure), typeof(Letters), typeof(Sketch) }
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
            .Where(method => method.ReturnType == typeof(Drawing) && method.Name != nameof(Draw))
            .GroupBy(method => Hyphened(method.Name))
            .ToDictionary(group => group.Key, group => group.MinBy(method => method.GetParameters().Length)!);

    /// <summary>Everything in an element, the first lowest.</summary>
    public static Drawing Draw(Source parent) => Each(parent.Children, One);

    /// <summary>A subject of the catalogue, 240 x 240 at full scale.</summary>
    public static Drawing Subject(string name) => Catalogue.Draw(name) with { Bounds = null };

    public static Drawing Group(Drawing content) => content;

    /// <summary>A button of the kit, for pictures that come with one of their own.</summary>
    public static Drawing Button(double width, double height, string tone = "green") => Kit.Buttons.Button(width, height, tone);

    /// <summary>A plate for words, in a gold frame.</summary>
    public static Drawing Plate(double width, double height, string ground = "violet")
    {
        var colours = Ground.Of(ground);
        return Rect(1, 1, width - 2, height - 2, height / 2, "#3A0D08") + Rect(3, 3, width - 6, height - 6, height / 2 - 2, Metal)
            + Rect(7, 7, width - 14, height - 14, height / 2 - 6, "#2A0714")
            + Rect(9, 9, width - 18, height - 18, height / 2 - 8, Linear(Mix(colours.Body, "#0A0418", .2), Mix(colours.Depth, "#0A0418", .3)))
            + Rect(height / 2, 11, width - height, height * .26, height * .13, Linear((0, "#fff", .3), (1, "#fff", .03)));
    }

    /// <summary>Boards in the corners of reels whose outer columns are lower, for the crest of their frame.</summary>
    public static Drawing Steps(string colour = "#B82A6A")
    {
        const double cell = Frames.Cell, row = cell * .3, foot = cell * 3 + 12;
        Point[] step = [new(-cell / 2, 8), new(-cell / 2, 6 + row), new(-1.5 * cell, 6 + row), new(-1.5 * cell, 6 + 2 * row),
            new(-2.5 * cell + 2, 6 + 2 * row)];
        var (board, edge) = (Polygon([.. step, new(-2.5 * cell + 2, 8)]), "M" + string.Join('L', step.Select(at => $"{at.X:0.#} {at.Y:0.#}")));
        Drawing lattice = Line(Trails(30, i => $"M{22 * i - 580} 0l120 120M{22 * i - 460} 0l-120 120"), "#fff", 1.8, .14).Clipped(Fill(board, "#000"));
        Drawing corner = (Fill(board, Linear(Mix(colour, "#FFFFFF", .25), colour, Mix(colour, "#14020A", .45))) + lattice
            + Line(edge, "#4A1000", 10) + Line(edge, "#FFC93C", 5.5) + Line(edge, "#FFF3B0", 1.6)).Shared();
        return corner + corner.At(0, 0, flip: true) + corner.At(0, foot, turn: 180) + corner.At(0, foot, turn: 180, flip: true);
    }

    /// <summary>A square of colour in a gold frame, 240 x 240.</summary>
    public static Drawing Stage(string ground = "violet") => Cells.Stage(ground);

    /// <summary>A subject's head in a round picture, 240 x 240.</summary>
    public static Drawing Portrait(string name, string ground = "violet", double size = 1.1, double drop = 14)
    {
        var colours = Ground.Of(ground);
        return (Circle(120, 120, 120, Radial((0, colours.Light), (.55, colours.Body), (1, colours.Depth)).In(cy: .35, r: .75))
            + Rays(120, 110, 170, 14, colours.Ray, .35) + (Catalogue.Draw(name) with { Bounds = null }).At(120 - 120 * size, 120 - 120 * size + drop, size))
            .Clipped(Circle(120, 120, 120, "#000"));
    }

    /// <summary>
    /// A subject in a gold frame three cells high, 240 x 720. With a <paramref name="word"/> each cell says all, as reels show only a part;
    /// on reels with lower ones there are more <paramref name="cells"/>.
    /// </summary>
    public static Drawing Tall(string name, string ground = "violet", string word = "", int cells = 3)
    {
        const int Height = 720;
        int cell = Height / cells;
        var colours = Ground.Of(ground);
        Drawing figure = Catalogue.Draw(name);
        Drawing inside = Rect(10, 10, 220, 700, 13, Linear(colours.Depth, colours.Light, colours.Body, colours.Depth));
        inside += word == ""
            ? Rays(120, 330, 620, 22, colours.Ray, .4) + Halo(120, 330, 190, colours.Ray, .7) + (figure with { Bounds = null }).At(-84, 126, 1.7)
                + Gem(120, 74, 40) + Gem(120, 646, 40) + Sparkle(50, 150, 20) + Sparkle(196, 570, 24)
            : Times(cells, i => (Rays(120, cell * 11 / 24.0, 150, 14, colours.Ray, .5) + Halo(120, cell * 11 / 24.0, 110, colours.Ray, .6))
                .Clipped(Rect(0, 0, 240, cell, 0, "#000")).At(0, cell * i))
                + Times(cells - 1, i => Rect(0, cell * (i + 1) - 5, 240, 10, 0, "#3A0A20") + Rect(0, cell * (i + 1) - 3, 240, 6, 0, Metal))
                + Times(cells, i => Cells.Special(figure, word).At(120 - cell / 2.0, cell * i, cell / 240.0));
        return Rect(3, 3, 234, 714, 20, "#06041C") + Rect(5, 5, 230, 710, 18, Metal) + Rect(9, 9, 222, 702, 14.5, "#3A0A20")
            + inside.Clipped(Rect(11, 11, 218, 698, 13, "#000"));
    }

    /// <summary>One cell of something taller, counted from its top.</summary>
    public static Drawing Piece(Drawing content, int number) => content.At(0, -240 * number).Clipped(Rect(0, -2, 240, 244, 0, "#000"));

    static Drawing One(Source element)
    {
        MethodInfo function = element.Try(() => s_functions.TryGetValue(element.Name, out MethodInfo? found) ? found
            : throw new UnknownName("drawing", element.Name, s_functions.Keys));
        ParameterInfo[] parameters = function.GetParameters();
        element.Allow(parameters.Where(parameter => parameter.ParameterType != typeof(Drawing)).Select(parameter =>
            Hyphened(parameter.Name!)).Concat(s_placing));

        object?[] arguments = parameters.Select(parameter => Argument(element, parameter)).ToArray();
        Drawing drawing;
        try
        {
            drawing = (Drawing)function.Invoke(null, arguments)!;
        }
        catch (TargetInvocationException failure)
        {
            throw element.Fault(failure.InnerException!);
        }
        string[] place = element.List("at");
        if (place.Length is not (0 or 2) || !place.All(part => double.TryParse(part, out _)))
            throw element.Fault($"at is \"{element.Text("at")}\", not two numbers");
        return drawing.At(place.Length == 0 ? 0 : double.Parse(place[0]), place.Length == 0 ? 0 : double.Parse(place[1]),
            element.Number("scale", 1), parameters.Any(parameter => parameter.Name == "turn") ? 0 : element.Number("turn", 0),
            element.Text("flip") == "yes");
    }

    static object? Argument(Source element, ParameterInfo parameter)
    {
        var (type, name) = (parameter.ParameterType, Hyphened(parameter.Name!));
        if (type == typeof(Drawing))
            return Draw(element);
        if (element.Text(name) is not { } text)
            return parameter.HasDefaultValue ? parameter.DefaultValue : element.Need(name);
        if (type == typeof(string))
            return text;
        if (type == typeof(string[]))
            return element.List(name);
        if (type == typeof(bool))
            return text == "yes";
        if (type == typeof(int))
            return (int)element.Number(name, 0);
        return element.Number(name, 0);
    }

    /// <summary>PalaceTower is written palace-tower.</summary>
    static string Hyphened(string name)
    {
        var text = new StringBuilder();
        foreach (char letter in name)
        {
            if (char.IsUpper(letter) && text.Length > 0)
                text.Append('-');
            text.Append(char.ToLowerInvariant(letter));
        }
        return text.ToString();
    }
}
