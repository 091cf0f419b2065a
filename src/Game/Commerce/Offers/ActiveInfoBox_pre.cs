/*
 * Shows one promotion from Settings.m_ActiveInfo and keeps it in m_activeInfo for its whole life.
 * ShowAlert has to come before OnStart: it chooses the promotion and fills in a pack's texts, and
 * OnStart goes no further without one. OnStart then writes the remaining texts and picks the
 * layout, the server's pictures or a built-in ground. OnFrame runs the clock and ends the popup
 * with it. Closing runs through OnClickClose, which may offer a video first, except where
 * ShowAlert finds no promotion and closes directly.
 */
using System.Numerics;

namespace Game.Commerce.Offers;

/// <summary>One of the server's promotions: on its own pictures, or as a pack on one of three built-in grounds.</summary>
public partial class ActiveInfoBox_pre : PicturedOffer
{
    /// <summary>
    /// The BtnType that asks for the server's pictures; any other value gets the built-in layout.
    /// </summary>
    const int OnPictures = -1;
    /// <summary>
    /// A TimePos of exactly this value means that the promotion has no clock.
    /// </summary>
    static readonly Vector2 s_noCountdown = new(99999, 99999);

    public Node propMoreCompomentPos = null!;

    /// <summary>Leaves the VIP points out and moves price and button together.</summary>
    public bool isNewLayout = true;

    /// <summary>The veil of a purchase.</summary>
    public Node loading = null!;

    /// <summary>Coins and price of a timed purchase.</summary>
    public Label TimeCoins = null!, TimePrice = null!;

    /// <summary>Up to which bet double wins hold.</summary>
    public Label BetLimit = null!;

    /// <summary>Texts and button of a pack or the piggy bank.</summary>
    public Node VipPointAndCoinsTf = null!, btnGoContent = null!, priceContent = null!;

    public Label VipPoint2 = null!, Coins2 = null!, Coins3 = null!, Price2 = null!;
    public TweenScale btnTwScale = null!;
    public TouchArea CloseBox = null!;

    /// <summary>The countdown, and its digits.</summary>
    public Node CloseTime = null!;

    public Label CloseTimeLabel = null!;

    /// <summary>The built-in layout with its grounds, and the one of pictures.</summary>
    public Node FirstBuyObj = null!, FirstPay30000 = null!, FirstPay60000 = null!, FirstPay90000 = null!, OtherObj = null!;

    /// <summary>Takes the place of all else when the player can't pay with diamonds.</summary>
    public Node NotEnoughDiam = null!;

    readonly Countdown m_countdown = new();
    SettingDB.ActivityInfo? m_activeInfo;
    bool CloseAd;

    protected override Node Veil => loading;
    protected override bool HearsBack => !loading.ActiveSelf;

    /// <param name="Parameter">The promotion's place from 0, or "TimePurchase".</param>
    protected override void ShowAlert(string Parameter)
    {
        // A second call must not swap the promotion under a popup that is already filled.
        if (m_activeInfo != null)
            return;
        // Opened by name, the popup looks its place up in the settings and owes the player a video
        // on closing, unless the purchase succeeds.
        CloseAd = Parameter == "TimePurchase";
        string place = CloseAd ? Settings.F_GetDoubleIndex((int)EM_ActiveType.TimePurchase) : Parameter;
        // Places count from 0 but the keys from 1, so "0" reads entry 1. Text that is no number,
        // or a place without an entry, gives null and closes the popup.
        m_activeInfo = int.TryParse(place, out int index) ? Settings.m_ActiveInfo.GetValueOrDefault(index + 1) : null;
        if (m_activeInfo is not { } promotion)
        {
            Close(EM_AlertRetVal.Cancel);
            return;
        }
        btnGoContent.SetActive(HasOwnButton(promotion));
        // A randomPurchases outside the list matches nothing, and the pack's texts then stay as
        // they were.
        if (promotion.type == Pack && Settings.m_aPurchases.ElementAtOrDefault(promotion.randomPurchases) is { } pack)
            ShowPack(pack.pid, $"{pack.price}", $"{pack.value:n0}", $"{pack.vippo:n0}");
        if (promotion.type == PiggyBank && PiggyOffer.Read(promotion.piggy) is { } pig)
        {
            Coins3.Text = "SAVED $" + pig.Saved;
            ShowPack(pig.Pid, pig.Price, "TOTAL $" + pig.Total, pig.VipPoints);
        }
        ShowPropMore(promotion.propDetails, promotion.type == TimedPurchase ? -150.76f : 0, propMoreCompomentPos);
    }

    static bool HasOwnButton(SettingDB.ActivityInfo promotion) => promotion.type is Pack or PiggyBank;

