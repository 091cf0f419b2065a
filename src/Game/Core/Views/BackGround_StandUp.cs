using System.Numerics;

namespace Game.Core.Views;

/// <summary>Fits a machine's background, and the parts above and below its reels, to the screen.</summary>
public class BackGround_StandUp : Listening
{
    public Sprite BackGround = null!;

    /// <summary>The background of machines of the configurable framework.</summary>
    [Unused("they have one background")]
    public Sprite? BackGround1;

    /// <summary>A second layer.</summary>
    public Sprite? BackGround2;

    [Unused("the bars keep to the edges by themselves")]
    public Node? Top, Buttom;

    /// <summary>Fit again in every frame.</summary>
    public bool frameUpdate;

    /// <summary>The background that free spins have announced last.</summary>
    public string NowBgName = "MainBg";

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.FreespinChangBg);
        UpdateBg();
    }

    protected override void OnFrame()
    {
        if (frameUpdate)
            UpdateBg();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.FreespinChangBg && Parameter1 != null)
            NowBgName = Parameter1;
    }

    public void UpdateBg()
    {
        if (BackGround1 != null)
        {
            bool classic = Slots.SlotFrameworkType == "default";
            BackGround1.Node.SetActive(!classic);
            if (!classic && BackGround != BackGround1)
            {
                BackGround.Node.SetActive(false);
                BackGround = BackGround1;
            }
        }
        float width = DB.V_ScreenW, height = DB.V_ScreenH;
        if (DB.IsVerticalMission)
        {
            Node.Rotation = new(0, 0, -90);
            (width, height) = (height, width);
        }
        Vector2 size = SizeFor(width / height, Slots.FullScreenHeight);
        BackGround.Size = size;
        BackGround2?.Size = size;
        if (Top != null && Buttom != null)
            PlaceParts(Top, Buttom, FunctionUtil.Screen_H_W_Ratio());
    }

    /// <summary>Squarer screens are covered by themselves, without stretching the picture.</summary>
    /// <param name="fullScreenHeight">1560: the machine has art for longer screens.</param>
    static Vector2 SizeFor(float ratio, int fullScreenHeight) => fullScreenHeight == 1560 && ratio > 1.8f ? new(1560, 1000) : new(1290, 810);

    static void PlaceParts(Node top, Node bottom, float ratio)
    {
        (float scale, float bottomY, float topY) = ratio switch
        {
            <= 1.34f => (0.8f, 20, -350),
            <= 1.61f => (0.95f, -50, -400),
            _ => (1.1f, -120, -450),
        };
        top.Scale = bottom.Scale = new(scale, scale, 1);
        bottom.Position = new(0, bottomY, 0);
        top.Position = new(0, topY, -100);
    }
}
