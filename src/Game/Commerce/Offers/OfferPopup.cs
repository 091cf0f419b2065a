namespace Game.Commerce.Offers;

/// <summary>One of the offers that come with the replies of lobby and spins. It waits for its pictures, then shows itself.</summary>
public abstract class OfferPopup : PicturedOffer
{
    const string Folder = "special/";

    /// <summary>Everything; hidden until the pictures are there.</summary>
    public Node view = null!;

    /// <summary>The offer; without one the popup closes.</summary>
    protected abstract ShopDB.PopData? Offer { get; }

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.ActiveOk2);
        view.SetActive(false);
        if (Offer is not { } offer)
        {
            Close();
            return;
        }
        loadingAnim?.SetActive(true);
        ShowPictures(new(Folder, offer.bg), new(Folder, offer.btn), () =>
        {
            ShowInfo(offer);
            view.SetActive(true);
        });
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.ActiveOk2)
            Invoke(nameof(CancelSendDesc2), 5);
        else
            base.HandleEvent(EventId, Parameter1, Parameter2);
    }

    /// <summary>Puts button and texts to their places.</summary>
    protected virtual void ShowInfo(ShopDB.PopData offer) => PlaceButton(new(offer.btnp.X, offer.btnp.Y), new(offer.btnp.Z, offer.btnp.W));

    /// <summary>Closes without what follows when the player closes it.</summary>
    public override void F_ClosedAlert() => Close();
}
