namespace Game.Commerce.Offers;

/// <summary>A day's coins of the premium pass. The server has paid them, however the popup is closed.</summary>
public class PremiumDaily_pre : PurchasePopup
{
    public Label dayInfo = null!, day = null!, total = null!;

    ShopDB.PremiumBonus? _premiumBonus;

    protected override void OnStart()
    {
        base.OnStart();
        (_premiumBonus, Shop.premiumBonus) = (Shop.premiumBonus, null);
        if (_premiumBonus is { } paid)
            (dayInfo.Text, day.Text, total.Text) = ($"({paid.days}/{PremiumPop_pre._totalDay})", $"{PremiumPop_pre._totalDay}", $"{paid.coins:n0}");
        else
            Close();
        CloseInAutoSpins(nameof(OnClickGoto));
    }

    public void OnClickGoto()
    {
        CountWin(_premiumBonus?.coins ?? 0);
        Close();
    }
}
