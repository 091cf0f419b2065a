using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Features.FreeSpins;

/// <summary>In a machine's show: which kind of free spins was won.</summary>
public class Pre_101_FreeSpinStartPrefab : ViewBase
{
    public List<Node> FreeSpinEffType = [];

    protected override void OnStart()
    {
        if (NewSlotModel.Instance.spinResult?.Play<PlayType187Parse>() is { } play)
            FreeSpinEffType.ElementAtOrDefault(play.jackpotType - 1)?.SetActive(true);
    }
}
