namespace Engine.Widgets;

/// <summary>A touch area that calls methods by name and shows what the pointer does to it.</summary>
public sealed class Button : TouchArea
{
    /// <summary>Whose components get the calls; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Names of methods. Each may take the button's <see cref="Value"/>, or the button's node when that is empty.</summary>
    public string Click { get; set; } = "";
    public string Press { get; set; } = "";
    public string Release { get; set; } = "";

    public string Value { get; set; } = "";

    /// <summary>Name of the clip that a click plays.</summary>
    public string Sound { get; set; } = "";

    /// <summary>
    /// The picture that changes with the button; without one it is the sprite on or below this node.
    /// Its atlas may hold it with the endings "-hover" and "-down"; a button that is off looks grey.
    /// </summary>
    public Sprite? Face { get; set; }

    /// <summary>Factor on the node's scale while pressed.</summary>
    public float PressedScale { get; set; } = 0.95f;
}
