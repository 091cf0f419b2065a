using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes.ScatterFlashes;

/// <summary>Reels on which every scatter flashes as it lands.</summary>
public class ZorerIravizView : NewSlotFlowView
{
    public override void OneStopCallBack(int colIndex)
    {
        foreach (SlotIcon icon in Result is null ? [] : GetColSpinReslut(colIndex).Where(icon => icon.GetIconIndex() == NewSlotConst.IconType_13_Scatter))
        {
            icon.PlayShan();
            AddToResetList(icon);
        }
    }
}
