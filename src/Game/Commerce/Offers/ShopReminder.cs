namespace Game.Commerce.Offers;

/// <summary>Leads to a tab of the shop.</summary>
public abstract class ShopReminder(string name, int tab) : Reminder(name)
{
    public override void OnClickGoto()
    {
        Popups.F_PutToNextAlert(EM_AlertStyle.ShopNew2, $"0&{tab}");
        if (Offer is { isFollowed: true })
            Forget();
        else
            Offer?.isFollowed = true;
        Close();
    }
}
