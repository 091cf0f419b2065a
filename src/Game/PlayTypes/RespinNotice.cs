using Game.Features;
using Game.Framework.Engine;

namespace Game.PlayTypes;

/// <summary>A small popup around respins.</summary>
/// <param name="sound">Begins with it.</param>
public abstract class RespinNotice(string sound) : MachinePopup
{
    /// <summary>The part of the notice that is seen.</summary>
    public Node root = null!;

    AudioSourceItem? _as;

    /// <summary>The height on the screen at which it stands; null leaves it where it is.</summary>
    protected virtual float? Height => null;

    protected static float? ReelsHeight => NewSlotCtrl.Instance.OrNull()?.newSlotView.Node.WorldPosition.Y;

    protected float? MarkedHeight => World.Find("respin_start_pos")?.WorldPosition.Y;

    protected override void ShowAlert(string Parameter) => _as = MachineArt.Play(sound);

    /// <summary>Doesn't hear the back button.</summary>
    protected override void OnStart() { }

    /// <summary>In every frame, as the reels move when the window changes.</summary>
    protected override void OnLateFrame()
    {
        if (Height is { } y)
            root.Y = root.Parent!.ToLocal(new(0, y, 0)).Y;
    }

    public override void F_ClosedAlert()
    {
        OnClickClose();
        FunctionUtil.StopAndReleaseAudioSource(ref _as);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        Leave();
    }

    protected virtual void Leave() => End(clicks: true);

    /// <param name="goOn">Seconds until what follows the spin goes on; null leaves that to the opener.</param>
    protected void End(bool clicks, string? goOn = null)
    {
        if (goOn != null)
            Send(EM_GAMEEVENT.SpinEndRuleCheckAgain, goOn);
        Close(EM_AlertRetVal.Cancel);
        if (clicks)
            MachineArt.Play("button_click");
    }
}
