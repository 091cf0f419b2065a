namespace Game.Core.Views;

/// <summary>A background that takes the machine's own picture, and in the lobby fills extra-wide screens.</summary>
public class BackGround_16_10 : ViewBase
{
    public Sprite? BackgroundTrans;

    [Unused("the backgrounds reach over every screen")]
    public Atlas? BackgroundAlert;

    /// <summary>Shown for machines that don't fill the whole screen.</summary>
    [Unused("the backgrounds reach over every screen")]
    public Node? FullScreenHeiDi;

    /// <summary>Take the picture from the machine's package.</summary>
    public bool IfChangeAlertsPic;

    /// <summary>Stretching goes on for the first seconds, while the screen may still turn.</summary>
    public bool Adapter = true, autoStopAdapter = true;
    public float adapterMaxTime = 3;

    float adapterTime;

    protected override void OnCreate()
    {
        if (!IfChangeAlertsPic)
            return;
        IfChangeAlertsPic = false;
        ChangeAlertsSprite();
        if (Slots.V_SlotIcon.Contains("1"))
            ChangeBackgroundAlert();
    }

    public void ChangeAlertsSprite()
    {
        Texture? Find(string name) => Files.F_GetTextureInResPack(Machine.name, name, optional: name != "slots");
        Atlases.F_ChangeImageTexture(BackgroundTrans, Find("slots3") ?? Find("slots2") ?? Find("slots"));
        FullScreenHeiDi?.SetActive(Slots.FullScreenHeight != 1560);
    }

    public void ChangeBackgroundAlert()
    {
        BackgroundTrans?.Atlas = BackgroundAlert;
    }

    protected override void OnFrame()
    {
        if (Adapter)
            BgAdapter();
        if (autoStopAdapter && (adapterTime += World.Delta) > adapterMaxTime)
            Adapter = autoStopAdapter = false;
    }

    void BgAdapter()
    {
        if (BackgroundTrans != null && DB.IsInHallScene
            && FunctionUtil.Screen_W_H_Ratio() > Global.resolutionRatio.standard_H)
            BackgroundTrans.Size = new(2200, 1000);
    }
}
