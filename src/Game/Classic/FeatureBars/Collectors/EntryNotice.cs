using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>Greets the player in a machine. It goes, with the object that holds it, at his first spin or when he comes back with a win.</summary>
public abstract class EntryNotice : MachineBar
{
    protected override void OnCreate() => Hear(EM_GAMEEVENT.EndDiaMondNOtice, EM_GAMEEVENT.StartSpin);

    /// <summary>Nothing else has to be shown on the way in.</summary>
    protected abstract void OnEntered();

    protected virtual void Leave()
    {
        UnregisterObjEvent(this);
        Node.Parent!.Destroy();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.EndDiaMondNOtice && Parameter1 == "0")
            OnEntered();
        else
            Leave();
    }
}
