namespace Game.PlayTypes.MoneyBag;

/// <summary>Marks the cell that has brought a jackpot.</summary>
public class vuziziduzer_jackpot_pre : Component
{
    /// <summary>The plates of the jackpots, from Mini on.</summary>
    public Node[] jackpots = [];

    public void Init(int tier) => vuziziduzer_Coins0_pre.ShowTier(jackpots, tier);
}
