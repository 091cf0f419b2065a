namespace Engine.Widgets;

/// <summary>Shows, and with a touch area on its node sets, which part of something larger is seen.</summary>
public sealed class ScrollBar : Component
{
    /// <summary>0 is the left or top end.</summary>
    public float Value { get; set; }

    /// <summary>The part that is seen, 0 to 1: the length of the knob.</summary>
    public float Part { get; set; } = 0.2f;

    public bool Vertical { get; set; } = true;

    /// <summary>The whole length.</summary>
    public Widget? Track { get; set; }

    public Widget? Knob { get; set; }

    public event Action<float>? Changed;
}
