/*
 * Reads a machine's display settings once, in the constructor, from a configuration reply into
 * public fields. One setting goes elsewhere: the flag for hiding winning symbols is written to the
 * shared NewSlotModel.
 */
using Game.Framework.Engine;

namespace Game.Framework.Reels.Layouts;

/// <summary>How a machine's reels stop and show their wins.</summary>
public class TypeViewConfigVo
{
    public AnimType iconAnimType;
    public bool isPalyAllLineAnim;
    public bool usePlayWinIconAnimFunc;
    public WinLinePlayType playWinLineType;
    public OneStopCallBackType oneStopCallBackType;
    public RollStopAnchor stopAnchorType;
    public RollStopEffect stopEffect;

    /// <summary>Winning symbols get a border.</summary>
    public bool playLineBorder;

    public float iconBorderScaleX = 1, iconBorderScaleY = 1;

    public TypeViewConfigVo(Reply cfg)
    {
        iconAnimType = cfg.Member<AnimType>("iconAnimType");
        isPalyAllLineAnim = cfg.Switch("palyAllLineIconAnim");
        usePlayWinIconAnimFunc = cfg.Switch("usePlayWinIconAnimFunc");
        playWinLineType = cfg.Member<WinLinePlayType>("playLineType");
        oneStopCallBackType = cfg.Member<OneStopCallBackType>("oneStopType");
        stopAnchorType = cfg.Member("stopAnchor", RollStopAnchor.AnchorMiddle);
        stopEffect = cfg.Member<RollStopEffect>("stopEffect");

        Fields border = cfg.Split("iconBorderInfo", '_');
        // Short-circuiting keeps an empty text from being indexed, and a first part that isn't a
        // boolean counts as false. So "true_2_3" draws borders scaled 2 by 3, while "true" alone
        // keeps both scales at 1.
        playLineBorder = border.Any && bool.TryParse(border[0], out bool draw) && draw;
        if (border.Count > 2)
            (iconBorderScaleX, iconBorderScaleY) = (border.Float(1), border.Float(2));

        // Without this key the model keeps the value it already has.
        if (cfg.Has("needHideWinIcon"))
            NewSlotModel.Instance.needHideWinIcon = cfg.Switch("needHideWinIcon");
    }
}
