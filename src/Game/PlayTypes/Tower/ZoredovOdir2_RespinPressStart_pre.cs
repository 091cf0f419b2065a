namespace Game.PlayTypes.Tower;

/// <summary>Starts the respins on the high board.</summary>
public class ZoredovOdir2_RespinPressStart_pre() : AnimatedNotice("RespinPressStartClip", "press", "press_click", 1.2f)
{
    protected override float? Height => MarkedHeight;
}
