namespace Game.PlayTypes.First;

/// <summary>Marks the cell that has brought a jackpot.</summary>
public class vuziziduzer_jackpot_pre : Component
{
    /// <summary>By tier, from Mini on.</summary>
    public Node[] jackpots = [];

    public void Init(int tier) => vuziziduzer_Coins0_pre.ShowTier(jackpots, tier);
}
