namespace Game.Commerce.Offers;

/// <summary>Sells nothing itself, but leads somewhere. It comes again until it was closed, and automatic spins don't wait for the player.</summary>
public abstract class Reminder(string name) : OfferPopup
{
    protected abstract void Forget();

    protected override void OnStart()
    {
        base.OnStart();
        CloseInAutoSpins();
    }

    public override void OnClickClose()
    {
        Log.Info($".......... {name} ");
        Forget();
        Close();
    }
}
