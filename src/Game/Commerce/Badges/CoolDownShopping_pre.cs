namespace Game.Commerce.Badges;

/// <summary>A purchase for a limited time.</summary>
public class CoolDownShopping_pre() : CountdownBadge(EM_ActiveType.TimePurchase)
{
    /// <summary>There is something to show.</summary>
    public bool IsActive
    {
        get
        {
            LookUp();
            return HasPicture;
        }
    }

    public void OnClickColl() => Popups.F_ShowAlert(EM_AlertStyle.ActiveInfoBox, "TimePurchase");
}
