/*
 * Keeps handlers by event name in one shared instance; they stay until removed, and dispatching
 * calls them at once, in the order they were added.
 */
namespace Game.Framework.Engine;

/// <summary>Events by name among the play types of a machine, for those that the game's own events don't know.</summary>
public class NewSlotEventManager
{
    public delegate void EventHandler(object? param);

    static NewSlotEventManager? _instance;

    readonly Dictionary<string, List<EventHandler>> _eventMapDic = [];

    public static NewSlotEventManager Instance => _instance ??= new();

    public void AddEvent(string eventName, EventHandler handler)
    {
        if (!_eventMapDic.TryGetValue(eventName, out List<EventHandler>? handlers))
            _eventMapDic[eventName] = handlers = [];
        handlers.Add(handler);
    }

    public void RemoveEvent(string eventName, EventHandler handler)
    {
        // A handler added twice must be removed twice; the name goes with its last handler.
        if (_eventMapDic.TryGetValue(eventName, out List<EventHandler>? handlers) && handlers.Remove(handler) && handlers.Count == 0)
            _eventMapDic.Remove(eventName);
    }

    public void RemoveAllEvent(string eventName) => _eventMapDic.Remove(eventName);

    public void DispatchEvent(string eventName, object? param = null)
    {
        // The copy lets handlers add or remove others meanwhile; one removed during the round is
        // still called in it.
        foreach (EventHandler handler in _eventMapDic.GetValueOrDefault(eventName)?.ToArray() ?? [])
            handler(param);
    }
}
