namespace Engine.Widgets;

/// <summary>A bar that shows a value from 0 to 1 and, with a touch area on its node, lets the player set it.</summary>
public sealed class Slider : Component
{
    /// <summary>Held between 0 and 1.</summary>
    public float Value { get; set; }

    /// <summary>The bar: it is filled up to the value.</summary>
    public Sprite? Bar { get; set; }

    /// <summary>Moves along the bar.</summary>
    public Node? Thumb { get; set; }

    /// <summary>Number of places the value can take; 0 is any.</summary>
    public int Steps { get; set; }

    /// <summary>Called with the new value when it changes.</summary>
    public Node? Target { get; set; }
    public string Change { get; set; } = "";

    public event Action<float>? Changed;
}
