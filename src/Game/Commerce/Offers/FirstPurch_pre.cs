/*
 * Shows two packs side by side and sells the one tapped. OnStart fills both columns from
 * Settings.V_PurchInfo, and the two click methods buy by the same positions, 0 and 1.
 */
namespace Game.Commerce.Offers;

/// <summary>Two packs to choose from, for a player who has never bought.</summary>
public class FirstPurch_pre : PurchasePopup
{
    public Label[] CoinsList = [], PricesList = [];
    public Sprite backImg = null!;

    /// <summary>
    /// Read anew at each use, so a tap buys from the offer that Settings holds at that moment.
    /// </summary>
    static SettingDB.FirstPurchInfo Offer => Settings.V_PurchInfo;

    protected override void OnStart()
    {
        base.OnStart();
        // Only Coins is counted; Price and Pid are read at the same two positions and must be as
        // long.
        if (Offer.Coins.Count < 2)
        {
            OnClickClose();
            return;
        }
        var picture = new ServerPicture("FirstPurch/", Offer.BG, Offer.ID + ".png");
        ServerPicture.Fetch(this, [picture], () => picture.ShowInPopup(backImg));
        for (int i = 0; i < 2; i++)
            (CoinsList[i].Text, PricesList[i].Text) = (FunctionUtil.Grouped(Offer.Coins[i]), "$ " + Offer.Price[i]);
        Phone.F_InitShopItem(string.Join(',', Offer.Pid));
        Announce(PurchaseKind.First);
    }

    public void OnClickGoto1() => BuyOffer(Offer.Pid[0], PurchaseKind.First, "buy_event");

    public void OnClickGoto2() => BuyOffer(Offer.Pid[1], PurchaseKind.First, "buy_event");

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
