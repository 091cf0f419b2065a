namespace Game.Commerce;

/// <summary>Where a purchase was made, as the store and the server are told.</summary>
static class PurchaseType
{
    public const int First = 1, OutOfCoins = 4, Shop = 5, Product = 7, PiggyBank = 30, Monthly = 33, Pack = 36, NoAds = 37, Booster = 38,
        Premium = 39, Special = 40;
    public const int Banner = 888888;
}
