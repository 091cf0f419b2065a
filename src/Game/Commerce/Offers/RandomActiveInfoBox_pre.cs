using System.Numerics;

namespace Game.Commerce.Offers;

/// <summary>An offer or a gift out of the blue. It is fetched when the popup opens; what doesn't come in ten seconds isn't shown.</summary>
public class RandomActiveInfoBox_pre : PicturedOffer
{
    const int Pack = 1, PiggyBank = 2, News = 3, Gift = 4, GiftAndNews = 5;

    public Label Coins = null!, Price = null!;
    public TouchArea CloseBox = null!;

    /// <summary>Everything; hidden until the pictures are there.</summary>
    public Node RactObj = null!;

    /// <summary>Seconds after a press in which another doesn't count.</summary>
    public float ClickTime = 2;

    bool HasClickOnce;
    float ClickTimeGo;

    static SettingDB.ActivityInfo2 Offer => SettingDB.m_RActiveInfo;

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.ActiveOk2);
        Phone.canReLoad = false;
        Settings.F_GetRandomAct(Phone.waitPar);
        Invoke(nameof(OnClickClose), 10);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.ActiveOk2)
            ShowActiveInfo();
        else
            base.HandleEvent(EventId, Parameter1, Parameter2);
    }

    void ShowActiveInfo()
    {
        if (int.TryParse(Offer.Id, out int id))
            Announce(id);
        if (Offer.type == Pack)
            Phone.F_InitShopItem(Offer.Pid);
        PlaceButton(new(2000, 2000), new(Offer.GotoInfo.X, Offer.GotoInfo.Y));
        CloseBox.Size = new(Offer.CloseInfo.Z, Offer.CloseInfo.W);
        if (Offer.type is Pack or PiggyBank or Gift or GiftAndNews)
            Write(Coins, Offer.CoinsInfo, FunctionUtil.Grouped(Offer.Coins));
        if (Offer.type is Pack or PiggyBank)
            Write(Price, Offer.PriceInfo, "$ " + Offer.Price);
        ShowPictures(ActiveInfoBox_pre.PromotionPicture(Offer.ActiveImgAdd), ActiveInfoBox_pre.PromotionPicture(Offer.GotoImgAdd), () =>
        {
            CancelInvoke(nameof(OnClickClose));
            ShowPropMore(Offer.propDetails);
            RactObj.SetActive(true);
        });
    }

    static void Write(Label label, Vector4 layout, string text)
    {
        (label.Text, label.TextSize) = (text, layout.W);
        label.Node.Position = new(layout.X, layout.Y, -2);
    }

    protected override void OnFrame() => HasReached(ref HasClickOnce, ref ClickTimeGo, ClickTime);

    public override void OnClickGoto()
    {
        if (HasClickOnce)
            return;
        (HasClickOnce, CanClickColse) = (true, false);
        if (Offer.type is >= PiggyBank and <= GiftAndNews)
            F_ClosedAlert();
        if (Offer.type == Pack && int.TryParse(Offer.Id, out int id) && Coins.Text != "")
            BuyOffer(Offer.Pid, id);
        else if (Offer.type == PiggyBank)
        {
            Popups.F_ShowAlert(EM_AlertStyle.PigCoins);
            Phone.GetEventTrack("click_pig", "CLICK", "UI", 1);
        }
    }

    /// <summary>A gift is the player's, whichever way he leaves.</summary>
    void CollectGift()
    {
        if (Offer.type is not (Gift or GiftAndNews) || Coins.Text == "")
            return;
        long coins = Number(Offer.Coins);
        (Offer.type, Coins.Text) = (0, "");
        Post("getRb", (xml, document) =>
        {
            if (!Reply.Open(xml, document, out Reply root))
                TellIfLost();
            else if (root["result"].IsTrue("suc"))
                GainCoins(coins);
        });
    }

    public void OnclickBuyDiam()
    {
        OnClickClose();
        Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, "2");
    }

    /// <summary>A reply that is still on its way is dropped.</summary>
    public override void OnClickClose()
    {
        Settings.StopRandomCallBack = true;
        F_ClosedAlert();
        Offer.type = 0;
    }

    public override void F_ClosedAlert()
    {
        CollectGift();
        Slots.RandomActivityOnce = true;
        Slots.EndActivity();
        Race.M_RandomActivityType = "";
        Close();
    }
}
