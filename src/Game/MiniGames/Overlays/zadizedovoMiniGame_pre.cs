namespace Game.MiniGames.Overlays;

/// <summary>Money rains down, to be caught. At the end the multiplier flies into the win, which pays itself.</summary>
public class zadizedovoMiniGame_pre : AskedPicksPopup
{
    public Rain IconFatherTf = null!;
    public Node StartObject = null!;

    /// <summary>The multiplier on its flight, which ends with <see cref="MoveEnd"/>.</summary>
    public Label DoubleObj = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.CheckAlightIconBoom);
    }

    public void StartMiniGame()
    {
        PlayMusic("AlightBonusBG");
        StartObject.SetActive(false);
        (IconFatherTf.Caught, IconFatherTf.IsLocked) = (ClickIcon, false);
    }

    void ClickIcon(FallingPick icon)
    {
        ((FlyMoney_pre)icon).ClickIcon(F_GetGameSelNum());
        IconFatherTf.IsLocked = PicksLeft < 1;
    }

    /// <summary>A catch has reached its counter.</summary>
    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (PicksLeft < 1 && Once())
            Invoke(nameof(BonusEnd), 0.5f);
    }

    void BonusEnd()
    {
        Send(EM_GAMEEVENT.AllAlightIconBoom);
        ShowEnd();
        Invoke(nameof(DoubleAnim), 2);
    }

    void DoubleAnim()
    {
        DoubleObj.Text = DoubleLabel.Text;
        DoubleObj.Node.SetActive(true);
    }

    public void MoveEnd()
    {
        DoubleObj.Node.SetActive(false);
        Play("AlightMutil");
        CountUp(() => Invoke(nameof(CloseBonus), 2));
    }
}
