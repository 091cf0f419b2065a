using System.Globalization;
using Game.Classic.Console;

namespace Game.Net.Videos;

/// <summary>Plays a rewarded video, pays for it and offers another one.</summary>
public class MoneyNotEnoughAd_pre : AlertBase
{
    public Node? WaitAdmin, MoneyNotEnough, CollectSuccess, DailyAllChange, GotoADObj, NoADObj;
    public Label? CollectSuccessTitle, StartFather1NotE, StartFather2NotE, GotoADTitle;

    /// <summary>Holds the window's name.</summary>
    public Node? Title;

    public int m_Static;
    public bool DisplaySuccess;

    /// <summary>What was won where the video was offered, when it hasn't been counted there: it comes with what the video adds.</summary>
    long m_held;

    /// <summary>The video has been watched to its end, and its coins haven't been counted.</summary>
    bool m_isDue;

    long AdCoins => long.TryParse(Player.V_AdCoins, CultureInfo.InvariantCulture, out long coins) ? coins : 0;

    /// <param name="Parameter">"1" plays at once, "0" shows the offer.</param>
    protected override void ShowAlert(string Parameter)
    {
        Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        Phone.canReLoad = false;
        if (Phone.ClickAdType == "4" && Title?.GetInChildren<Label>() is { } title)
            title.Text = "DAILY TASKS";        // such a video pays no coins
        m_Static = Parameter == "0" ? 0 : 1;
        if (m_Static == 0)
            Phone.ClickAdType = "0";
        else if (Phone.ClickAdType is "3" or "6" or "7")
            m_held = Player.V_AdCoins2;
        InfoAdSystem();

        Settings.V_Rebate = m_Static == 0 ? Settings.V_ifRebate : "";
        Settings.V_ScenceRebate = m_Static == 0 ? "" : Player.V_ifRebate;
        Settings.V_AppIfNotEnough = m_Static == 0 ? 1 : 0;
        if (m_Static != 0)
        {
            OnClickGetFreeCoinsCollect();
            return;
        }
        StartFather1NotE!.Text = Text(10305);
        StartFather2NotE!.Text = Text(10306, AdCoins.ToString("n0"));
        Show(MoneyNotEnough);
        Phone.F_MoneyNotEnoughVideoFisrtRequest(false);
    }

    public void InfoAdSystem()
    {
        Hear(EM_GAMEEVENT.MoneyNotEnoughAd, EM_GAMEEVENT.AdVideoEndAddCoin, EM_GAMEEVENT.ReceiveVideo777);
    }

    /// <summary>One panel at a time.</summary>
    void Show(Node? panel)
    {
        foreach (Node? each in new[] { WaitAdmin, MoneyNotEnough, CollectSuccess, DailyAllChange })
            each?.SetActive(each == panel);
    }

    public void OnClickGetFreeCoinsCollect()
    {
        Player.V_IFAd = false;
        Show(WaitAdmin);
        Phone.F_MoneyNotEnoughVideoRequest();
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId, Parameter1)
        {
            case (EM_GAMEEVENT.ReceiveVideo777, _) when DisplaySuccess:
                DisplaySuccess = false;
                StartRoutine(CollectWhenAnswered());
                break;
            case (EM_GAMEEVENT.MoneyNotEnoughAd, "3"):      // watched; the payment follows
                DisplaySuccess = m_isDue = true;
                break;
            case (EM_GAMEEVENT.MoneyNotEnoughAd, "8"):
                Show(DailyAllChange);
                Phone.F_MoneyNotEnoughVideoFisrtRequest(false);
                break;
            case (EM_GAMEEVENT.MoneyNotEnoughAd, "2" or "4" or "7" or "40"):
                OnClickClose();
                break;
        }
    }

    IEnumerator<Wait> CollectWhenAnswered()
    {
        while (Bag.PaidForVideo is null)
            yield return Wait.Frame;
        Phone.F_MoneyNotEnoughVideoFisrtRequest(false);
        OnClickCollect();
    }

    /// <summary>Shows what the server has paid; after the day's last video that is nothing.</summary>
    public void OnClickCollect()
    {
        CollectSuccessTitle!.Text = $"{m_held + Bag.PaidForVideo:n0}";
        Show(CollectSuccess);
        Count();
        if (Bag.PaidForVideo == 0 || !Player.HasFirstNoOffersYesAD || Phone.IsADCollect != "true")
        {
            OnClickClose();
            return;
        }
        GotoADTitle!.Text = AdCoins.ToString("n0");
        GotoADObj?.SetActive(true);
        NoADObj?.SetActive(false);
    }

    /// <summary>Asks for another video.</summary>
    public void OnClickGotoAD()
    {
        Phone.ClickAdType = "12";
        Phone.PlacementId = "collect";
        OnClickGetFreeCoinsCollect();
    }

    public void OnClickDailyChange()
    {
        OnClickClose();
        Popups.F_ShowAlert(EM_AlertStyle.DailyTasks);
    }

    void Count()
    {
        bool isOfRound = m_isDue && Bag.IsVideoOfRound;     // else that was an earlier video
        long coins = Take(ref m_held) + (Take(ref m_isDue) ? Bag.PaidForVideo ?? 0 : 0);
        if (coins == 0)
            return;
        UnseenPrize.Await(-coins);
        GameConsole_pre? console = World.Find<GameConsole_pre>("GameConsole");
        if (isOfRound)
        {
            console?.ShowMultiplied(Slots.V_FreeSpinBonusAll);
            return;
        }
        CountCoins(coins, Phone.ClickAdType == "5" ? AsPrize : "true");
        if (Phone.ClickAdType == "6")
            console?.ShowMultiplied(coins);
    }

    public override void OnClickClose()
    {
        if (m_isDue && Bag.PaidForVideo is null)
            return;         // the answer brings the coins, or the news that it is lost
        Count();
        Phone.canReLoad = true;
        Close();
    }
}
