namespace Game.Data.Commerce;

/// <summary>What a purchase brought besides coins is shown in popups of its own.</summary>
public partial class ShopDB
{
    public bool _hadCheckPremiumBonus;

    /// <summary>The purchase shows its card pack itself; the chain after a spin leaves it alone.</summary>
    public bool HasPayAmazingCards;

    public bool CheckPremiumBonus() => false;

    public bool CheckPurchasePropReword() => true;

    public bool CheckAmazingCards() => true;

    public void AlertCheck() { }
}
