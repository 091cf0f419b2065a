using System.Runtime.CompilerServices;
using System.Xml.Linq;

namespace Engine.Animation;

/// <summary>
/// Animations of the objects below a node, by state name. They are written inside the element:
/// <code>
/// &lt;StateAnimation state="idle"&gt;
///   &lt;state name="idle" length="2" loop="true"&gt;
///     &lt;track node="Body/Head" set="Rotation" keys="0:0 1:15 2:0" ease="InOutSine" /&gt;
///   &lt;/state&gt;
///   &lt;state name="jump" length="0.6" next="idle"&gt;
///     &lt;track set="Y" keys="0:0 0.3:80 0.6:0" /&gt;
///     &lt;call at="0.6" method="JumpEnd" value="3" /&gt;
///   &lt;/state&gt;
///   &lt;when flag="canJump" state="jump" /&gt;
/// &lt;/StateAnimation&gt;
/// </code>
/// </summary>
public sealed class StateAnimation : Component, IReadsXml
{
    static readonly ConditionalWeakTable<XElement, AnimationStates> s_read = [];

    AnimationStates m_states = AnimationStates.None;
    readonly HashSet<string> m_flags = [];
    readonly Dictionary<Track, Node?> m_nodes = [];
    AnimationState? m_state;
    string m_first = "";
    double m_time, m_called;    // seconds since the state began, and up to when its calls were made
    int m_plays;
    bool m_over;

    /// <summary>The state that plays, from its start, whenever the object appears; later the current one.</summary>
    public string State
    {
        get => m_state?.Name ?? m_first;
        set
        {
            m_first = value;
            if (Created)
                Play(value);
        }
    }

    /// <summary>Factor on the speed; 0 holds the animation.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How often the current state has run through: 0.5 is the middle of its first run.</summary>
    public float NormalizedTime => m_state is { Length: > 0 } state ? (float)(m_time / state.Length) : 0;

    /// <summary>Whose components get the calls; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    public void Read(XElement element) => m_states = s_read.GetValue(element, static element => new AnimationStates(element));

    /// <summary>Plays a state from its start, also the current one again. An unknown name stops the animation.</summary>
    public void Play(string state)
    {
        m_state = m_states.Find(state);
        (m_time, m_called, m_over) = (0, -1, false);
        m_plays++;
        if (m_state == null && state.Length > 0)
            Log.Warning($"{Node.Path}: no state {state}");
        Show();
    }

    /// <summary>Sets a flag and goes to the state that it leads to.</summary>
    public void SetFlag(string flag, bool value)
    {
        if (value ? m_flags.Add(flag) : m_flags.Remove(flag))
            FollowFlags();
    }

    protected internal override void OnDisable()
    {
        if (Enabled)
            m_state = null;     // hidden, not held: it begins anew when it is shown
    }

    protected internal override void OnEnable()
    {
        if (m_state != null)
            return;
        Play(m_first);
        FollowFlags();
    }

    protected internal override void OnAnimate()
    {
        if (m_state is not { } state || m_over || Speed <= 0)
            return;
        int plays = m_plays;
        m_time += World.Delta * Speed;
        bool ends = !state.Loop && m_time >= state.Length - World.Tolerance;
        if (ends)
            m_time = state.Length;
        Show();
        MakeCalls(state);
        if (!ends || plays != m_plays)
            return;
        m_over = true;
        if (state.Next.Length > 0)
            Play(state.Next);
        FollowFlags();
    }

    void FollowFlags()
    {
        foreach (Turn turn in m_states.Turns)
            if (m_flags.Contains(turn.Flag) == turn.Is && turn.State != m_state?.Name && (turn.From.Length == 0 || turn.From == m_state?.Name))
            {
                Play(turn.State);
                return;
            }
    }

    void Show()
    {
        if (m_state is not { } state)
            return;
        float time = (float)(state.Loop && state.Length > 0 ? m_time % state.Length : Math.Min(m_time, state.Length));
        foreach (Track track in state.Tracks)
            if (NodeOf(track).OrNull() is { } node)
                track.Show(node, time);
    }

    Node? NodeOf(Track track)
    {
        if (m_nodes.TryGetValue(track, out Node? node))
            return node;
        node = track.Node.Length == 0 ? Node : Node.Find(track.Node);
        if (node == null)
            Log.Warning($"{Node.Path}: the animation finds no {track.Node}");
        return m_nodes[track] = node;
    }

    IEnumerable<string> IReadsXml.FindFaults() =>
    [
        .. m_first.Length > 0 && m_states.Find(m_first) is null ? [$"no state {m_first}"] : Array.Empty<string>(),
        .. m_states.All.SelectMany(state => state.Tracks).Where(track => track.Node.Length > 0 && Node.Find(track.Node) is null)
            .Select(track => $"no object {track.Node}"),
        .. m_states.All.SelectMany(state => state.Calls).Where(call => !Calls.HasReceiver(this, Target, call.Method))
            .Select(call => $"nobody has a method {call.Method}"),
    ];

    /// <summary>The calls that have become due, in each round that was passed.</summary>
    void MakeCalls(AnimationState state)
    {
        double from = m_called + World.Tolerance, to = m_time + World.Tolerance;
        m_called = m_time;
        int plays = m_plays, round = state.Loop ? (int)(Math.Max(0, from) / state.Length) : 0;
        do
            foreach (TimedCall call in state.Calls)
            {
                double due = round * state.Length + call.At;
                if (due <= from || due > to)
                    continue;
                Calls.Tell(this, Target, call.Method, call.Value);
                if (plays != m_plays)
                    return;     // the call has started another state
            }
        while (state.Loop && ++round * state.Length <= to);
    }
}
