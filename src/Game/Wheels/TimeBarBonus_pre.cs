using Game.Features;

namespace Game.Wheels;

/// <summary>Pays a finished task of the time bar. After a wheel there is nothing more to show.</summary>
public class TimeBarBonus_pre : MachinePopup
{
    const float m_DelayTime5 = 3;

    public Node main = null!;
    public Sprite? MainBG;

    /// <summary>The task's coins, those for being in time, those that were missed for being late, and all.</summary>
    public Label TimeBarC = null!, TimeBarI = null!, TimeBarI2 = null!, TimeBarT = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Send(EM_GAMEEVENT.TimeBar, "0");
        MachineArt.ShowInPopup(MainBG, "TimeBarBonus");
        TimeBarC.Text = $"${Slots.V_TimeBarBonusC:n0}";
        TimeBarT.Text = $"${Slots.V_TimeBarBonusAll:n0}";
        Label forTime = Slots.V_TimeBarBonusAll == Slots.V_TimeBarBonusC ? TimeBarI2 : TimeBarI;
        forTime.Text = $"${Slots.V_TimeBarBonusT:n0}";
        forTime.Node.SetActive(true);
        MachineArt.Play("TimeBarWinEff");
        if (Slots.V_TimeBarPlay == "1")
            OnClickClose();
        CloseInAutoSpins();
    }

    public override void OnClickClose()
    {
        if (!main.ActiveSelf)
            return;
        main.SetActive(false);
        Dim(0);
        CountPrize(Slots.V_TimeBarBonusAll);
        Send(EM_GAMEEVENT.TimeBar, "2");
        Invoke(nameof(Leave), m_DelayTime5);
    }

    void Leave()
    {
        Slots.TakeTimeBarBonus();
        Close();
    }
}
