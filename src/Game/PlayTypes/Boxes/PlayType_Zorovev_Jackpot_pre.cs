using System.Numerics;
using Game.Framework.Engine;

namespace Game.PlayTypes.Boxes;

/// <summary>The jackpots of the wheel, which join the boxes and stand above them.</summary>
public class PlayType_Zorovev_Jackpot_pre : PlayTypeBase
{
    public Vector3 place;

    public override float InitExtendStart()
    {
        if (NewSlotCtrl.Instance!.GetPlayTypeObj(PlayTypeImplement.PlayType_Zorovev_Collect) is { } boxes)
            Node.SetParent(boxes.Parent);
        Node.Position = place;
        return 0;
    }
}
