using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>A mystery symbol, over what it becomes.</summary>
public class RevealSon_pre : FramePiece
{
    protected override void OnStart() => Animate(7, 15, Slots.V_Reveal);

    protected override void F_PlayAnimEnd() => Node.Parent!.Send(nameof(RevealMain_pre.EndReveal));
}
