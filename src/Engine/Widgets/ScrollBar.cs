using System.Numerics;

namespace Engine.Widgets;

/// <summary>Shows, and with a touch area on its node sets, which part of something larger is seen.</summary>
public sealed class ScrollBar : Component
{
    float m_value, m_part = 0.2f, m_grip;

    /// <summary>0 is the left or top end, 1 the other.</summary>
    public float Value
    {
        get => m_value;
        set
        {
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (value == m_value)
                return;
            m_value = value;
            Place();
            Changed?.Invoke(value);
        }
    }

    /// <summary>The part that is seen, 0 to 1: the length of the knob. There is no bar when that is all.</summary>
    public float Part
    {
        get => m_part;
        set
        {
            m_part = float.IsNaN(value) ? 1 : Math.Clamp(value, 0.05f, 1);
            Place();
        }
    }

    public bool Vertical { get; set; } = true;

    /// <summary>The whole length; without one it is the widget on this node.</summary>
    public Widget? Track { get; set; }

    /// <summary>Shows where the seen part lies.</summary>
    public Widget? Knob { get; set; }

    public event Action<float>? Changed;

    /// <summary>Follows what it belongs to, without a call.</summary>
    internal void Show(float value, float part)
    {
        if (m_value == value && m_part == part)
            return;
        m_value = value;
        Part = part;
    }

    protected internal override void OnCreate()
    {
        Track ??= Node.Get<Widget>();
        Place();
    }

    protected internal override void OnStart()
    {
        if (Node.Get<TouchArea>() is not { } area)
            return;
        area.Pressed += () => Follow(true);
        area.Dragged += _ => Follow(false);
    }

    /// <summary>The knob keeps to the pointer where it was gripped; a press beside it brings its middle there.</summary>
    void Follow(bool gripped)
    {
        if (!Enabled || !Track.Exists())
            return;
        Area box = Track.Box;
        Vector3 pointer = Track.Node.ToLocal(new(World.Input.Pointer, 0));
        float at = Vertical ? (box.Top - pointer.Y) / (box.Top - box.Bottom) : (pointer.X - box.Left) / (box.Right - box.Left);
        float free = 1 - m_part;
        if (gripped)
            m_grip = at >= m_value * free && at <= m_value * free + m_part ? at - m_value * free : m_part / 2;
        if (free > 0)
            Value = (at - m_grip) / free;
    }

    void Place()
    {
        if (!Track.Exists() || !Knob.Exists())
            return;
        Track.Enabled = Knob.Enabled = m_part < 1;
        Area box = Track.Box;
        float middle = m_value * (1 - m_part) + m_part / 2;
        Vector3 place = Knob.Node.Position;
        if (Vertical)
        {
            Knob.Height = (box.Top - box.Bottom) * m_part;
            place.Y = box.Top - (box.Top - box.Bottom) * middle;
        }
        else
        {
            Knob.Width = (box.Right - box.Left) * m_part;
            place.X = box.Left + (box.Right - box.Left) * middle;
        }
        Knob.Node.Position = place;
    }
}
