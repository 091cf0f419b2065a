using System.Text.RegularExpressions;

namespace Art.Vector;

/// <summary>A whole SVG file, which carries only what its drawing refers to.</summary>
sealed partial class Document
{
    readonly Dictionary<string, string> m_names = [];
    readonly List<string> m_definitions = [];

    public static string Write(double width, double height, Drawing drawing) => Write(0, 0, width, height, drawing);

    public static string Write(double left, double top, double width, double height, Drawing drawing)
    {
        var document = new Document();
        string content = document.Adopt(drawing.Markup);
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="{left:0.##} {top:0.##} {width:0.##} {height:0.##}"
                width="{width:0.##}" height="{height:0.##}"
                stroke-linejoin="round" stroke-linecap="round"><defs>{string.Concat(document.m_definitions)}</defs>{content}</svg>
            """;
    }

    string Adopt(string content) => References().Replace(content, match => Take(match.Value));

    /// <summary>
    /// The renderer draws the first of two drawings of equal size under one filter twice, so every use of a filter gets
    /// a filter of its own.
    /// </summary>
    string Take(string reference)
    {
        if (m_names.TryGetValue(reference, out string? name))
            return name;
        string definition = Definitions.Find(reference);
        name = $"#d{m_definitions.Count}";
        if (!definition.StartsWith("<filter"))
            m_names[reference] = name;
        int place = m_definitions.Count;
        m_definitions.Add("");
        m_definitions[place] = Adopt(definition).Replace("id=\"?\"", $"id=\"{name[1..]}\"");
        return name;
    }

    [GeneratedRegex(@"#s\d+\b")]
    private static partial Regex References();
}
