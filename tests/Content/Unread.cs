using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Xml.Linq;
using Game.Core;

namespace Tests.Content;

/// <summary>The game reads XML by name: what has a name that stands nowhere in its code is a slip, and tells nobody anything.</summary>
static class Unread
{
    static readonly HashSet<string> s_read = [.. TextsOf(typeof(ViewBase).Assembly.Location).SelectMany(text => text.Split('/'))];

    /// <summary>Names of elements and attributes, each with its element.</summary>
    public static IEnumerable<(string Name, XElement Element)> In(XElement root) =>
        from element in root.DescendantsAndSelf()
        from name in element.Attributes().Select(attribute => attribute.Name.LocalName).Prepend(element.Name.LocalName)
        where !s_read.Contains(name)
        select (name, element);

    static List<string> TextsOf(string assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly));
        MetadataReader reader = file.GetMetadataReader();
        var texts = new List<string>();
        for (UserStringHandle text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = reader.GetNextHandle(text))
            texts.Add(reader.GetUserString(text));
        return texts;
    }
}
