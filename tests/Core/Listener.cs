/*
 * Keeps the events in the order of their arrival, so that a test can compare them afterwards.
 */
using Game.Core;
using EventHandler = Game.Core.EventHandler;

namespace Tests.Core;

/// <summary>Writes down the events that it hears.</summary>
public sealed class Listener : EventHandler
{
    public List<EM_GAMEEVENT> Events { get; } = [];
    public List<string?> Parameters { get; } = [];

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        Events.Add(EventId);
        // Adds two entries per event, nulls included, so event i has its parameters at 2i and 2i +
        // 1.
        Parameters.AddRange([Parameter1, Parameter2]);
    }
}
