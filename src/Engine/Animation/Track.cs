using System.Numerics;
using System.Xml.Linq;
using Engine.Widgets;

namespace Engine.Animation;

/// <summary>How one property of one object changes during a state of a <see cref="StateAnimation"/>.</summary>
sealed class Track
{
    enum Property { X, Y, Z, Scale, ScaleX, ScaleY, Rotation, Alpha, Width, Height, Fill, Active, Frame }

    readonly Property m_property;
    readonly Keys m_keys;
    readonly Ease m_ease;

    Track(string node, Property property, Keys keys, Ease ease) => (Node, m_property, m_keys, m_ease) = (node, property, keys, ease);

    /// <summary>Path below the animation's own node; empty is that node.</summary>
    public string Node { get; }

    public double End => m_keys.End;

    public static Track Read(XElement element) => new(AnimationStates.Text(element, "node", ""), Word<Property>(element, "set"),
        new Keys(AnimationStates.Text(element, "keys")), Word<Ease>(element, "ease", nameof(Ease.Linear)));

    static T Word<T>(XElement element, string attribute, string? absent = null) where T : struct, Enum =>
        Enum.TryParse(AnimationStates.Text(element, attribute, absent), ignoreCase: true, out T value) ? value
            : throw new FormatException($"{attribute} must be one of {string.Join(", ", Enum.GetNames<T>())}");

    public void Show(Node node, float time)
    {
        float value = m_property == Property.Active ? m_keys.HeldAt(time) : m_keys.At(time, m_ease);
        switch (m_property)
        {
            case Property.X: node.X = value; break;
            case Property.Y: node.Y = value; break;
            case Property.Z: node.Z = value; break;
            case Property.Scale: node.Scale = new Vector3(value, value, 1); break;
            case Property.ScaleX: node.Scale = node.Scale with { X = value }; break;
            case Property.ScaleY: node.Scale = node.Scale with { Y = value }; break;
            case Property.Rotation: node.Rotation = node.Rotation with { Z = value }; break;
            case Property.Alpha: node.Alpha = value; break;
            case Property.Active: node.SetActive(value > 0.5f); break;
            case Property.Frame when node.Get<FrameAnimation>() is { } frames: frames.Frame = (int)value; break;
            case Property.Fill when node.Get<Sprite>() is { } sprite: sprite.Fill = value; break;
            case Property.Width when node.Get<Widget>() is { } widget: widget.Width = value; break;
            case Property.Height when node.Get<Widget>() is { } widget: widget.Height = value; break;
        }
    }
}
