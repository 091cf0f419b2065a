namespace Game.Features.Jackpots;

/// <summary>Asks which of the jackpots the machine's double symbols shall play for.</summary>
public class DoubleJackPot_pre : MachinePopup
{
    public Sprite? BGUp;

    protected override void OnStart()
    {
        base.OnStart();
        MachineArt.ShowInPopup(BGUp, "OneJackPotDouble");
    }

    public void OnClick0() => Choose(0);

    public void OnClick1() => Choose(1);

    public void OnClick2() => Choose(2);

    /// <summary>Does nothing: the popup ends with the choice.</summary>
    public override void OnClickClose() { }

    void Choose(int jackpot)
    {
        Slots.V_SelectedDoubleJackPot = jackpot;
        Close();
    }
}
