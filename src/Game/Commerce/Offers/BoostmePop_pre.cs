namespace Game.Commerce.Offers;

/// <summary>Reminds the player of the shop's boosters.</summary>
public class BoostmePop_pre() : ShopReminder("BoostmePop", tab: 2)
{
    protected override ShopDB.PopData? Offer => Shop.boostmePopData;

    protected override void Forget() => Shop.boostmePopData = null;
}
