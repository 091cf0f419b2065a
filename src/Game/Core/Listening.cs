namespace Game.Core;

/// <summary>A view that hears events for as long as it lives.</summary>
public abstract class Listening : ViewBase, EventHandler
{
    protected void Hear(params ReadOnlySpan<EM_GAMEEVENT> ids)
    {
        foreach (EM_GAMEEVENT id in ids)
            RegisterEventHandle(id, this);
    }

    public abstract void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2);

    protected override void OnDestroy() => UnregisterObjEvent(this);
}
