using System.Numerics;
using Game.Commerce.Props;
using Game.Net;

namespace Game.Commerce;

/// <summary>
/// A popup that sells: it starts a purchase, waits for the store behind a veil, and goes when the purchase has been looked at,
/// whatever came of it.
/// </summary>
public abstract class PurchasePopup : AlertBase
{
    /// <summary>Seconds that a veil waits for a store that doesn't answer.</summary>
    public const float StorePatience = 122;

    /// <summary>The block for the boosters that come with the offer.</summary>
    public Template? propMoreCompomentPrefab;

    protected Node? propMoreCompomentObj;

    /// <summary>Covers the popup while it waits.</summary>
    protected virtual Node? Veil => null;

    /// <summary>Some offers stay when the back button is pressed during their purchase.</summary>
    protected bool CanClickColse = true;

    protected virtual bool HearsBack => CanClickColse;

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.CheckPay, EM_GAMEEVENT.PayOver);
        Audio.PlaySound("popup-open");
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Phone.canReLoad = true;
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId != EM_GAMEEVENT.EscCloseAlert || HearsBack)
            base.HandleEventMsg(EventId, Parameter1, Parameter2);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.PayOver)
            DisableLoading();
        if (EventId == EM_GAMEEVENT.CheckPay)
            EndPurchase(Parameter1);
    }

    /// <param name="result">"Success", "False", or nothing after boosters.</param>
    protected virtual void EndPurchase(string? result) => OnClickClose();

    /// <summary>Nothing happens without a product.</summary>
    /// <param name="type">One of <see cref="PurchaseKind"/>, or the number of a promotion.</param>
    protected void Buy(string? pid, int type)
    {
        if (string.IsNullOrEmpty(pid))
            return;
        Veil?.SetActive(true);
        CancelInvoke(nameof(DisableLoading));
        Invoke(nameof(DisableLoading), StorePatience);
        Phone.F_BuyItem(pid, type: type);
    }

    /// <summary>Buys, and counts the press.</summary>
    protected void BuyOffer(string? pid, int type, string track = "buy_activies")
    {
        Buy(pid, type);
        Phone.GetEventTrack(track, "CLICK", "BUY", 1);
    }

    /// <summary>An offer whose countdown has reached 0 goes. A purchase that has begun counts.</summary>
    protected void EndInTime(float left)
    {
        if (left <= 0 && Veil is not { ActiveSelf: true })
            Close(EM_AlertRetVal.Cancel);
    }

    public virtual void DisableLoading()
    {
        CancelInvoke(nameof(DisableLoading));
        Veil?.SetActive(false);
    }

    /// <summary>Tells the partners of the offer. They hear of it again unless it stays open for five seconds.</summary>
    protected void Announce(int type)
    {
        Phone.SendDesc(type);
        Invoke(nameof(CancelSendDesc2), 5);
    }

    public void CancelSendDesc2() => Phone.CancelCloseShop();

    /// <summary>Puts the offer's boosters below it.</summary>
    protected void ShowPropMore(List<PropDetail>? props, float y = -312.77f, Node? parent = null)
    {
        propMoreCompomentObj?.Destroy();
        propMoreCompomentObj = PropMoreCompoment_pre.Show(this, propMoreCompomentPrefab, props, new Vector2(0, y), parent: parent);
    }

    /// <summary>False when none is due.</summary>
    protected static bool ShowShopInterstitial()
    {
        if (!Phone.shopInterstitial)
            return false;
        Phone.shopInterstitial = false;
        Phone.ClickAdType = PhoneHelper.AdType_shopinterstitial_14;
        DB.m_SDKCtrl.ShowInterstitialVideo(false);
        return true;
    }

    protected static void OfferVideo()
    {
        if (Player.HasFirstNoOffersYesAD && Phone.IsADCloseBuy == "true")
            Popups.F_ShowAlert(EM_AlertStyle.BackToLobbyAd, "closebuy");
    }
}
