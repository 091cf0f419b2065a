using Game.Core;
using EventHandler = Game.Core.EventHandler;

namespace Tests.Data.Machine;

public sealed class EventLog : EventHandler
{
    public List<(EM_GAMEEVENT Event, string? Parameter)> Events { get; } = [];

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => Events.Add((EventId, Parameter1));
}
