/*
 * Decides what a tap on a promotion's button does, by the type number in the promotion that
 * ShowAlert has put into m_activeInfo. OnClickGoto sends purchases to Buy or BuyOffer, has
 * PayDiamonds settle the ones for diamonds, and asks for a login before a like or an invitation.
 * What is left goes to LeaveFor, which closes the popup before it opens the next place.
 */
namespace Game.Commerce.Offers;

/// <summary>What the button does for each type of promotion.</summary>
public partial class ActiveInfoBox_pre
{
    const int Pack = 0, Rate = 1, Like = 2, TimedPurchase = 3, Invite = 4, WebPage = 5, PiggyBank = 7, OwnProduct = 8, Product = 9,
        ForDiamonds = 10, MonthCard = 12;

    public override void OnClickGoto()
    {
        if (m_activeInfo is not { } promotion)
            return;
        // A timed purchase or an own product whose Id is no number matches neither of its cases
        // and ends in LeaveFor, which only closes.
        bool hasId = int.TryParse(promotion.Id, out int id);
        switch (promotion.type)
        {
            case Pack:
                Log.Info("1添加付费点的随机支付来了" + promotion.Pid);
                Buy(promotion.Pid, PurchaseKind.Pack);
                break;
            case TimedPurchase when hasId:
                BuyOffer(Settings.F_GetActiveEffString((int)EM_ActiveType.TimePurchase), id);
                break;
            case OwnProduct when hasId:
                BuyOffer(promotion.info, id);
                break;
            case Product:
                BuyOffer(promotion.info, PurchaseKind.Product);
                break;
            case MonthCard:
                Buy(promotion.info, PurchaseKind.Monthly);
                break;
            case ForDiamonds:
                PayDiamonds();
                break;
            // Without a login the tap starts just that and leaves the popup open. The player taps
            // again once logged in, and then an invitation falls through to LeaveFor.
            case Like or Invite when !Player.V_IsFbLogin:
                Facebook.FB_CallFBLogin(null);
                break;
            case Like:
                Phone.F_LikeUs();
                break;
            default:
                LeaveFor(promotion);
                break;
        }
    }

    /// <summary>A promotion that only tells news has nowhere to go; its button closes it.</summary>
    void LeaveFor(SettingDB.ActivityInfo promotion)
    {
        OnClickClose();
        if (promotion.type == Rate)
            Phone.F_GotoPlayLike();
        else if (promotion.type == Invite)
            Popups.F_ShowAlert(EM_AlertStyle.InviteSystem);
        else if (promotion.type == WebPage)
            Phone.F_GotoGolgleShop(promotion.GotoUrl);
        else if (promotion.type == PiggyBank && PiggyOffer.Read(promotion.piggy) != null)
            Popups.F_ShowAlert(EM_AlertStyle.PigCoins, "1", priority: true);
    }

    void PayDiamonds()
    {
        // The setting must be exactly two whole numbers, purchase and price: "3,500" is purchase 3
        // for 500 diamonds. With anything else the tap does nothing.
        if (Settings.F_GetActiveEffString((int)EM_ActiveType.PropPurchase).Split(',') is not [var what, var cost]
            || !int.TryParse(what, out int purchase) || !int.TryParse(cost, out int price))
            return;
        if (Player.V_GetNowDaim < price)
        {
            // Only direct children are switched, so NotEnoughDiam must be one of them to be seen.
            foreach (Node part in Node.Children)
                part.SetActive(part == NotEnoughDiam);
            return;
        }
        Player.F_GetPropPurchase(purchase);
        Phone.GetEventTrack("buy_activies", "CLICK", "BUY", 1);
        OnClickClose();
    }

    public void OnclickBuyDiam() => OnClickClose();
}
