using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.SeaGod;

/// <summary>Tells how many wilds the spin adds.</summary>
public class VurivavoVedorid_WILDADD_pre : Component
{
    public Label countLabel = null!;

    protected override void OnStart() => countLabel.Text = $"{NewSlotModel.Instance.spinResult?.Play<PlayType173Parse>()?.totalCount}";
}
