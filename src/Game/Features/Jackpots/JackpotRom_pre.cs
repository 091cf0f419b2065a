namespace Game.Features.Jackpots;

/// <summary>Ten dots that fill up, and the multiplier that they have reached.</summary>
public class JackpotRom_pre : MachineBar
{
    /// <summary>The first multiplier with an effect.</summary>
    const int First = 2;

    public List<Node> dian = [], MultEff = [];
    public Node? Tips;

    public void InitScr(Node father)
    {
        Hear(EM_GAMEEVENT.JackpotRomReset, EM_GAMEEVENT.StartSpin);
        LightDots();
        CheckMult();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.StartSpin)
        {
            LightDots();
            OnClickTipsClose();
            return;
        }
        dian.ForEach(static dot => dot.SetActive(false));
        CheckMult();
    }

    void LightDots()
    {
        foreach (Node dot in dian.Take(Machine.JackpotRomCollect))
            dot.SetActive(true);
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
