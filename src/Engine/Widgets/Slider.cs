using System.Numerics;
using Engine.Content;

namespace Engine.Widgets;

/// <summary>A bar that shows a value from 0 to 1 and, with a touch area on its node, lets the player set it.</summary>
public sealed class Slider : Component
{
    float m_value;

    /// <summary>Held between 0 and 1.</summary>
    public float Value
    {
        get => m_value;
        set
        {
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (Steps > 1)
                value = MathF.Round(value * (Steps - 1)) / (Steps - 1);
            bool same = value == m_value;
            m_value = value;
            Show();
            if (same)
                return;
            Changed?.Invoke(value);
            if (Created)
                Calls.Tell(this, Target, Change, value);
        }
    }

    /// <summary>The bar: it is filled up to the value. Without one it is the sprite on this node.</summary>
    public Sprite? Bar { get; set; }

    /// <summary>Moves along the bar.</summary>
    public Node? Thumb { get; set; }

    /// <summary>Number of places the value can take; 0 is any.</summary>
    public int Steps { get; set; }

    /// <summary>Whose components are told of a change; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Name of a method, called with the new value.</summary>
    [Names(Named.Method)]
    public string Change { get; set; } = "";

    public event Action<float>? Changed;

    protected internal override void OnCreate()
    {
        Bar ??= Node.Get<Sprite>();
        Show();
    }

    protected internal override void OnStart()
    {
        if (Node.Get<TouchArea>() is not { } area)
            return;
        area.Pressed += Follow;
        area.Dragged += _ => Follow();
    }

    void Follow()
    {
        if (!Enabled || !Bar.Exists())
            return;
        Area box = Bar.Box;
        Vector3 pointer = Bar.Node.ToLocal(new(World.Input.Pointer, 0));
        Value = Bar.FillFrom switch
        {
            FillFrom.Left => (pointer.X - box.Left) / (box.Right - box.Left),
            FillFrom.Right => (box.Right - pointer.X) / (box.Right - box.Left),
            FillFrom.Top => (box.Top - pointer.Y) / (box.Top - box.Bottom),
            _ => (pointer.Y - box.Bottom) / (box.Top - box.Bottom),
        };
    }

    void Show()
    {
        if (!Bar.Exists())
            return;
        Bar.Fill = m_value;
        if (!Thumb.Exists())
            return;
        Area box = Bar.Box;
        Vector2 place = Bar.FillFrom switch
        {
            FillFrom.Left => new(box.Left + (box.Right - box.Left) * m_value, Thumb.Y),
            FillFrom.Right => new(box.Right - (box.Right - box.Left) * m_value, Thumb.Y),
            FillFrom.Top => new(Thumb.X, box.Top - (box.Top - box.Bottom) * m_value),
            _ => new(Thumb.X, box.Bottom + (box.Top - box.Bottom) * m_value),
        };
        Thumb.Position = new(place, Thumb.Z);
    }
}