    /// <summary>
    /// Writes the product into the promotion itself, the same object that Settings holds. OnStart
    /// and the button's Pack case read it there, so this has to run before them.
    /// </summary>
    void ShowPack(string pid, string price, string coins, string vipPoints)
    {
        (m_activeInfo!.Pid, Price2.Text, Coins2.Text) = (pid, "ONLY $" + price, coins);
        VipPoint2.Text = isNewLayout ? "" : "VIP Points +" + vipPoints;
        if (!isNewLayout)
            return;
        btnGoContent.Position = btnGoContent.Position with { Y = 89.8f };
        btnGoContent.Scale = new(0.9f);
        priceContent.Position = priceContent.Position with { Y = 143.7f };
        btnTwScale.To = new(0.95f);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.ActiveOk);
        if (m_activeInfo is not { } promotion)
            return;
        if (int.TryParse(promotion.Id, out int id))
            Announce(id);
        // Only the first entry of ActType counts here, while the test for double wins below
        // accepts it at any position.
        if (promotion.ActType is [(int)EM_ActiveType.Shop, ..])
            Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, "0", priority: true);
        // Pid is used only where info is null; an empty string prepares no product.
        if ((promotion.info ?? promotion.Pid) is { Length: > 0 } product)
            Phone.F_InitShopItem(product);
        if (promotion is { type: TimedPurchase, TimeCoins: not "", TimePrice: not "" })
            (TimeCoins.Text, TimePrice.Text) = (FunctionUtil.Grouped(promotion.TimeCoins), "$ " + promotion.TimePrice);
        if (promotion.ActType.Contains((int)EM_ActiveType.WinDouble))
            BetLimit.Text = $"ON BETS UP TO\n{FunctionUtil.Grouped(promotion.TimeCoins)} A LINE";
        // OnFrame looks at this node, so hiding the clock also keeps the popup from ending by
        // time.
        CloseTime.SetActive(promotion.TimePos != s_noCountdown);
        if (promotion.BtnType == OnPictures)
            ShowOnPictures(promotion);
        else
            ShowBuiltIn(promotion);
    }

    /// <summary>Nobody waits for a promotion's ground: without it the popup goes, and it is there the next time. A missing button comes by itself.</summary>
    void ShowOnPictures(SettingDB.ActivityInfo promotion)
    {
        ServerPicture back = PromotionPicture(promotion.ActiveImgAdd), button = PromotionPicture(promotion.GotoImgAdd);
        // Asked for before the check of IsStored, so a missing ground is requested even though the
        // popup closes right after.
        ServerPicture.Fetch(this, [back, button], () =>
        {
            // Packs and the piggy bank show btnGoContent instead, and a picture would give them a
            // second button.
            if (!HasOwnButton(promotion))
                button.ShowInPopup(btnImg);
        });
        if (!back.IsStored)
        {
            OnClickClose();
            return;
        }
        back.ShowInPopup(backImg);
        // GotoInfo carries four numbers: X and Y are the place, used for the button and for a
        // pack's texts alike so that they stay together, and Z and W go to PlaceButton as a pair
        // of their own.
        Vector2 place = new(promotion.GotoInfo.X, promotion.GotoInfo.Y);
        PlaceButton(new(promotion.GotoInfo.Z, promotion.GotoInfo.W), place);
        VipPointAndCoinsTf.Position = new(place, -5);
        CloseBox.Size = new(promotion.CloseInfo.Z, promotion.CloseInfo.W);
        if (CloseTime.ActiveSelf)
            CloseTime.Position = new(promotion.TimePos, -2);
    }

    public static ServerPicture PromotionPicture(string address) => new("active/", address);

    void ShowBuiltIn(SettingDB.ActivityInfo promotion)
    {
        OtherObj.SetActive(false);
        FirstBuyObj.SetActive(true);
        // BtnType 0 draws one of the three grounds at random. BtnType 1 goes by the text of Gold,
        // where "45000" shares the ground of "60000". Any other pair gives null, and no ground is
        // switched on.
        Node? ground = (promotion.BtnType, promotion.Gold) switch
        {
            (0, _) => ((Node[])[FirstPay30000, FirstPay60000, FirstPay90000])[World.Random.Next(3)],
            (1, "30000") => FirstPay30000,
            (1, "45000" or "60000") => FirstPay60000,
            (1, "90000") => FirstPay90000,
            _ => null,
        };
        ground?.SetActive(true);
    }

    protected override void OnFrame()
    {
        if (m_activeInfo is null || !CloseTime.ActiveSelf)
            return;
        CloseTimeLabel.Text = m_countdown.Of(m_activeInfo.CountTime);
        EndInTime(m_activeInfo.CountTime);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        // While the veil is up a purchase is under way, and closing now would cut it off; the
        // event is then dropped.
        if (EventId != EM_GAMEEVENT.ActiveOk)
            base.HandleEvent(EventId, Parameter1, Parameter2);
        else if (!loading.ActiveSelf)
            OnClickClose();     // the promotions have been replaced
    }

    protected override void EndPurchase(string? result)
    {
        // This can only clear the flag. After "Success" no video is offered; any other result
        // leaves the choice of ShowAlert as it was.
        CloseAd &= result != "Success";
        OnClickClose();
    }

    public override void OnClickClose()
    {
        // Comes before Close, while the popup is still open.
        if (CloseAd)
            OfferVideo();
        Close(EM_AlertRetVal.Cancel);
        if (m_activeInfo?.type == Like)
            Facebook.F_CheckIsLike();
    }
}
