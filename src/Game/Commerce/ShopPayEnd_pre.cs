namespace Game.Commerce;

/// <summary>What came of a purchase: its receipt, or why there is none yet. What else it brought follows in popups of its own.</summary>
public class ShopPayEnd_pre : AlertBase
{
    /// <summary>Paid; not paid; the server is asked again; the server can't be reached.</summary>
    public Node SucessObj = null!, CancelObj = null!, TryObj = null!, FailsObj = null!;

    public Label BuyCoins = null!, FirstBuyStr = null!, FirstBuyNum = null!, TotalNum = null!, VipExp = null!;
    public VipProgress VipExpObj = null!;

    /// <summary>Says of a card that its coins come again.</summary>
    public Label EveryDay = null!;

    public Clip? GetCollectAudioClip;

    protected override void ShowAlert(string Parameter)
    {
        if (!Once())
            return;
        if (Parameter == "again")
            Shop.TakeReceipt();
        Node shown = Parameter switch
        {
            "try" => TryObj,
            "Received" => FailsObj,
            _ => Parameter == "false" || Shop.V_GetGold < 1 ? CancelObj : SucessObj,
        };
        foreach (Node view in (Node[])[SucessObj, CancelObj, TryObj, FailsObj])
            view.SetActive(view == shown);
        if (shown == SucessObj)
            ShowReceipt();
        if (shown == TryObj && Shop.IsTryingAgain)
            Hear(EM_GAMEEVENT.PayOver);
        else if (shown == TryObj)       // it was over before this could open
            Close();
    }

    /// <summary>The server was asked again, and there is an end to it, whatever it is.</summary>
    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => Close();

    void ShowReceipt()
    {
        bool isFirst = Shop.V_FirstBuy >= 1;
        BuyCoins.Text = $"{Shop.V_NorGold:n0}";
        FirstBuyStr.Text = Text(isFirst ? 30032 : 30034);
        FirstBuyNum.Text = $"{(isFirst ? Shop.V_FirstBuy : Shop.V_VipBonus):n0}";
        TotalNum.Text = $"{Shop.V_GetGold:n0}";
        EveryDay.Text = Shop.V_EveryDay;
        VipExp.Text = $"{(long.TryParse(Vip.V_VipInfo.VipAddExp, out long points) ? points : 0):n0}";
        VipExpObj.Refresh();
        Audio.F_PlayNewAudioClip(GetCollectAudioClip);
    }

    public void OnClickContactUs() => Phone.F_SendEmail();

    public override void OnClickClose()
    {
        if (!Once())
            return;
        bool isPaid = SucessObj.ActiveSelf;
        Send(EM_GAMEEVENT.slotsResultOk3);
        Close(EM_AlertRetVal.OK);
        if (isPaid)
            Shop.TellExtras();
    }
}
