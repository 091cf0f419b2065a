/*
 * Switches between three pages: waiting, the funds on offer, and the fund the player owns.
 * ShowAlert either shows what Player knows or waits for a reply, and TakeResult turns each result
 * code into the next page. On the offer page MovePoint chooses a fund, and m_MoveIndex then
 * decides both the steps on view and Price. A tap on buy or collect brings up the waiting page,
 * and the result that arrives moves on from there.
 */
namespace Game.Commerce.Offers;

/// <summary>A fund, bought with diamonds, pays in steps that are collected one after another.</summary>
public class FundInfo_pre : AlertBase
{
    public Node WaitAnim = null!, BeforeBuy = null!, AfterBuy = null!;
    public Node NotEnoughDiam = null!;
    public Label Diamonds = null!;

    /// <summary>The price of each fund, and the mark of the one on show.</summary>
    public Label[] BeforeBuyGens = [];

    public Node[] BeforeBuyEff = [];
    public FundStep[] BeforeBuySteps = [], AfterBuySteps = [];

    int m_MoveIndex;
    bool m_IfAlertWait;

    /// <summary>
    /// 0 when there is no price at that position.
    /// </summary>
    int Price => Player.V_BeforeFundDiam.ElementAtOrDefault(m_MoveIndex);

    /// <param name="Parameter">"1" shows what is known, "0" waits for it.</param>
    protected override void ShowAlert(string Parameter)
    {
        m_IfAlertWait = Parameter == "0";
        if (m_IfAlertWait)
            Show(WaitAnim);
        else
            ShowKnown();
    }

    void ShowKnown()
    {
        if (Player.V_IfBufFund)
            ShowOwned();
        else
            ShowOffered();
    }

    void ShowDiamonds() => Diamonds.Text = $"{Player.V_GetNowDaim}";

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.GetFundResultt, EM_GAMEEVENT.PlayerInfoChange);
        ShowDiamonds();
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.PlayerInfoChange)
            ShowDiamonds();
        else
            TakeResult(Parameter1);
    }

    void TakeResult(string? result)
    {
        // While the popup waits for its first data only "3" counts, and it ends that wait.
        // Afterwards "0" closes, "1" marks a step as collected and "2" completes a purchase. Any
        // other pairing is ignored.
        switch (m_IfAlertWait, result)
        {
            case (true, "3"):
                m_IfAlertWait = false;
                ShowKnown();
                break;
            case (false, "0"):
                OnClickClose();
                break;
            case (false, "1"):
                AfterBuySteps.ElementAtOrDefault(Player.V_BuyFundCollectMax)?.Mark(collected: true, ready: false);
                Show(AfterBuy);
                break;
            case (false, "2"):
                // Price still belongs to the fund on show, so the diamonds come off by
                // m_MoveIndex. This is where they are taken, not at the tap.
                Player.F_ChangePlayerDiam(-Price);
                ShowOwned();
                break;
        }
    }

    void Show(Node page)
    {
        foreach (Node one in (Node[])[WaitAnim, BeforeBuy, AfterBuy])
            one.SetActive(one == page);
    }

    void ShowOffered()
    {
        // Zip stops at the shorter list, so surplus labels keep their text.
        foreach ((Label label, int price) in BeforeBuyGens.Zip(Player.V_BeforeFundDiam))
            label.Text = $"{price}";
        // Starts at the third fund; with only two, 2 wraps round to the first.
        MovePoint(2);
        Show(BeforeBuy);
    }

    /// <param name="index">Of a fund; one beyond either end is the fund at the other.</param>
    public void MovePoint(int index)
    {
        int count = Player.V_BeforeFundId.Count;
        if (count == 0)
            return;
        // The remainder of a negative number is negative in C#, hence the added count: with three
        // funds, -1 gives 2, and 3 gives 0.
        m_MoveIndex = (index % count + count) % count;
        Fill(BeforeBuySteps, Player.F_GetBeforeBuyFundDic(Player.V_BeforeFundId[m_MoveIndex]) ?? [], Player.V_BeforeFundId[m_MoveIndex]);
        for (int i = 0; i < BeforeBuyEff.Length; i++)
            BeforeBuyEff[i].SetActive(i == m_MoveIndex);
    }

    static void Fill(FundStep[] views, List<LevelDB.FundInfo> steps, int fund)
    {
        // The first view's picture ends in 1 and all others in 2: fund 7 asks for "7_1", then
        // "7_2" each time. Views beyond the last step get null and hide.
        for (int i = 0; i < views.Length; i++)
            views[i].Refresh(steps.ElementAtOrDefault(i), $"{fund}_{(i == 0 ? 1 : 2)}");
    }

    public void OnClickBuy()
    {
        if (Player.V_GetNowDaim >= Price)
            Show(WaitAnim);
        else
            NotEnoughDiam.SetActive(true);
    }

    public void OnclickCloseBuyDiam() => NotEnoughDiam.SetActive(false);

    public void OnclickBuyDiam() => OnClickClose();

    void ShowOwned()
    {
        Fill(AfterBuySteps, Player.V_BuyFundList, Player.V_BuyFundId);
        // Collected steps are looked up by position from 0, and V_BuyFundCollectMax is the one
        // position that may show its button.
        for (int i = 0; i < AfterBuySteps.Length; i++)
            AfterBuySteps[i].Mark(Player.V_BuyFundCollect.Contains(i), ready: i == Player.V_BuyFundCollectMax);
        Show(AfterBuy);
    }

    /// <summary>Waits for the coins of the step whose turn it is; only that one has a button.</summary>
    public void OnClickCollect() => Show(WaitAnim);
}
