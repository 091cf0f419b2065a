/*
 * Plays a sound as the notice leaves, before the base class does its own leaving, and takes its
 * height from MarkedHeight.
 */
using Game.Features;

namespace Game.PlayTypes.Blocks;

/// <summary>Starts the respins with blocks.</summary>
public class VivodOrid_RespinPressStart_pre() : AnimatedNotice("vivodorid-2-respinactivated", "press", "press_click", 1.2f)
{
    protected override float? Height => MarkedHeight;

    protected override void Leave()
    {
        MachineArt.Play("PresstostartClip");
        base.Leave();
    }
}
