using Game.Features;

namespace Game.Wheels;

/// <summary>Tells what the unicorn's wheel has stopped on, and starts it.</summary>
public class RovodovAzoriTurntableBonus_pre : BonusPopup
{
    /// <summary>A page for each outcome.</summary>
    public Node Wild = null!, Gril = null!, Man = null!, xiaoyouxi = null!;

    public List<Label> FreeSpinText = [];
    public TouchArea STARTCollider = null!;

    protected override void ShowAlert(string Parameter)
    {
        ShowOnly(Parameter switch { "0" => Wild, "1" => Gril, "2" => Man, _ => xiaoyouxi }, Wild, Gril, Man, xiaoyouxi);
        FreeSpinText.ForEach(label => label.Text = Slots.V_NewFreeSpin.ToString());
        PlayMusic("TurntableBonusAudio", loop: false);
        Invoke(nameof(AllowStart), 2);
    }

    void AllowStart() => STARTCollider.Enabled = true;

    public override void OnClickClose()
    {
        if (!Once())
            return;
        if (xiaoyouxi.ActiveSelf)
            Popups.F_ShowAlert(EM_AlertStyle.RovodovAzoriMiniGame);
        else
            Send(EM_GAMEEVENT.EndFreeSpin, "0");
        Send(EM_GAMEEVENT.CanSpin);
        Close();
    }
}
