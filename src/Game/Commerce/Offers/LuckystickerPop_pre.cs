namespace Game.Commerce.Offers;

/// <summary>Reminds the player of the stickers that purchases bring.</summary>
public class LuckystickerPop_pre() : ShopReminder("LuckystickerPop", tab: 1)
{
    protected override ShopDB.PopData? Offer => Shop.luckystickerPopData;

    protected override void Forget() => Shop.luckystickerPopData = null;
}
