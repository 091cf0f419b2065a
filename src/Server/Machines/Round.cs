using System.Xml.Linq;

namespace Server.Machines;

/// <summary>
/// A round that the machine's file writes down, spin after spin, instead of leaving it to the reels. The spins after the first cost
/// nothing. All rounds of a machine are its book.
/// </summary>
public sealed class Round(XElement file)
{
    /// <summary>A single spin that shows these symbols.</summary>
    public Round(string icons) : this(new XElement("round", new XElement("spin", new XAttribute("icons", icons)))) { }

    public string Name { get; } = (string?)file.Attribute("name") ?? "";

    /// <summary>It comes about once in so many paid spins; 0: only when it is asked for.</summary>
    public int Every { get; } = (int?)file.Attribute("every") ?? 0;

    public IReadOnlyList<RoundSpin> Spins { get; } = [.. file.Elements("spin").Select(RoundSpin.Read)];
}
