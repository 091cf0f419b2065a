using Game.Core;
using Tests.Rig;
using EventHandler = Game.Core.EventHandler;

namespace Tests.Data;

/// <summary>Notes the events that a view would get: name and first parameter.</summary>
sealed class Heard : EventHandler
{
    public Heard(GameRig rig, params EM_GAMEEVENT[] events)
    {
        foreach (EM_GAMEEVENT id in events)
            rig.Root.m_EventMgr.RegisterEvent(id, this);
    }

    public List<string> Events { get; } = [];

    public void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2) =>
        Events.Add($"{eventId} {Parameter1}".TrimEnd());
}
