namespace Game.Core;

/// <summary>
/// Hands the game's events to all who have registered for them. Every scene load empties the list: components register when they start.
/// </summary>
public partial class EventManager : ViewBase
{
    static readonly string[] s_logLines = [.. Enum.GetNames<EM_GAMEEVENT>().Select(name => "SendEvent:" + name)];

    readonly Dictionary<EM_GAMEEVENT, List<EventHandler>> m_EventList = [];

    /// <summary>The events under way, each with the place of its next handler.</summary>
    readonly List<(EM_GAMEEVENT Event, int Next)> m_underWay = [];

    protected override void OnEnable() => World.SceneLoaded += CleanAllHandle;

    protected override void OnDisable() => World.SceneLoaded -= CleanAllHandle;

    public bool RegisterEvent(EM_GAMEEVENT eventId, EventHandler? obj)
    {
        if (obj is null)
        {
            Log.Warning("Register obj is null");
            return false;
        }
        if (!m_EventList.TryGetValue(eventId, out List<EventHandler>? handlers))
            m_EventList[eventId] = handlers = [];
        else if (FindSameObj(eventId, obj) >= 0)
        {
            Log.Warning($"插入已经拥有的事件,event id = {(int)eventId}");
            return false;
        }
        handlers.Add(obj);
        return true;
    }

    public bool UnregisterEvent(EM_GAMEEVENT eventId, EventHandler? obj)
    {
        int place = obj != null && m_EventList.ContainsKey(eventId) ? FindSameObj(eventId, obj) : -1;
        if (place < 0)
            return false;
        m_EventList[eventId].RemoveAt(place);
        for (int i = 0; i < m_underWay.Count; i++)
            if (m_underWay[i].Event == eventId && place < m_underWay[i].Next)
                m_underWay[i] = (eventId, m_underWay[i].Next - 1);      // or else the one behind would miss it
        return true;
    }

    public bool UnregisterObjForAllEvent(EventHandler? obj)
    {
        if (obj is null)
            return false;
        foreach (EM_GAMEEVENT eventId in m_EventList.Keys)
            UnregisterEvent(eventId, obj);
        return true;
    }

    /// <summary>Somebody hears an event.</summary>
    public bool IsHeard(EM_GAMEEVENT eventId) => m_EventList.TryGetValue(eventId, out List<EventHandler>? handlers) && handlers.Count > 0;

    public int FindSameObj(EM_GAMEEVENT evId, EventHandler s)
    {
        List<EventHandler> handlers = m_EventList[evId];
        for (int i = 0; i < handlers.Count; i++)
            if (ReferenceEquals(handlers[i], s))
                return i;
        return -1;
    }

    /// <summary>Calls every handler at once. They may register, unregister and send while it runs: the list is read anew for each call.</summary>
    public void SendEvent(EM_GAMEEVENT eventId, string? Parameter1 = null, string? Parameter2 = null)
    {
        Log.Info(s_logLines[(int)eventId]);
        int depth = m_underWay.Count;
        m_underWay.Add((eventId, 0));
        while (m_EventList.TryGetValue(eventId, out List<EventHandler>? handlers) && m_underWay[depth].Next is var next && next < handlers.Count)
        {
            m_underWay[depth] = (eventId, next + 1);
            Deliver(handlers[next], eventId, Parameter1, Parameter2);
        }
        m_underWay.RemoveAt(depth);
    }

    /// <summary>A handler that fails must not keep the event from the others.</summary>
    static void Deliver(EventHandler handler, EM_GAMEEVENT eventId, string? parameter1, string? parameter2)
    {
        try
        {
            handler.HandleEventMsg(eventId, parameter1, parameter2);
        }
        catch (Exception error)
        {
            Log.Error($"{handler.GetType().Name} on {eventId}", error);
        }
    }

    public void CleanAllHandle()
    {
        foreach (List<EventHandler> handlers in m_EventList.Values)
            handlers.Clear();
        m_EventList.Clear();
    }
}
