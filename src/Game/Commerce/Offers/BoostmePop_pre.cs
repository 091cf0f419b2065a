namespace Game.Commerce.Offers;

/// <summary>Reminds the player of the shop's boosters.</summary>
public class BoostmePop_pre() : ShopReminder("BoostmePop", tab: 2)
{
    protected override ShopDB.PopData? Offer => Data.m_ShopDB.boostmePopData;

    protected override void Forget() => Data.m_ShopDB.boostmePopData = null;
}
