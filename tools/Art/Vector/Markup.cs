using System.Globalization;
using System.Text;

namespace Art.Vector;

/// <summary>SVG as text.</summary>
static class Markup
{
    /// <summary>Attributes without a value are left out; numbers keep as many places as can be seen.</summary>
    public static string Element(string tag, string content, params ReadOnlySpan<(string Name, object? Value)> attributes)
    {
        StringBuilder text = new StringBuilder("<").Append(tag);
        foreach (var (name, value) in attributes)
            if (value is not null)
                text.Append(' ').Append(name).Append("=\"").Append(value is double number ? Write(name, number) : value).Append('"');
        return (content.Length == 0 ? text.Append("/>") : text.Append('>').Append(content).Append("</").Append(tag).Append('>')).ToString();
    }

    static string Write(string name, double number) =>
        number.ToString(name.EndsWith("opacity") || name == "offset" ? "0.##" : "0.#", CultureInfo.InvariantCulture);
}
