namespace Game.Commerce;

/// <summary>What came of a purchase: its receipt, or why there is none yet. What else it brought follows in popups of its own.</summary>
public class ShopPayEnd_pre : AlertBase
{
    /// <summary>Paid; not paid; the server is asked again; the server can't be reached.</summary>
    public Node SucessObj = null!, CancelObj = null!, TryObj = null!, FailsObj = null!;

    public Label BuyCoins = null!, FirstBuyStr = null!, FirstBuyNum = null!, TotalNum = null!, VipExp = null!;
    public VipProgress VipExpObj = null!;
    public Clip? GetCollectAudioClip;

    bool HasOpen, m_isClosed;

    static DBManager Data => m_ControlMgr.m_DBMgr;
    static ShopDB Purchase => Data.m_ShopDB;

    protected override void ShowAlert(string Parameter)
    {
        if (HasOpen)
            return;
        HasOpen = true;
        Node shown = Parameter switch
        {
            "try" => TryObj,
            "Received" => FailsObj,
            _ => Parameter == "false" || Purchase.V_GetGold < 1 ? CancelObj : SucessObj,
        };
        foreach (Node view in (Node[])[SucessObj, CancelObj, TryObj, FailsObj])
            view.SetActive(view == shown);
        if (shown == SucessObj)
            ShowReceipt();
    }

    void ShowReceipt()
    {
        bool isFirst = Purchase.V_FirstBuy >= 1;
        BuyCoins.Text = $"{Purchase.V_NorGold:n0}";
        FirstBuyStr.Text = Data.F_GetStrById(isFirst ? 30032 : 30034);
        FirstBuyNum.Text = $"{(isFirst ? Purchase.V_FirstBuy : Purchase.V_VipBonus):n0}";
        TotalNum.Text = $"{Purchase.V_GetGold:n0}";
        VipExp.Text = $"{(long.TryParse(Data.m_VipDB.V_VipInfo.VipAddExp, out long points) ? points : 0):n0}";
        VipExpObj.Refresh();
        m_ControlMgr.m_SoundMgr.F_PlayNewAudioClip(GetCollectAudioClip);
    }

    public void OnClickContactUs() => m_ControlMgr.m_PhoneHelper.F_SendEmail();

    public override void OnClickClose()
    {
        if (m_isClosed)
            return;
        m_isClosed = true;
        bool isNewVipLevel = SucessObj.ActiveSelf && Data.m_VipDB.V_VipInfo.VipLvUp;
        m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.slotsResultOk3);
        Close(EM_AlertRetVal.OK);
        if (isNewVipLevel)
            m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.VipShowInfo, "1", priority: true);
        Purchase.CheckPurchasePropReword();
        Purchase.CheckAmazingCards();
    }
}
