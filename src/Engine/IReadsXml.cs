using System.Xml.Linq;

namespace Engine;

/// <summary>A component whose element in a template holds more than attributes.</summary>
public interface IReadsXml
{
    /// <summary>Called once with the component's element, before the component is added to its node. Throws on what it can't read.</summary>
    void Read(XElement element);

    /// <summary>For the content check, with all objects around: what the element names that doesn't exist.</summary>
    IEnumerable<string> FindFaults() => [];
}
