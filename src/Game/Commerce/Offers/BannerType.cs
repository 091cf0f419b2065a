namespace Game.Commerce.Offers;

/// <summary>What a banner of the lobby leads to, as the server numbers it.</summary>
static class BannerType
{
    public const int Pack = 0, Product = 7, Machine = 8, Prize = 9, WebPage = 10, PiggyBank = 12;

    public static readonly Dictionary<int, (EM_AlertStyle Style, string Parameter)> Popups = new()
    {
        [1] = (EM_AlertStyle.VipShowInfo, ""),
        [3] = (EM_AlertStyle.CardInfo, "0"),
        [4] = (EM_AlertStyle.FirstPurch, ""),
        [5] = (EM_AlertStyle.FundInfo, "0"),
        [6] = (EM_AlertStyle.ShopNew2, "0"),
        [11] = (EM_AlertStyle.InviteSystem, ""),
        [PiggyBank] = (EM_AlertStyle.PigCoins, "1"),
    };
}
