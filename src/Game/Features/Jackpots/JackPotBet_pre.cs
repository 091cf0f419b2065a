namespace Game.Features.Jackpots;

/// <summary>On the way into a machine: the bets that play for its jackpots.</summary>
public class JackPotBet_pre : MachinePopup
{
    /// <summary>The stake of each bet, on its button.</summary>
    public List<Label> JackpotLab = [];

    /// <summary>A button for each bet.</summary>
    public List<Node> Buttons = [];

    public Sprite? MissionIcon;

    protected override void OnStart()
    {
        base.OnStart();
        MachineArt.ShowMachine(MissionIcon);
        for (int i = 0; i < JackpotLab.Count; i++)
        {
            Buttons[i].SetActive(i < Machine.JackpotBet.Count);
            JackpotLab[i].Text = $"{Machine.JackpotBet.ElementAtOrDefault(i) * Machine.OpenRule:n0}";
        }
    }

    /// <summary>The back button doesn't answer the question.</summary>
    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) { }

    public void OnClick0() => Choose(0);

    public void OnClick1() => Choose(1);

    public void OnClick2() => Choose(2);

    public void OnClick3() => Choose(3);

    void Choose(int bet)
    {
        Slots.F_SetPlayerBet(Machine.JackpotBet[bet]);
        OnClickClose();
    }
}
