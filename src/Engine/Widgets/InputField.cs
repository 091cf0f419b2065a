using Engine.Content;

namespace Engine.Widgets;

/// <summary>A line of text that the player writes; a touch on the area of its node gives it the keyboard.</summary>
public sealed class InputField : Component
{
    const string Caret = "|";

    string m_text = "";
    int m_caret;

    public string Text
    {
        get => m_text;
        set => Change(value ?? "", (value ?? "").Length);
    }

    /// <summary>Shows the text; without one the label on or below this node does.</summary>
    public Label? Label { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public string Hint { get; set; } = "";

    /// <summary>0 is any.</summary>
    public int MaxLength { get; set; }

    public bool DigitsOnly { get; set; }

    /// <summary>Shows dots.</summary>
    public bool Password { get; set; }

    public bool Focused => World.Input.Focus == this;

    /// <summary>Whose components are told; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Name of a method, called with the text when the player presses Enter.</summary>
    [Names(Named.Method)]
    public string Submit { get; set; } = "";

    public event Action<string>? Submitted;
    public event Action<string>? Changed;

    public void Focus()
    {
        World.Input.Focus.OrNull()?.Unfocus();
        World.Input.Focus = this;
        m_caret = m_text.Length;
        Show();
    }

    public void Unfocus()
    {
        if (!Focused)
            return;
        World.Input.Focus = null;
        Show();
    }

    protected internal override void OnCreate()
    {
        Label ??= Node.GetInChildren<Label>(hiddenToo: true);
        Label?.Markup = false;
        if (Node.Get<TouchArea>() is { } area)
            area.Pressed += Focus;
        Show();
    }

    protected internal override void OnDisable() => Unfocus();

    internal void Write(char character)
    {
        if (char.IsControl(character) || DigitsOnly && !char.IsAsciiDigit(character) || MaxLength > 0 && m_text.Length >= MaxLength)
            return;
        Change(m_text.Insert(m_caret, character.ToString()), m_caret + 1);
    }

    internal void Press(Key key)
    {
        switch (key)
        {
            case Key.Backspace when m_caret > 0:
                Change(m_text.Remove(m_caret - 1, 1), m_caret - 1);
                break;
            case Key.Delete when m_caret < m_text.Length:
                Change(m_text.Remove(m_caret, 1), m_caret);
                break;
            case Key.Left or Key.Right or Key.Home or Key.End:
                m_caret = key switch
                {
                    Key.Left => Math.Max(0, m_caret - 1),
                    Key.Right => Math.Min(m_text.Length, m_caret + 1),
                    Key.Home => 0,
                    _ => m_text.Length,
                };
                Show();
                break;
            case Key.Enter:
                Submitted?.Invoke(m_text);
                Calls.Tell(this, Target, Submit, m_text);
                break;
        }
    }

    void Change(string text, int caret)
    {
        bool same = text == m_text;
        (m_text, m_caret) = (text, caret);
        if (!Created)
            return;
        Show();
        if (!same)
            Changed?.Invoke(text);
    }

    void Show()
    {
        if (!Label.Exists())
            return;
        string text = Password ? new string('•', m_text.Length) : m_text;
        Label.Text = Focused ? text.Insert(m_caret, Caret) : text.Length > 0 ? text : Hint;
    }
}
