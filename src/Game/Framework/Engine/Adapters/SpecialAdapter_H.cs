using System.Numerics;

namespace Game.Framework.Engine.Adapters;

/// <summary>Moves the amounts of wins where a landscape screen is very wide or nearly square.</summary>
public class SpecialAdapter_H : ScreenAdapter
{
    const float PanelX = 140, WinY = -21.44f, FreeSpinWinY = 6.19f;

    [Unused("the tournament keeps to its edge, and the win stands still")]
    public TweenPosition? racePanelPosTw, winNumberObjPositionTw;

    public Node? freespinWinNumberObj, winNumberObj, totalWinMark;

    [Unused("the reels are fitted into the room that there is")]
    public Node? CenterAnchor_new;

    /// <summary>The mark of the total win has a place and size of its own here.</summary>
    public bool useTotalWinAdapter;
    public float totalWinAdapter_Y;
    public Vector3 totalWinAdapter_Scale = Vector3.One;

    protected override void OnCreate() => AdaptRacePanel();

    protected override void Adapt()
    {
        bool isMirethvale = DB.IsMirethvaleReel;
        if (FunctionUtil.IsIphoneXResolution() || FunctionUtil.IsIpadResolution_H() || FunctionUtil.IsIos())
        {
            if (!isMirethvale)
            {
                if (totalWinMark != null)
                    (totalWinMark.Y, totalWinMark.Scale) = useTotalWinAdapter ? (totalWinAdapter_Y, totalWinAdapter_Scale) : (-5.9f, new(0.9f, 0.9f, 1));
                winNumberObj?.Y = WinY;
                if (winNumberObjPositionTw is { } win)
                    (win.From, win.To) = (win.From with { Y = WinY }, win.To with { Y = WinY });
            }
            freespinWinNumberObj?.Y = FreeSpinWinY;
            if (CenterAnchor_new != null && DB.GameId is "400" or "401")
                CenterAnchor_new!.Position = new(0, 40, 0);
        }
        AdaptRacePanel();
    }

    void AdaptRacePanel()
    {
        if (racePanelPosTw is not { } panel || !FunctionUtil.IsIphoneXResolution())
            return;
        panel.Node.X = PanelX;
        (panel.From, panel.To) = (panel.From with { X = PanelX }, panel.To with { X = PanelX });
    }
}
