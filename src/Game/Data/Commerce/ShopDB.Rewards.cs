namespace Game.Data.Commerce;

/// <summary>What a purchase brought besides coins is shown in popups of its own.</summary>
public partial class ShopDB
{
    public bool _hadCheckPremiumBonus;

    /// <summary>The purchase, or the chest, shows its card pack itself; the chain after a spin leaves it alone.</summary>
    public bool HasPayAmazingCards;

    /// <summary>At most once in a run.</summary>
    public bool CheckPremiumBonus()
    {
        if (_hadCheckPremiumBonus || premiumBonus is null)
            return false;
        Show(EM_AlertStyle.PremiumDaily);
        return _hadCheckPremiumBonus = true;
    }

    public bool CheckPurchasePropReword()
    {
        if (Boosters.purchaseRewordProps.Count > 0)
            Show(EM_AlertStyle.PurchasePropReword);
        return true;
    }

    public bool CheckAmazingCards()
    {
        if (Player.AmazingCards_CardBox_card.Count > 0)
            Show(EM_AlertStyle.AmazingCards_CardBox, "from purchasing");
        return true;
    }

    public void AlertCheck()
    {
        HasPayAmazingCards = true;
        CheckPremiumBonus();
        CheckPurchasePropReword();
        CheckAmazingCards();
    }
}
