namespace Game.Commerce.Props;

/// <summary>A booster that a purchase has brought.</summary>
public class Item_PurchaseInfo_pre : Item_PropInfo_pre
{
    protected override bool IsBought => true;
}
