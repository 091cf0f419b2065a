using Engine.Content;

namespace Engine.Widgets;

/// <summary>Something that is on or off: a switch, a box to tick, a tab. A click on the touch area of its node changes it.</summary>
public sealed class Toggle : Component
{
    bool m_on;

    public bool On
    {
        get => m_on;
        set
        {
            if (m_on == value)
                return;
            m_on = value;
            if (Node is null)
                return;
            Show();
            if (value)
                SwitchOthersOff();
        }
    }

    /// <summary>Objects that show in one state only.</summary>
    public Node[] WhenOn { get; set; } = [];
    public Node[] WhenOff { get; set; } = [];

    /// <summary>Among brothers of one group exactly one is on: a click on it changes nothing.</summary>
    public string Group { get; set; } = "";

    /// <summary>Whose components are told when the player changes it; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Name of a method that takes the new state, or the node when it is one of a group.</summary>
    [Names(Named.Method)]
    public string Change { get; set; } = "";

    protected internal override void OnCreate()
    {
        Show();
        if (Node.Get<TouchArea>() is { } area)
            area.Clicked += Click;
    }

    void Click()
    {
        if (!Enabled || m_on && Group.Length > 0)
            return;
        On = !m_on;
        Calls.Tell(this, Target, Change, Group.Length > 0 ? Node : m_on);
    }

    void Show()
    {
        foreach (Node node in WhenOn)
            node.SetActive(m_on);
        foreach (Node node in WhenOff)
            node.SetActive(!m_on);
    }

    void SwitchOthersOff()
    {
        if (Group.Length == 0 || Node.Parent is not { } parent)
            return;
        foreach (Node brother in parent.Children)
            if (brother != Node && brother.Get<Toggle>() is { } toggle && toggle.Group == Group)
                toggle.On = false;
    }
}
