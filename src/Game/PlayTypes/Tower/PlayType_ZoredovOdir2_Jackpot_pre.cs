using System.Numerics;
using Game.Framework.Engine;

namespace Game.PlayTypes.Tower;

/// <summary>Brings the machine's jackpots. They leave the main reels, to be seen over the high board, too.</summary>
public class PlayType_ZoredovOdir2_Jackpot_pre : PlayTypeBase
{
    public Vector3 place;

    public override float InitExtendStart()
    {
        Node.SetParent(NewSlotCtrl.Instance!.slotParent);
        (Node.Position, Node.Scale) = (place, Vector3.One);
        return 0;
    }
}
