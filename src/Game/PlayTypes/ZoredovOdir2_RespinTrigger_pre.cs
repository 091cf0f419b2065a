namespace Game.PlayTypes;

/// <summary>Says that respins are won, and closes by itself.</summary>
public class ZoredovOdir2_RespinTrigger_pre() : RespinNotice("RespinTriggerClip")
{
    protected override float? Height => ReelsHeight;

    protected override void OnStart()
    {
        base.OnStart();
        Invoke(nameof(OnClickClose), 3.5f);
    }

    protected override void Leave() => End(clicks: false);
}
