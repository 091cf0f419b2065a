namespace Game.Data.Players;

/// <summary>Effects of promotions, as the server numbers them.</summary>
public enum EM_ActiveType
{
    ExpDouble = 1,
    TimePurchase = 3,
    VipDouble = 6,
    Shop = 7,
    TimeBonus = 8,
    TimeCost = 9,
    DoubleGift = 11,
    WinDouble = 13,
    RaceDouble = 14,
    PropPurchase = 20,
}
