using Game.Framework.Engine;

namespace Game.PlayTypes.Frames;

/// <summary>Makes room for jackpots above the reels.</summary>
public class PlayType_zazozizazu_jackpot_pre : PlayTypeBase
{
    public override float InitExtendStart()
    {
        slotView.PanelMoveAndScale(new(0, 5, -10), new(0.9f, 0.9f, 1), 0.5f);
        return 0;
    }
}
