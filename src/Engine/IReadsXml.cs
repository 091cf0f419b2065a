using System.Xml.Linq;

namespace Engine;

/// <summary>A component whose element in a template holds more than attributes.</summary>
public interface IReadsXml
{
    /// <summary>Called once with the component's element, before the component is added to its node. Throws on what it can't read.</summary>
    void Read(XElement element);
}
