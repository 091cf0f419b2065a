namespace Game.Commerce.Offers;

/// <summary>Sells nothing itself: it leads to a tab of the shop. It comes again until the player has closed it.</summary>
public abstract class ShopReminder(string name, int tab) : OfferPopup
{
    protected abstract void Forget();

    public override void OnClickGoto()
    {
        Popups.F_PutToNextAlert(EM_AlertStyle.ShopNew2, $"0&{tab}");
        Close();
    }

    public override void OnClickClose()
    {
        Log.Info($".......... {name} ");
        Forget();
        Close();
    }
}
