using System.Globalization;
using System.Xml.Linq;

namespace Engine.Animation;

/// <summary>What a template says about a <see cref="StateAnimation"/>; all its copies share it.</summary>
sealed class AnimationStates
{
    public static readonly AnimationStates None = new(new("none"));

    readonly Dictionary<string, AnimationState> m_states = [];

    /// <exception cref="FormatException">Something in it can't be read.</exception>
    public AnimationStates(XElement element)
    {
        foreach (XElement state in element.Elements("state"))
        {
            AnimationState read = ReadState(state);
            if (!m_states.TryAdd(read.Name, read))
                throw new FormatException($"two states {read.Name}");
        }
        Turns = [.. element.Elements("when").Select(turn =>
            new Turn(Text(turn, "flag"), Text(turn, "is", "true") == "true", Text(turn, "state"), Text(turn, "from", "")))];
        foreach (string name in Turns.Select(turn => turn.State).Concat(m_states.Values.Select(state => state.Next)))
            if (name.Length > 0 && !m_states.ContainsKey(name))
                throw new FormatException($"no state {name}");
    }

    public Turn[] Turns { get; }

    public IEnumerable<AnimationState> All => m_states.Values;

    public AnimationState? Find(string name) => m_states.GetValueOrDefault(name);

    static AnimationState ReadState(XElement state)
    {
        Track[] tracks = [.. state.Elements("track").Select(Track.Read)];
        TimedCall[] calls = [.. state.Elements("call")
            .Select(call => new TimedCall(Number(call, "at", 0), Text(call, "method"), call.Attribute("value")?.Value)).OrderBy(call => call.At)];
        double last = Math.Max(tracks.Select(track => track.End).DefaultIfEmpty().Max(), calls.Select(call => call.At).DefaultIfEmpty().Max());
        double length = Number(state, "length", last);
        bool loop = Text(state, "loop", "false") == "true";
        if (loop && length < World.Delta)
            throw new FormatException("a loop needs a length");
        return new(Text(state, "name"), length, loop, Text(state, "next", ""), tracks, calls);
    }

    internal static string Text(XElement element, string attribute, string? absent = null) =>
        element.Attribute(attribute)?.Value ?? absent ?? throw new FormatException($"{element.Name} needs {attribute}");

    static double Number(XElement element, string attribute, double absent) => element.Attribute(attribute) is not { } value ? absent
        : double.TryParse(value.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out double number) ? number
        : throw new FormatException($"{attribute}: '{value.Value}' isn't a number");
}
