/*
 * Offers a single pack whose product, price and remaining time are all read from Settings. OnStart
 * closes at once if the offer has gone, and otherwise fills the labels and prepares the product
 * for the store. OnFrame shows the time left and hands the same number to EndInTime, so the clock
 * and the end of the popup agree. OnClickGoto starts the purchase.
 */
namespace Game.Commerce.Offers;

/// <summary>One pack for a player who has never bought, while its time lasts.</summary>
public class FirstBuy_pre : PurchasePopup
{
    public Label CoinsLabel = null!, PricesLabel = null!, PercentLabel = null!, VipPointsLabel = null!, TimeLabel = null!;
    public Node loadingObj = null!;

    readonly Countdown m_countdown = new();

    protected override Node Veil => loadingObj;

    protected override void OnStart()
    {
        base.OnStart();
        if (Settings is { FiristBuy_pid: "" } or { FirstBuy_remainder: 0 })     // it may have waited behind other popups
        {
            OnClickClose();
            return;
        }
        Settings.IsFirstToday(nameof(EM_AlertStyle.FirstBuy));
        Phone.F_InitShopItem(Settings.FiristBuy_pid);
        (CoinsLabel.Text, PricesLabel.Text) = ($"{Settings.FirstBuy_value:n0}", $"${Settings.FirstBuy_price}");
        (PercentLabel.Text, VipPointsLabel.Text) = (Percent.Of(Settings.FirstBuy_percent), $"+{Settings.FirstBuy_vippo} Status Points");
        Announce(PurchaseKind.First);
        ShowPropMore(Settings.FirstBuy_propDetails, -281.71f);
    }

    protected override void OnFrame()
    {
        TimeLabel.Text = m_countdown.Of(Settings.FirstBuy_remainder);
        EndInTime(Settings.FirstBuy_remainder);
    }

    /// <summary>
    /// The product is read at the tap, not kept from OnStart, so a change in Settings counts here.
    /// </summary>
    public void OnClickGoto() => Buy(Settings.FiristBuy_pid, PurchaseKind.First);

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
