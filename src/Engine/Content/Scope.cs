using System.Globalization;
using System.Xml.Linq;

namespace Engine.Content;

/// <summary>What a template knows while it is read: its parameters, what its user puts into its slot, and the screen's orientation.</summary>
sealed class Scope(TemplateSource source, IReadOnlyList<XElement> inserted, Scope? user, bool portrait)
{
    /// <summary>Behind the name of an attribute: what it is in portrait.</summary>
    const string Upright = "-s";

    readonly Dictionary<string, Given> m_parameters = [];

    public TemplateSource Source { get; } = source;

    /// <summary>Elements for the slot, and the scope that they were written in.</summary>
    public IReadOnlyList<XElement> Inserted { get; } = inserted;
    public Scope? User { get; } = user;
    public bool SlotSeen { get; set; }

    /// <summary>Whether this belongs to a template, be it through others that it uses.</summary>
    public bool IsWithin(TemplateSource source) => Source == source || User != null && User.IsWithin(source);

    public void Set(Given parameter) => m_parameters[parameter.Name] = parameter;

    /// <summary>"title", or one number of several: "size.x", "size.y". "portrait" is known everywhere.</summary>
    string? Get(string name)
    {
        if (m_parameters.TryGetValue(name, out Given given))
            return given.Text;
        if (name == "portrait")
            return portrait ? "true" : "";
        int which = name.EndsWith(".x", StringComparison.Ordinal) ? 0 : name.EndsWith(".y", StringComparison.Ordinal) ? 1 : -1;
        return which >= 0 && m_parameters.TryGetValue(name[..^2], out given)
            ? given.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries).ElementAtOrDefault(which)
            : null;
    }

    /// <summary>What an element says for this orientation, what counts last.</summary>
    public IEnumerable<XAttribute> Attributes(XElement element)
    {
        ILookup<bool, XAttribute> all = element.Attributes().Where(attribute => attribute.Name != "if").ToLookup(IsUpright);
        return portrait ? all[false].Concat(all[true]) : all[false];
    }

    static bool IsUpright(XAttribute attribute) => attribute.Name.LocalName.EndsWith(Upright, StringComparison.Ordinal);

    public static string NameOf(XAttribute attribute) => attribute.Name.LocalName[..^(IsUpright(attribute) ? Upright.Length : 0)];

    /// <summary>
    /// An attribute with parameters and sums in the place of "{title}" and "{size.x/2 - 22}". Braces around a digit stay:
    /// they are places for amounts that the game fills in. What comes from the template's user has its place there.
    /// </summary>
    /// <exception cref="FormatException">The message says what can't be worked out.</exception>
    public Given Fill(XAttribute attribute)
    {
        string text = attribute.Value;
        Place place = Source.At(attribute);
        int from = 0;
        for (int open; (open = text.IndexOf('{', from)) >= 0;)
        {
            int close = text.IndexOf('}', open);
            if (close < 0)
                break;
            from = close + 1;
            string inside = text[(open + 1)..close];
            if (inside.Length == 0 || char.IsDigit(inside[0]))
                continue;
            if (m_parameters.TryGetValue(inside, out Given given) && given.Place.File != Source.File)
                place = given.Place;
            string value = Get(inside) ?? Formula.Solve(inside, Get).ToString("0.###", CultureInfo.InvariantCulture);
            text = text[..open] + value + text[from..];
            from = open + value.Length;
        }
        return new(NameOf(attribute), text, place);
    }

    /// <summary>"title": it isn't empty; "!title": it is; "size=M", "size!=M". Several with a blank between: all of them.</summary>
    public bool Holds(string condition) => condition.Split(' ', StringSplitOptions.RemoveEmptyEntries).All(HoldsOne);

    bool HoldsOne(string condition)
    {
        int equals = condition.IndexOf('=');
        if (equals < 0)
            return condition[0] == '!' ? !IsGiven(condition[1..]) : IsGiven(condition);
        bool not = equals > 0 && condition[equals - 1] == '!';
        return (Value(condition[..(not ? equals - 1 : equals)]) == condition[(equals + 1)..]) != not;
    }

    bool IsGiven(string name) => Value(name) is not ("" or "false");

    string Value(string name) => Get(name) ?? throw new FormatException($"no parameter {name}");
}
