namespace Game.PlayTypes.MoneyBag;

/// <summary>A coin that falls onto a cell; one of them may bring a jackpot.</summary>
public class vuziziduzer_Coins0_pre : Component
{
    /// <summary>The lights of the jackpots, from Mini on.</summary>
    public Node[] jackpotEff = [];

    /// <param name="tier">-1 Mini to -4 Grand; anything else is a plain coin.</param>
    public void Init(int tier) => ShowTier(jackpotEff, tier);

    internal static void ShowTier(Node[] tiers, int tier)
    {
        for (int i = 0; i < tiers.Length; i++)
            tiers[i].SetActive(i == -tier - 1);
    }
}
