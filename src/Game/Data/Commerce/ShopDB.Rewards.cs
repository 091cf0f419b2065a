namespace Game.Data.Commerce;

/// <summary>What a purchase brought besides coins is shown in popups of its own.</summary>
public partial class ShopDB
{
    public bool _hadCheckPremiumBonus;

    /// <summary>The purchase, or the chest, shows its card pack itself; the chain after a spin leaves it alone.</summary>
    public bool HasPayAmazingCards;

    /// <summary>At most once in a run.</summary>
    /// <param name="atOnce">Before whatever else waits to be told.</param>
    public bool CheckPremiumBonus(bool atOnce = false)
    {
        if (_hadCheckPremiumBonus || premiumBonus is null)
            return false;
        Popups.F_ShowAlert(EM_AlertStyle.PremiumDaily, priority: atOnce);
        return _hadCheckPremiumBonus = true;
    }

    public bool CheckPurchasePropReword(bool atOnce = false)
    {
        if (Boosters.purchaseRewordProps.Count > 0)
            Popups.F_ShowAlert(EM_AlertStyle.PurchasePropReword, priority: atOnce);
        return true;
    }

    public bool CheckAmazingCards(bool atOnce = false)
    {
        if (Player.AmazingCards_CardBox_card.Count > 0)
            Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_CardBox, "from purchasing", priority: atOnce);
        return true;
    }

    /// <summary>The VIP level, then the boosters, then the cards: each goes before the one asked for last.</summary>
    public void TellExtras()
    {
        CheckAmazingCards(atOnce: true);
        CheckPurchasePropReword(atOnce: true);
        if (Vip.HasNewLevel)
            Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, "1", priority: true);
    }

    /// <summary>For the wheels, whose own windows tell first what was won.</summary>
    public void AlertCheck()
    {
        HasPayAmazingCards = true;
        CheckPremiumBonus();
        CheckPurchasePropReword();
        CheckAmazingCards();
    }
}
