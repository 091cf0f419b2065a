namespace Game.Lobby.Widgets;

/// <summary>A widget with something to take now and then: while it waits, the widget stands first and stays.</summary>
public interface IGift
{
    bool IsWaiting { get; }
}
