/*
 * Handles three gifts: free coins, the sticker prize and the month card's daily coins. Each button
 * goes through AskFor, which refuses a second request while one is pending and hands a good reply
 * to the gift's own handler. The handlers bring the coins and the Shop data up to date even when
 * the view is gone, and touch its nodes only while it exists. The Check methods and ShowMonthCard
 * then redraw from the Shop data, which is the state they share.
 */
using Game.Commerce.Props;
using Game.Lobby;

namespace Game.Commerce;

/// <summary>What the shop gives away: free coins, the prize for lucky stickers, and the daily coins of the month card.</summary>
public partial class ShopNew2_pre
{
    /// <summary>Where the stickers stand on their bar.</summary>
    static readonly float[] s_stickerPlaces = [0.22f, 0.447f, 0.708f, 0.972f];

    public Node boxBig = null!;
    public Label label_boxBigReword = null!;

    /// <summary>The stickers' box, with "Icon", "Active" and "Cd" in it.</summary>
    public Node boxSmall = null!;

    public Label label_boxSamllCD = null!, luckyStateTips = null!;
    public Slider luckyBar = null!;
    public Node[] barPoints = [], barPointsAnim = [];
    public Template luckyStickerAlertPrefab = null!;

    /// <summary>The month card, and the cover on its button while there is nothing to collect.</summary>
    public Node MonthPlane = null!, NoMonthButtom = null!;

    public Label MonthLabel = null!, MonthButtomLabel = null!;

    /// <summary>Shows while a gift is asked for.</summary>
    public Node CoinsLoading2 = null!;

    /// <summary>
    /// The value last drawn on the bar, where 1 stands for four stickers. The next move starts from
    /// it.
    /// </summary>
    float _curLuckyProgess;
    readonly Countdown m_stickerCountdown = new(Countdown.DaysBegun);
    /// <summary>
    /// Set by CheckSmallbox while the wait is above 0 and below Countdown.Day; only then does
    /// OnFrame rewrite the label.
    /// </summary>
    bool smallBoxCountDown;
    Move? m_stickerMove;
    Alert_LuckySticker_pre? _curInstantiateAlert;

    /// <summary>
    /// Asks for a gift. The server has paid it by then, so its result counts also when the shop has closed; until then it waits in its place.
    /// </summary>
    void AskFor(string action, Action<Reply> take)
    {
        // The loading node doubles as the lock: a press while a reply is pending is dropped,
        // whichever gift it is for.
        if (CoinsLoading2.ActiveSelf)
            return;
        CoinsLoading2.SetActive(true);
        Post(action, (xml, document) =>
        {
            // The reply can outlive the shop, so its node is touched only while the shop exists;
            // the handler below runs either way.
            if (this.Exists())
                CoinsLoading2.SetActive(false);
            if (Reply.Open(xml, document, out Reply root))
                take(root["result"]);
            else
            {
                TellIfLost(onTop: this.Exists());
                if (Web.IsRefused)
                    Shop.F_GetShopInfo();       // he has collected it elsewhere
            }
        });
    }

    static void AddCoins(long coins)
    {
        // The sticker prize calls these two steps apart, because its count waits for the alert.
        TakeIn(coins);
        CountWin(coins);
    }

    void CheckBigBoxState()
    {
        // An empty or unreadable amount means that no gift waits, and leaves coins at 0.
        bool waits = long.TryParse(Shop.V_ShopCoins, out long coins);
        boxBig.SetActive(waits);
        label_boxBigReword.Text = $"{coins:n0} Coins";
        if (waits)
            return;
        Settings.hasMallFreeCoins = false;
        Send(EM_GAMEEVENT.RefreshPropPerformance);
    }

    public void OnClicCollectBig()
    {
        if (!string.IsNullOrEmpty(Shop.V_ShopCoins))
            AskFor("getMallFreeCoins", TakeFreeCoins);
    }

    void TakeFreeCoins(Reply result)
    {
        (Shop.V_ShopCoins, Shop.hasCollectCoins) = ("", "false");
        // The gift has been cleared before this check, so the box also goes when the reply brings
        // no coins.
        if (result.IsTrue("suc") && result.Read("gold", out long coins))
        {
            AddCoins(coins);
            Phone.CallZumiAnalysislog("T0G",
                $"U:{Player.V_UserId}|M:0|G:{Machine?.Id ?? 0}|E:12|I:0|C:{coins}|A:{Player.V_GetNowPoint}|O:0");
        }
        ScenceView.AskSoon();       // without its banner for them
        if (this.Exists())
            CheckBigBoxState();
    }

    void CheckSmallBoxState()
    {
        CheckSmallbox();
        bool isWon = Shop.luckySticker.status != 0;
        boxSmall.Find("Icon")?.SetActive(!isWon);
        boxSmall.Find("Active")?.SetActive(isWon);
        if (isWon)
        {
            boxSmall.Find("Cd")?.SetActive(false);
            // A won set fills its bar from empty again: with 4 stickers it runs from 0 to 1.
            _curLuckyProgess = 0;
        }
        CheckLuckyProgess(needShowAnim: false);
    }

    /// <summary>The time that is left for the next sticker.</summary>
    public void CheckSmallbox()
    {
        float left = Shop.luckySticker.leftTime;
        boxSmall.Find("Cd")?.SetActive(left > 0);
        smallBoxCountDown = left is > 0 and < Countdown.Day;
        label_boxSamllCD.Text = m_stickerCountdown.Of(left);
    }

