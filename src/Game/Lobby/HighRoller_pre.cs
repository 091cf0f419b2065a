namespace Game.Lobby;

/// <summary>Tells how much a spin costs at least in a machine for high bets.</summary>
public class HighRoller_pre : AlertBase
{
    public Label MyLab = null!;

    /// <summary>The tick: don't tell again.</summary>
    public Sprite WildYes = null!;

    protected override void OnStart()
    {
        base.OnStart();
        if (Machine is { } machine)
            MyLab.Text = Text(10344, $"{machine.MinBet * (double)machine.OpenRule:n0}");
    }

    public void OnClickShow() => WildYes.Enabled = !WildYes.Enabled;

    public override void OnClickClose()
    {
        Slots.HighRollerOnce |= WildYes.Enabled;
        Close(EM_AlertRetVal.Cancel);
    }
}
