using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Xml;

namespace Game.Data;

/// <summary>
/// One element of an XML document of the server or of a machine's package, or none. What is absent reads as the
/// fallback; a bad value is logged, reads as absent and doesn't stop the rest.
/// </summary>
public readonly struct Reply(XmlElement? element)
{
    /// <summary>What the transport hands over after any failure.</summary>
    public const string Failed = "<root></root>";

    public bool Exists => element != null;

    public string Name => element?.Name ?? "";

    public XmlDocument Document => element!.OwnerDocument;

    /// <summary>The first element on a path of names, such as "tasks/task".</summary>
    public Reply this[string path] => new(Find(element, path).FirstOrDefault());

    /// <summary>The root of a reply, from its parsed document if there is one. False after a failed request.</summary>
    public static bool Open(string xml, XmlDocument? document, out Reply root)
    {
        root = xml == Failed ? default : new(document?.DocumentElement ?? Load(xml));
        return root.Exists;
    }

    /// <summary>The root element of a text, which doesn't exist when the text isn't XML.</summary>
    /// <param name="name">What the log calls it.</param>
    public static Reply Parse(string xml, string name = "A reply") => new(Load(xml, name));

    /// <summary>The last element on a path of names, which is the one that counts in the files of a machine.</summary>
    public Reply Last(string path) => new(Find(element, path).LastOrDefault());

    /// <summary>Every element on a path of names, in the order of the document.</summary>
    public IEnumerable<Reply> All(string path) => Find(element, path).Select(found => new Reply(found));

    /// <summary>Every element below, whatever its name.</summary>
    public IEnumerable<Reply> Children => element?.ChildNodes.OfType<XmlElement>().Select(child => new Reply(child)) ?? [];

    public bool Has(string name) => element != null && element.HasAttribute(name);

    [return: NotNullIfNotNull(nameof(fallback))]
    public string? Text(string name, string? fallback = "") => element?.GetAttributeNode(name)?.Value ?? fallback;

    public int Int(string name, int fallback = 0) => Read(name, out int value) ? value : fallback;

    public long Long(string name, long fallback = 0) => Read(name, out long value) ? value : fallback;

    public float Float(string name, float fallback = 0) => Read(name, out float value) ? value : fallback;

    public decimal Decimal(string name, decimal fallback = 0) => Read(name, out decimal value) ? value : fallback;

    public bool IsTrue(string name) => Text(name) == "true";

    /// <summary>The member of that name; an unknown name gives the first member.</summary>
    public T Member<T>(string name, T fallback = default) where T : struct, Enum =>
        !Has(name) ? fallback : Enum.TryParse(Text(name), out T member) && Enum.IsDefined(member) ? member : default;

    /// <summary>"true" or "false" in either case.</summary>
    public bool Switch(string name, bool fallback = false) => bool.TryParse(Text(name), out bool value) ? value : fallback;

    /// <summary>True when the attribute is there and not empty.</summary>
    public bool Read(string name, out string value) => (value = Text(name)) != "";

    /// <summary>True when the attribute holds a number.</summary>
    public bool Read<T>(string name, out T value) where T : struct, INumber<T> =>
        Fields.Number(Text(name), name, out value);

    /// <summary>The parts of an attribute; none when it is absent or empty.</summary>
    public Fields Split(string name, char separator = ',') => new(Text(name), separator, name);

    /// <summary>Adds every attribute to a table, under its name.</summary>
    public Dictionary<string, string> AddTo(Dictionary<string, string> table)
    {
        if (element != null)
            foreach (XmlAttribute attribute in element.Attributes)
                table[attribute.Name] = attribute.Value;
        return table;
    }

    static XmlElement? Load(string xml, string name = "A reply")
    {
        var document = new XmlDocument { XmlResolver = null };
        try
        {
            document.LoadXml(xml);
        }
        catch (XmlException error)
        {
            Log.Error($"{name} can't be read: {error.Message}");
        }
        return document.DocumentElement;
    }

    static IEnumerable<XmlElement> Find(XmlElement? parent, string path)
    {
        int slash = path.IndexOf('/');
        string name = slash < 0 ? path : path[..slash];
        for (XmlNode? node = parent?.FirstChild; node != null; node = node.NextSibling)
        {
            if (node is not XmlElement child || child.Name != name)
                continue;
            if (slash < 0)
                yield return child;
            else
                foreach (XmlElement found in Find(child, path[(slash + 1)..]))
                    yield return found;
        }
    }
}
