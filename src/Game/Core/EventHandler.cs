namespace Game.Core;

/// <summary>Hears events of the game; either parameter may be null.</summary>
public interface EventHandler
{
    void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2);
}
