using System.Xml.Linq;

namespace Server;

/// <summary>Elements of a reply, each written in one line.</summary>
static class Xml
{
    /// <summary>An attribute whose value is null is left out.</summary>
    public static XElement Element(string name, params ReadOnlySpan<(string Name, object? Value)> attributes) => new XElement(name).Set(attributes);

    public static XElement Set(this XElement element, params ReadOnlySpan<(string Name, object? Value)> attributes)
    {
        foreach ((string attribute, object? value) in attributes)
            element.SetAttributeValue(attribute, value);
        return element;
    }

    public static XElement With(this XElement element, IEnumerable<XElement> children)
    {
        element.Add(children);
        return element;
    }

    /// <summary>Puts an element into the reply and gives it back.</summary>
    public static XElement Add(this Request request, string name, params ReadOnlySpan<(string Name, object? Value)> attributes)
    {
        XElement element = Element(name, attributes);
        request.Root.Add(element);
        return element;
    }
}
