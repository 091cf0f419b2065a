namespace Game.Commerce.Offers;

/// <summary>A coin pack for a limited time.</summary>
public class SpecailMall_pre : OfferPopup
{
    public Label coins = null!, cost = null!, moreInfo = null!;
    public Node coinsWrap = null!, costWrap = null!, moreInfoWrap = null!;

    ShopDB.Specialmall? _specialmall;
    string fromStr = "";

    /// <summary>Kept, as its time may run out while the player looks at it.</summary>
    protected override ShopDB.PopData? Offer => _specialmall ??= Shop.specialmall;

    /// <param name="Parameter">"fromMall" when the shop has handed over: its ads then follow this popup.</param>
    protected override void ShowAlert(string Parameter) => fromStr = Parameter;

    protected override void ShowInfo(ShopDB.PopData offer)
    {
        ShopDB.Specialmall pack = _specialmall!;
        Phone.F_InitShopItem(pack.pid);
        (coins.Text, cost.Text, moreInfo.Text) = ($"{pack.coins:n0}", "$" + pack.price, Percent.Of(pack.more));
        PlaceButton(new(287, 85), new(pack.btnp.Z, pack.btnp.W));
        coinsWrap.Position = new(pack.p1.Z, pack.p1.W, -1);
        costWrap.Position = new(pack.p2.Z, pack.p2.W, -1);
        moreInfoWrap.Position = new(pack.p3.Z, pack.p3.W, -1);
        moreInfoWrap.Rotation = new(0, 0, pack.p3.X);
        ShowPropMore(pack.props);
    }

    public override void OnClickGoto() => BuyOffer(_specialmall?.pid, PurchaseKind.Special);

    public override void OnClickClose()
    {
        if (fromStr == "fromMall" && !ShowShopInterstitial())
            OfferVideo();
        Close();
    }
}
