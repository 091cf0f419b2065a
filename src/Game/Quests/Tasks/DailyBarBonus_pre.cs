namespace Game.Quests.Tasks;

/// <summary>Pays the prize for the goal of the day.</summary>
public class DailyBarBonus_pre : AlertBase
{
    public Node main_ = null!;
    public Label TimeBarT = null!;
    public Clip? DoubleGameWinEff;

    /// <summary>Seconds that the coins fly before the popup closes.</summary>
    public float m_DelayTime5 = 3;

    // the back button does nothing here, so the base, which listens to it, isn't called
    protected override void OnStart()
    {
        Send(EM_GAMEEVENT.DailyBar, "0");
        TimeBarT.Text = $"${Slots.V_DailyBarBonusAll:n0}";
        Play(DoubleGameWinEff);
        if (Slots.V_AutoSpinNum > 0)
            Invoke(nameof(OnClickClose), 3);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        main_.SetActive(false);
        Popups.F_SetAlertBackAlpha(0);
        CountWin(Slots.V_DailyBarBonusAll);
        Invoke(nameof(Leave), m_DelayTime5);
    }

    void Leave()
    {
        Slots.TakeDailyBarBonus();
        Close();
        Send(EM_GAMEEVENT.DailyBar, "1");
    }
}
