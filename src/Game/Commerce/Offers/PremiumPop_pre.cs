namespace Game.Commerce.Offers;

/// <summary>Offers a premium pass, once for each time that the server names one.</summary>
public class PremiumPop_pre : PurchasePopup
{
    public const int _totalDay = 14;

    public Node loadingAnim = null!;
    public Label day = null!, coins = null!, dayInfo = null!, total = null!, cost = null!;

    ShopDB.PremiumActivity? _premiumActivity;

    protected override Node Veil => loadingAnim;

    protected override void OnStart()
    {
        base.OnStart();
        if ((_premiumActivity = Shop.premiumActivity) is not { } pass)
        {
            Close();
            return;
        }
        Phone.F_InitShopItem(pass.pid);
        (day.Text, dayInfo.Text) = ($"{_totalDay}", $"daily for {_totalDay} days");
        (coins.Text, total.Text, cost.Text) = ($"{pass.value:n0}", $"{pass.value * _totalDay:n0}", $"ONLY ${pass.price}");
        ShowPropMore(pass.props);
    }

    public void OnClickGoto() => BuyOffer(_premiumActivity?.pid, PurchaseKind.Premium);

    public override void OnClickClose()
    {
        Shop.premiumActivity = null;
        Close();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Shop.premiumActivity = null;
    }
}
