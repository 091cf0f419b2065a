using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Features.FreeSpins;

/// <summary>In a machine's show: free spins and what their wins are multiplied by; empty without a multiplier.</summary>
public class Pre_93_FreeSpinStartPrefab1 : ViewBase
{
    public Label lb = null!;

    protected override void OnStart()
    {
        int rate = NewSlotModel.Instance.spinResult?.Play<PlayType174Parse>()?.rewordRate ?? -1;
        lb.Text = rate < 2 ? "" : $"{NewSlotCtrl.FreeSpinTotalTime / rate}x{rate}";
    }
}
