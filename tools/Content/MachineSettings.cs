using System.Text;
using System.Xml.Linq;

namespace Content;

/// <summary>
/// The text "SlotsSet" of a machine. It says only what differs from the machine it is based on: other elements are taken from there,
/// and so is what lies within SlotFramework.
/// </summary>
static class MachineSettings
{
    const string Name = "SlotsSet.xml", Framework = "SlotFramework", Changing = "ChangeWild";

    public const string Entry = "text/" + Name;

    public static byte[] Make(string folder)
    {
        XElement settings = Read(folder);
        if (settings.Element(Changing) is null)
            settings.Add(new XElement(Changing, new XAttribute("active", "WildAnim")));     // a round's wilds sweep over the reels
        return Encoding.UTF8.GetBytes(settings.ToString());
    }

    static XElement Read(string folder)
    {
        XElement settings = Sources.Files(folder, "texts", Name).FirstOrDefault() is { } file ? Sources.Load(file) : new("root");
        if (Sources.BasedOn(folder) is { } other && Directory.Exists(other))
            AddMissing(settings, Read(other));
        return settings;
    }

    static void AddMissing(XElement settings, XElement others)
    {
        foreach (XAttribute attribute in others.Attributes())
            if (settings.Attribute(attribute.Name) is null)
                settings.Add(attribute);
        foreach (IGrouping<XName, XElement> other in others.Elements().GroupBy(element => element.Name))
            if (settings.Element(other.Key) is not { } own)
                settings.Add(other);
            else if (other.Key == Framework)
                AddMissing(own, other.First());
    }
}
