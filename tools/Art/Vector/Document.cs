using System.Text.RegularExpressions;

namespace Art.Vector;

/// <summary>A whole SVG file, which carries only what its drawing refers to.</summary>
internal sealed partial class Document
{
    private readonly Dictionary<string, string> names = [];
    private readonly List<string> definitions = [];

    public static string Write(double width, double height, Drawing drawing) => Write(0, 0, width, height, drawing);

    public static string Write(double left, double top, double width, double height, Drawing drawing)
    {
        var document = new Document();
        var content = document.Adopt(drawing.Markup);
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="{left:0.##} {top:0.##} {width:0.##} {height:0.##}"
                width="{width:0.##}" height="{height:0.##}"
                stroke-linejoin="round" stroke-linecap="round"><defs>{string.Concat(document.definitions)}</defs>{content}</svg>
            """;
    }

    private string Adopt(string content) => References().Replace(content, match => Take(match.Value));

    /// <summary>
    /// The renderer draws the first of two drawings of equal size under one filter twice, so every use of a filter gets
    /// a filter of its own.
    /// </summary>
    private string Take(string reference)
    {
        if (names.TryGetValue(reference, out var name))
            return name;
        var definition = Definitions.Find(reference);
        name = $"#d{definitions.Count}";
        if (!definition.StartsWith("<filter"))
            names[reference] = name;
        var place = definitions.Count;
        definitions.Add("");
        definitions[place] = Adopt(definition).Replace("id=\"?\"", $"id=\"{name[1..]}\"");
        return name;
    }

    [GeneratedRegex(@"#s\d+\b")]
    private static partial Regex References();
}
