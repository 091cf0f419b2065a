using System.Xml;
using System.Xml.Linq;

namespace Art.Sources;

/// <summary>An XML element whose faults name their file and line.</summary>
sealed class Source(string file, XElement element)
{
    public string Name => element.Name.LocalName;

    public IEnumerable<Source> Children => element.Elements().Select(child => new Source(file, child));

    public IEnumerable<string> Attributes => element.Attributes().Select(attribute => attribute.Name.LocalName);

    public static Source Load(string file) => Load(Path.GetFullPath(file), () => XDocument.Load(file, LoadOptions.SetLineInfo));

    public static Source Load(string name, Stream content) => Load(name, () => XDocument.Load(content, LoadOptions.SetLineInfo));

    static Source Load(string file, Func<XDocument> load)
    {
        try
        {
            return new Source(file, load().Root!);
        }
        catch (XmlException fault)
        {
            throw new ArtFault(file, fault);
        }
    }

    public Source? Child(string name) => Children.FirstOrDefault(child => child.Name == name);

    public string? Text(string attribute) => element.Attribute(attribute)?.Value;

    /// <summary>What stands between its tags.</summary>
    public string[] Words => element.Value.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public string Need(string attribute) => Text(attribute) ?? throw Fault($"<{Name}> needs {attribute}=\"...\"");

    public double Number(string attribute, double otherwise) => Text(attribute) is not { } text ? otherwise
        : double.TryParse(text, out double number) ? number : throw Fault($"{attribute} is \"{text}\", not a number");

    public string? Colour(string attribute) => Text(attribute) is { } text ? Try(() => (text, Paints.Read(text))).text : null;

    public int[] Numbers(string attribute) =>
        [.. List(attribute).Select(text => int.TryParse(text, out int number) ? number : throw Fault($"{attribute} has \"{text}\", not a number"))];

    public string[] List(string attribute) => Text(attribute)?.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries) ?? [];

    public void Allow(params IEnumerable<string> attributes)
    {
        if (Attributes.Except(attributes).FirstOrDefault() is { } strange)
            throw Fault(new UnknownName($"attribute of <{Name}>", strange, attributes).Message);
    }

    public ArtFault Fault(string what) => new(file, ((IXmlLineInfo)element).LineNumber, what);

    public ArtFault Fault(Exception error) => ArtFault.Of(error, file, ((IXmlLineInfo)element).LineNumber);

    /// <summary>Runs a step that depends on what is written here, so that a mistake is reported with its place.</summary>
    public T Try<T>(Func<T> step)
    {
        try
        {
            return step();
        }
        catch (Exception error)
        {
            throw Fault(error);
        }
    }
}
