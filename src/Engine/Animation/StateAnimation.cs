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
    /// <summary>The state that plays, from its start, whenever the object appears; later the current one.</summary>
    public string State { get; set; } = "";

    /// <summary>Factor on the speed; 0 holds the animation.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How often the current state has run through: 0.5 is the middle of its first run.</summary>
    public float NormalizedTime { get; set; }

    /// <summary>Whose components get the calls; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Plays a state from its start, also the current one again. An unknown name stops the animation.</summary>
    public void Play(string state) { }

    /// <summary>Sets a flag; the first <c>when</c> that fits and leads to another state is followed.</summary>
    public void SetFlag(string flag, bool value) { }

    public bool GetFlag(string flag) => false;

    public void Read(XElement element) { }
}
