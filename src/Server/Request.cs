using System.Collections.ObjectModel;
using System.Globalization;
using System.Xml.Linq;

namespace Server;

/// <summary>One action asked for by a player, and the reply that grows with it.</summary>
public sealed class Request(string action, IReadOnlyList<KeyValuePair<string, string>> fields, Player player, string host)
{
    public string Action { get; } = action;
    public Player Player { get; } = player;

    /// <summary>Host and port under which the player reached this server.</summary>
    public string Host { get; } = host;

    /// <summary>By module, what stands in its addresses: games keep what they fetch by its address, and need new ones after an update.</summary>
    public IReadOnlyDictionary<string, long> Versions { get; init; } = ReadOnlyDictionary<string, long>.Empty;

    /// <summary>The request may say what comes: for testers.</summary>
    public bool TakesOrders { get; init; }

    /// <summary>What was played with this request, if it was a spin that counts.</summary>
    public Spin? Spin { get; set; }

    /// <summary>The reply's document element. Some answers put one of their own in its place.</summary>
    public XElement Root { get; set; } = new("root");

    readonly List<(XElement Element, string Attribute)> m_balances = [];

    /// <summary>Has an element tell the player's coins as they are once every subject has paid its part.</summary>
    public void TellBalance(XElement element, string attribute = "plg") => m_balances.Add((element, attribute));

    /// <summary>Every subject has paid.</summary>
    public void WriteBalances()
    {
        foreach ((XElement element, string attribute) in m_balances)
            element.SetAttributeValue(attribute, Player.Account.Coins);
    }

    /// <summary>The element of this name under the root, made when it isn't there yet.</summary>
    public XElement Element(string name)
    {
        if (Root.Element(name) is { } found)
            return found;
        var made = new XElement(name);
        Root.Add(made);
        return made;
    }

    public bool Has(string field) => fields.Any(entry => entry.Key == field);

    /// <summary>A field as text, empty when absent. A field may come twice: the action's own comes first.</summary>
    public string Text(string field)
    {
        foreach ((string key, string value) in fields)
            if (key == field)
                return value;
        return "";
    }

    /// <summary>What a tester wants to come: the symbols of a spin, the name of a round, an event. Empty when a player sends it.</summary>
    public string Order(string field = "icons") => TakesOrders ? Text(field) : "";

    public long Number(string field, long otherwise = 0) =>
        long.TryParse(Text(field), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long value) ? value : otherwise;

    public int Int(string field, int otherwise = 0) =>
        int.TryParse(Text(field), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    /// <summary>Refuses the action: the player's game shows what the code stands for.</summary>
    public RefusedException Refuse(int code, string message = "") => new(code, message);

    /// <summary>Refuses what the player has collected before, in another window, or without having heard of it.</summary>
    public RefusedException RefuseCollected() => Refuse(50002);
}

/// <summary>Ends an answer with the protocol's error element.</summary>
public sealed class RefusedException(int code, string message) : Exception(message)
{
    public int Code { get; } = code;

    /// <summary>What the reply carries beside the error.</summary>
    public List<XElement> Beside { get; } = [];
}
