using Game.Core;
using EventHandler = Game.Core.EventHandler;

namespace Tests.Rig;

/// <summary>Writes down the events that a view of the running scene would get.</summary>
public sealed class EventLog : EventHandler
{
    /// <param name="events">Those to hear; without any, all.</param>
    public EventLog(GameRig game, params EM_GAMEEVENT[] events)
    {
        foreach (EM_GAMEEVENT id in events is [] ? Enum.GetValues<EM_GAMEEVENT>() : events)
            game.Root.m_EventMgr.RegisterEvent(id, this);
    }

    public List<(EM_GAMEEVENT Event, string? Parameter)> Events { get; } = [];

    /// <summary>The same as text, with both parameters: "OnlyAddCoinAdmin 2000 true".</summary>
    public List<string> Lines { get; } = [];

    public int Count(EM_GAMEEVENT id) => Events.Count(heard => heard.Event == id);

    public void Clear()
    {
        Events.Clear();
        Lines.Clear();
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        Events.Add((EventId, Parameter1));
        Lines.Add($"{EventId} {Parameter1} {Parameter2}".TrimEnd());
    }
}
