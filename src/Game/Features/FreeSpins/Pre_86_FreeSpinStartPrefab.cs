using Game.Framework.Engine;
using Game.PlayTypes.Garden;

namespace Game.Features.FreeSpins;

/// <summary>In a machine's show: how many wilds its free spins begin with.</summary>
public class Pre_86_FreeSpinStartPrefab : ViewBase
{
    public Label lb = null!;

    protected override void OnStart() =>
        lb.Text = $"{NewSlotCtrl.Instance.OrNull()?.GetPlayType<PlayType_zezorividirer_collectwildpos_pre>()?.freespinWildCount}";
}
