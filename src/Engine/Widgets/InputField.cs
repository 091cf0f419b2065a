namespace Engine.Widgets;

/// <summary>A line of text that the player writes; a touch on the area of its node gives it the keyboard.</summary>
public sealed class InputField : Component
{
    public string Text { get; set; } = "";

    /// <summary>Shows the text; without one the label on or below this node does.</summary>
    public Label? Label { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public string Hint { get; set; } = "";

    /// <summary>0 is any.</summary>
    public int MaxLength { get; set; }

    public bool DigitsOnly { get; set; }
    public bool Password { get; set; }
    public bool Focused => false;

    /// <summary>Called with the text when the player presses Enter.</summary>
    public Node? Target { get; set; }
    public string Submit { get; set; } = "";

    public event Action<string>? Submitted;
    public event Action<string>? Changed;

    public void Focus() { }

    public void Unfocus() { }
}
