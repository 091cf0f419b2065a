using System.Xml;

namespace Art;

/// <summary>A source file that can't be drawn. The message is for its author and starts with file and line.</summary>
public sealed class ArtFault(string file, int line, string what) : Exception(line > 0 ? $"{file}({line}): error: {what}" : $"{file}: error: {what}")
{
    public ArtFault(string file, XmlException fault) : this(file, fault.LineNumber, fault.Message)
    {
    }
}
