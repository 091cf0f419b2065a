namespace Game.Features.Jackpots;

/// <summary>Ten dots that fill up, and the multiplier that they have reached: each bet has its own.</summary>
public class JackpotRom_pre : MachineBar
{
    /// <summary>The first multiplier with an effect.</summary>
    const int First = 2;

    public List<Node> dian = [], MultEff = [];
    public Node? Tips;

    public void InitScr(Node father)
    {
        Hear(EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.slotsInfoChange);
        LightDots();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.StartSpin)
            OnClickTipsClose();
        else if (EventId == EM_GAMEEVENT.SpinEnd)
            LightDots();
        else if (!Global.IsSpinRolling)
        {
            (Machine.JackpotRomCollect, Machine.JackpotRomMaxMult) = Machine.JackpotRomOfBets.GetValueOrDefault(Slots.m_selMult, (0, 1));
            LightDots();
        }
    }

    void LightDots()
    {
        foreach ((int i, Node dot) in dian.Index())
            dot.SetActive(i < Machine.JackpotRomCollect);
        CheckMult();
    }

    public void CheckMult()
    {
        int multiplier = Machine.JackpotRomMaxMult;
        if (multiplier < 1 || multiplier >= First + MultEff.Count)
            return;
        for (int i = 0; i < MultEff.Count; i++)
            MultEff[i].SetActive(i == multiplier - First);
    }

    /// <summary>Shows the hint or hides it, but not over turning reels.</summary>
    public void OnClickTips() => Tips?.SetActive(!InFreeSpins && !Global.IsSpinRolling && !Tips.ActiveSelf);

    public void OnClickTipsClose() => Tips?.SetActive(false);
}
