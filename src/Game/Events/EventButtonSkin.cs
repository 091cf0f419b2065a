namespace Game.Events;

/// <summary>Dresses an event's button in the lobby in the picture of its module.</summary>
public abstract class EventButtonSkin : Listening
{
    protected abstract string Module { get; }

    /// <summary>What must be here before the button is dressed, as a tap will need it.</summary>
    protected virtual string BoardModule => Module;

    /// <summary>The button starts when its event is first shown.</summary>
    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.DynamicinfoHandlerComplete);
        UpdateSkin();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => UpdateSkin();

    public void UpdateSkin()
    {
        if (!Node.Active)
            return;
        EventArt moduleTextureHelper = Node.Get<EventArt>()!;
        moduleTextureHelper.dependencyAB = BoardModule == Module ? [] : [BoardModule];
        moduleTextureHelper.Load(Module);
    }
}