    protected override void OnFrame()
    {
        if (smallBoxCountDown)
            label_boxSamllCD.Text = m_stickerCountdown.Of(Shop.luckySticker.leftTime);
    }

    void CheckLuckyProgess(bool needShowAnim)
    {
        ShopDB.LuckySticker stickers = Shop.luckySticker;
        luckyStateTips.Text = stickers.num != 0 ? $"YOUR CURRENT PRIZE: {stickers.currentReward:n0}" : "START COLLECTING YOUR LUCKY STICKER!";
        // Two moves at once would both write the bar. The stopped one leaves its last value as the
        // start of the next.
        m_stickerMove?.Stop();
        // Each sticker is worth a quarter. With 3 the bar heads for 0.75, which passes the places
        // 0.22, 0.447 and 0.708 but not 0.972. The points are checked at every value, so they
        // light up as the bar passes them.
        m_stickerMove = Node.Vary(_curLuckyProgess, stickers.num * 0.25f, 1, value =>
        {
            luckyBar.Value = _curLuckyProgess = value;
            for (int i = 0; i < barPoints.Length; i++)
                CheckPoint(i, isNew: needShowAnim && stickers.num == i + 1);
        });
    }

    void CheckPoint(int index, bool isNew)
    {
        // There are four places, so barPoints must not hold more than four nodes.
        bool reached = luckyBar.Value > s_stickerPlaces[index];
        // Points that are old or not reached simply switch. A new one goes through Stick, which
        // must start once although the bar calls here repeatedly: first the active arrival, then
        // the active point keeps it from starting again.
        if (!reached || !isNew)
            barPoints[index].SetActive(reached);
        else if (barPointsAnim.ElementAtOrDefault(index) is { ActiveSelf: false } arrival && !barPoints[index].ActiveSelf)
            StartRoutine(Stick(arrival, barPoints[index]));
    }

    static IEnumerator<Wait> Stick(Node arrival, Node sticker)
    {
        arrival.SetActive(true);
        yield return Wait.Seconds(1);
        arrival.SetActive(false);
        sticker.SetActive(true);
    }

    public void OnClicCollectSmall()
    {
        if (Shop.luckySticker.status == 1)
            AskFor("luckySticker", TakeStickerPrize);
    }

    void TakeStickerPrize(Reply result)
    {
        // Without a readable bonus nothing changes: no coins are added and the stickers stay as
        // they were.
        if (!result.Read("bonus", out long prize))
            return;
        Shop.TakeStickers(result);      // those that came when the set was full begin the next one
        // Credited before the alert opens, so the prize doesn't depend on it. CountWin follows
        // when the alert calls back, or at once when there is no shop left to show it in.
        TakeIn(prize);
        if (!this.Exists())
        {
            CountWin(prize);
            return;
        }
        // A tap would hide the layer on which the alert lies, so taps are off until the alert
        // calls back.
        bigMaskBtn.Enabled = false;
        _curInstantiateAlert = tipsRoot.AddRow<Alert_LuckySticker_pre>(luckyStickerAlertPrefab, z: -1);
        _curInstantiateAlert.ShowCall(prize, () =>
        {
            CountWin(prize);
            CheckSmallBoxState();
            bigMaskBtn.Enabled = true;
            tipsRoot.SetActive(false);
            Send(EM_GAMEEVENT.RefreshPropPerformance);
        });
        // Hides the four notes so that the alert has the layer to itself, and cancels a timed
        // close that a premium note may have left.
        ShowTips(null);
    }

    void ShowMonthCard()
    {
        // "get" means owned and "buy" means for sale; with any other type the plane is hidden.
        bool isOwned = Shop.ShopMonthBuy_type == "get";
        MonthPlane.SetActive(isOwned || Shop.ShopMonthBuy_type == "buy");
        // Only an owned card is covered when nothing is due; one for sale needs its button for
        // buying.
        NoMonthButtom.SetActive(isOwned && Shop.ShopMonthBuy_canGet != "true");
        MonthLabel.Text = isOwned ? $"Receive {Shop.ShopMonthBuy_coins:n0} every day, {Countdown.Days(Shop.ShopMonthBuy_days).ToLowerInvariant()} left"
            : $"Receive {Shop.ShopMonthBuy_value:n0} every day for 30 days";
        MonthButtomLabel.Text = isOwned ? "COLLECT" : $"${Shop.ShopMonthBuy_price}";
    }

    public void OnClickMonth()
    {
        if (Shop.ShopMonthBuy_type == "buy")
            BuyInShop(Shop.ShopMonthBuy_pid, PurchaseKind.Monthly);
        if (Shop.ShopMonthBuy_type != "get")
            return;
        AskFor("getMonthlyCoins", result =>
        {
            if (result.IsTrue("suc") && result.Read("gold", out long coins))
                AddCoins(coins);
            // The days are stored even when the shop has closed; the rest is for the view. With 5
            // days left the card stays owned but covered, with 0 the type becomes empty and the
            // plane goes.
            if (!result.Read("days", out Shop.ShopMonthBuy_days) || !this.Exists())
                return;
            (Shop.ShopMonthBuy_type, Shop.ShopMonthBuy_canGet) = (Shop.ShopMonthBuy_days > 0 ? "get" : "", "false");
            ShowMonthCard();
        });
    }
}
