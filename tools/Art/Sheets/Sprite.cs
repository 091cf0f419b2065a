using System.Xml;
using System.Xml.Linq;
using Art.Rendering;

namespace Art.Sheets;

/// <summary>A picture for an atlas or a texture of its own, still as SVG text.</summary>
/// <param name="Name">What the game calls it.</param>
/// <param name="Svg">The whole document.</param>
public sealed record Sprite(string Name, string Svg)
{
    public Sprite(string name, double width, double height, Drawing drawing) : this(name, Document.Write(width, height, drawing))
    {
    }

    /// <summary>Layout pixels for each unit of the drawing.</summary>
    public double Zoom { get; init; } = 1;

    /// <summary>Borders that keep their width when the game stretches the picture, measured inside the margin.</summary>
    public Sides Slice { get; init; }

    /// <summary>How far shadow and glow reach beyond the picture's box.</summary>
    public Sides Margin { get; init; }

    /// <summary>Changes all its colours.</summary>
    public Tint? Tint { get; init; }

    /// <summary>The file the picture was read from, for complaints.</summary>
    public string? File { get; init; }

    /// <summary>Reads a drawing; <c>data-slice</c>, <c>data-margin</c> and <c>data-zoom</c> on its root say the rest.</summary>
    public static Sprite Read(string file)
    {
        XElement root;
        try
        {
            root = XDocument.Load(file, LoadOptions.SetLineInfo | LoadOptions.PreserveWhitespace).Root!;
        }
        catch (XmlException fault)
        {
            throw new ArtFault(file, fault);
        }
        if (root.Name.LocalName != "svg")
            throw Fault($"expected <svg>, found <{root.Name.LocalName}>");

        return new Sprite(Path.GetFileNameWithoutExtension(file), root.ToString(SaveOptions.DisableFormatting))
        {
            File = file,
            Slice = Sides("data-slice"),
            Margin = Sides("data-margin"),
            Zoom = root.Attribute("data-zoom") is not { } zoom ? 1
                : double.TryParse(zoom.Value, out double number) ? number : throw Fault($"{zoom.Name} is \"{zoom.Value}\", not a number"),
        };

        Sides Sides(string name) => root.Attribute(name) is not { } text ? default
            : Sheets.Sides.Parse(text.Value) ?? throw Fault($"{name} is \"{text.Value}\", not one number or four");

        ArtFault Fault(string what) => new(file, ((IXmlLineInfo)root).LineNumber, what);
    }

    internal string Description => $"{Name}|{Zoom}|{Slice}|{Margin}|{Tint}|{Svg}";
}
