using System.Globalization;

namespace Game.Lobby.Piggy;

/// <summary>The piggy bank: what has gathered in it, and the way to break it.</summary>
public class PigCoins_pre : ViewBase, AlertHandler, EventHandler
{
    const int PurchaseType = 30;

    /// <summary>Everything; hidden until the server has told what the pig holds.</summary>
    public Node All = null!;

    /// <summary>Covers the popup while it waits for server or store.</summary>
    public Node LoadingAdmin = null!;

    public Node normal = null!;
    public Node? super;
    public Label PigCoins = null!, PigPid = null!;
    public Label? PigCoinsSuper, PigPidSuper;

    /// <summary>By what the pig's coins are multiplied.</summary>
    public Node? MultObj;
    public Label? MultLable, PigX2;

    /// <summary>The pig, and how it breaks.</summary>
    public Node BtnPig = null!, BtnPigEff = null!;
    public TouchArea BoxPig = null!, BoxBuy = null!;
    public Node BeforeBuy = null!, AfterBuy = null!;

    public float m_DelayBuyTime = 4, m_DelayBuyEndTime = 6;

    LevelDB.PigInfo m_myPig = new();
    bool BuyPigFrist, m_IfPigEff;

    static DBManager Data => m_ControlMgr.m_DBMgr;
    static PhoneHelper Phone => m_ControlMgr.m_PhoneHelper;

    /// <param name="Parameter">"1" buys as soon as the price is known.</param>
    public void F_ShowAlert(string Parameter)
    {
        foreach (EM_GAMEEVENT id in new[] { EM_GAMEEVENT.CheckPay, EM_GAMEEVENT.GetPigCoins, EM_GAMEEVENT.PayOver })
            RegisterEventHandle(id, this);
        Data.m_LvDB.F_GetPiggyInfo();
        Phone.SendDesc(PurchaseType);
        Invoke(nameof(CancelSendDesc2), 5);
        BuyPigFrist = Parameter == "1";
    }

    public void CancelSendDesc2() => Phone.CancelCloseShop();

    protected override void OnDestroy()
    {
        UnregisterObjEvent(this);
        Phone.canReLoad = true;
    }

    public void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        switch (eventId)
        {
            case EM_GAMEEVENT.GetPigCoins when Parameter1 == "0":
                ShowPig();
                break;
            case EM_GAMEEVENT.GetPigCoins:
                OnClickClose();
                break;
            case EM_GAMEEVENT.CheckPay:
                TakeResult(Parameter1 != "False");
                break;
            case EM_GAMEEVENT.PayOver:
                DisableLoading();
                break;
        }
    }

    void ShowPig()
    {
        m_myPig = Data.m_LvDB.V_PigInfo;
        string coins = long.TryParse(m_myPig.PigCoins, CultureInfo.InvariantCulture, out long held) ? $"{held:n0}" : m_myPig.PigCoins;
        foreach ((Label? label, string text) in new[] { (PigCoins, coins), (PigCoinsSuper, coins), (PigPid, "$" + m_myPig.PigPrice), (PigPidSuper, "$" + m_myPig.PigPrice) })
            if (label.Exists())
                label.Text = text;
        if (float.TryParse(m_myPig.PigRate, CultureInfo.InvariantCulture, out float rate) && rate > 1)
            ShowFactor();
        if (Data.globalDB.IsSuperPigActive && super != null)
        {
            normal.SetActive(false);
            super.SetActive(true);
        }
        All.SetActive(true);
        LoadingAdmin.SetActive(false);
        Phone.F_InitShopItem(m_myPig.PigPid);
        if (!BuyPigFrist)
            return;
        LoadingAdmin.SetActive(true);
        OnClickPig();
    }

    void ShowFactor()
    {
        MultObj?.SetActive(true);
        if (MultLable.Exists())
            MultLable.Text = "X " + m_myPig.PigRate;
        if (!PigX2.Exists())
            return;
        PigX2.Text = "X" + m_myPig.PigRate;
        PigX2.Enabled = true;
    }

    // ---------------------------------------------------------------- buying

    /// <summary>The first blow breaks the pig, and the store follows; another goes to the store at once.</summary>
    public void OnClickPig()
    {
        if (m_IfPigEff)
        {
            OnClickBuy();
            return;
        }
        m_IfPigEff = true;
        SetButtons(false);
        MultObj?.SetActive(false);
        BtnPig.SetActive(false);
        BtnPigEff.SetActive(true);
        Invoke(nameof(BuyAfterBlow), m_DelayBuyTime);
    }

    void BuyAfterBlow()
    {
        SetButtons(true);
        OnClickBuy();
    }

    public void OnClickBuy()
    {
        LoadingAdmin.SetActive(true);
        CancelInvoke(nameof(DisableLoading));
        Invoke(nameof(DisableLoading), 122);
        Phone.F_BuyItem(m_myPig.PigPid, type: PurchaseType);
    }

    public void DisableLoading()
    {
        CancelInvoke(nameof(DisableLoading));
        LoadingAdmin.SetActive(false);
    }

    void SetButtons(bool on) => BoxPig.Enabled = BoxBuy.Enabled = on;

    void TakeResult(bool paid)
    {
        if (paid)
            (Data.m_SettingDB.FiristBuy_pid, Data.m_SettingDB.FirstBuy_remainder) = ("", 0);
        if (Data.m_ShopDB.V_GetGold < 1)
        {
            OnClickClose();
            return;
        }
        SetButtons(false);
        BeforeBuy.SetActive(false);
        AfterBuy.SetActive(true);
        Invoke(nameof(HandOver), m_DelayBuyEndTime);
    }

    void HandOver()
    {
        long coins = Data.m_ShopDB.V_GetGold;
        m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.OnlyAddCoinAdmin, coins.ToString(), "true");
        Phone.CallZumiAnalysislog("T0G",
            $"U:{Data.m_LvDB.V_UserId}|M:0|G:{Data.m_slotsDB.V_NowMission?.Id ?? 0}|E:3|I:0|C:{coins}|A:{Data.m_LvDB.V_GetNowPoint}|O:0");
        OnClickClose();
    }

    public void OnClickClose()
    {
        m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.PigCoinsClose);
        if (Data.m_VipDB.V_VipInfo.VipLvUp)
            m_ControlMgr.m_AlertMgr.F_WaitForShowAlert(EM_AlertStyle.VipShowInfo, 0.2f, "1");
        UnregisterObjEvent(this);
        m_ControlMgr.m_AlertMgr.F_CloseAlert(Node, EM_AlertRetVal.OK);
    }
}
