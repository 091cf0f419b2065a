using System.Xml;
using System.Xml.Linq;

namespace Engine.Content;

/// <summary>A template or scene as it was written. Its elements know their lines.</summary>
public sealed record TemplateSource(string File, XElement Root)
{
    static readonly XmlReaderSettings s_settings = new() { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null };

    /// <exception cref="XmlException">The text isn't XML.</exception>
    public static TemplateSource Read(string file, Stream stream)
    {
        using var reader = XmlReader.Create(stream, s_settings);
        return new(file, XDocument.Load(reader, LoadOptions.SetLineInfo).Root!);
    }

    /// <summary>What is made from it is named after the file.</summary>
    public string Name => Path.GetFileNameWithoutExtension(File);

    public Place At(XObject thing) => new(File, ((IXmlLineInfo)thing).LineNumber);
}
