namespace Game.Core.Alerts;

/// <summary>Asks the player to rate the game, waits for the reward and shows it.</summary>
public class GoToRate_pre : AlertBase
{
    public Label EndLab = null!;

    /// <summary>The question, the wait and the reward, one after another.</summary>
    public Node FatherObj = null!, LoadingObj = null!, BonusObj = null!;

    public float m_DelayBonusTime = 1;

    /// <param name="Parameter">"1" goes to the rating at once, "2" too, for a machine's reward.</param>
    protected override void ShowAlert(string Parameter)
    {
        if (!Once())
            return;         // it shows again after a message on top of it
        Hear(EM_GAMEEVENT.RateUsWindow);
        EndLab.Text = $"{(Parameter == "2" ? Settings.V_RateCoinsMission : Settings.V_RateCoins):n0}";
        if (Parameter is "1" or "2")
            OnClickOk();
        if (Settings.V_RateCoins == 0)
            OnClickClose();
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId != EM_GAMEEVENT.RateUsWindow)
            return;
        Phone.RateBonus = 0;
        Settings.RateBonus = "";
        LoadingObj.SetActive(false);
        if (Parameter1 == "1")
            BonusObj.SetActive(true);
        else if (Parameter1 == "lost")
        {
            FatherObj.SetActive(true);
            TellIfLost(onTop: true);
        }
        else
            OnClickClose();
    }

    public void OnClickOk()
    {
        Phone.F_GotoPlayLike();
        if (Player.V_IfRate == "1")
        {
            OnClickClose();
            return;
        }
        FatherObj.SetActive(false);
        LoadingObj.SetActive(true);
        Player.V_IfRate = "1";
        Phone.RateBonus = 1;
        Settings.RateBonus = "1";
        Invoke(nameof(AskForReward), m_DelayBonusTime);
    }

    /// <summary>Rates without waiting here for the reward.</summary>
    [Unused("the popup waits for the reward")]
    public void OnClickOk2()
    {
        TimerUtil.Instance.StartTimer(1, Settings.F_GetRateUsResult);
        Phone.F_GotoPlayLike();
        OnClickClose();
    }

    void AskForReward()
    {
        Log.Info("F_GetRateUsResult");
        Settings.F_GetRateUsResult();
    }

    public void OnClickCollect() => OnClickClose();

    void CountReward()
    {
        if (!BonusObj.ActiveSelf)
            return;
        BonusObj.SetActive(false);
        long reward = Settings.V_RateBonus;
        CountWin(reward);
        LogGain(CoinSource.Rating, reward);
    }

    /// <summary>The reward is the player's, whichever way he leaves.</summary>
    public override void OnClickClose()
    {
        CountReward();
        Settings.V_RateCoins = 0;
        Close();
    }
}
