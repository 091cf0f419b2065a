using System.Globalization;
using Game.Commerce;

namespace Game.Lobby.Piggy;

/// <summary>The piggy bank: what has gathered in it, and the way to break it.</summary>
public class PigCoins_pre : PurchasePopup
{
    /// <summary>Everything; hidden until the server has told what the pig holds.</summary>
    public Node All = null!;

    /// <summary>Covers the popup while it waits for server or store.</summary>
    public Node LoadingAdmin = null!;

    public Node normal = null!;
    public Node? super;
    public Label PigCoins = null!, PigPid = null!;

    [Unused("both pigs share one set of labels")]
    public Label? PigCoinsSuper, PigPidSuper;

    /// <summary>The sign of what the pig's coins are multiplied by.</summary>
    public Node? MultObj;
    public Label? MultLable;

    [Unused("both pigs share one set of labels")]
    public Label? PigX2;

    /// <summary>The pig, and how it breaks.</summary>
    public Node BtnPig = null!, BtnPigEff = null!;
    public TouchArea BoxPig = null!, BoxBuy = null!;
    public Node BeforeBuy = null!, AfterBuy = null!;

    public float m_DelayBuyTime = 4, m_DelayBuyEndTime = 6;

    LevelDB.PigInfo m_myPig = new();
    bool BuyPigFrist, m_IfPigEff;

    /// <summary>Coins of the broken pig that don't show in the balance yet.</summary>
    long m_bought;

    protected override Node Veil => LoadingAdmin;
    protected override bool HearsBack => !LoadingAdmin.ActiveSelf;

    /// <param name="Parameter">"1" buys as soon as the price is known.</param>
    protected override void ShowAlert(string Parameter)
    {
        Hear(EM_GAMEEVENT.GetPigCoins);
        Player.F_GetPiggyInfo();
        Announce(PurchaseKind.PiggyBank);
        BuyPigFrist = Parameter == "1" && !m_IfPigEff;      // it also comes back when a popup on top of it has closed
    }

    public override void F_ClosedAlert() { }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId != EM_GAMEEVENT.GetPigCoins)
            base.HandleEvent(EventId, Parameter1, Parameter2);
        else if (Parameter1 == "0")
            ShowPig();
        else
        {
            TellLost();
            OnClickClose();
        }
    }

    void ShowPig()
    {
        m_myPig = Player.V_PigInfo;
        string coins = FunctionUtil.Grouped(m_myPig.PigCoins);
        foreach ((Label? label, string text) in new[] { (PigCoins, coins), (PigCoinsSuper, coins), (PigPid, "$" + m_myPig.PigPrice),
            (PigPidSuper, "$" + m_myPig.PigPrice) })
            if (label.Exists())
                label.Text = text;
        if (float.TryParse(m_myPig.PigRate, CultureInfo.InvariantCulture, out float rate) && rate > 1)
            ShowFactor();
        if (Global.IsSuperPigActive && super != null)
        {
            normal.SetActive(false);
            super.SetActive(true);
        }
        All.SetActive(true);
        LoadingAdmin.SetActive(false);
        Phone.F_InitShopItem(m_myPig.PigPid);
        ShowPropMore(m_myPig.propDetails, -310.1f);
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

    public void OnClickBuy() => Buy(m_myPig.PigPid, PurchaseKind.PiggyBank);

    void SetButtons(bool on) => BoxPig.Enabled = BoxBuy.Enabled = on;

    protected override void EndPurchase(string? result)
    {
        if (Shop.V_GetGold < 1)
        {
            OnClickClose();
            return;
        }
        SetButtons(false);
        BeforeBuy.SetActive(false);
        AfterBuy.SetActive(true);
        m_bought = Shop.V_GetGold;
        Invoke(nameof(OnClickClose), m_DelayBuyEndTime);
    }

    public override void OnClickClose()
    {
        if (m_bought > 0)
        {
            CountWin(m_bought);
            LogGain(CoinSource.Piggy, m_bought);
            m_bought = 0;
        }
        Send(EM_GAMEEVENT.PigCoinsClose);
        if (Vip.HasNewLevel)
            Popups.F_WaitForShowAlert(EM_AlertStyle.VipShowInfo, 0.2f, "1");
        Close(EM_AlertRetVal.OK);
    }
}
