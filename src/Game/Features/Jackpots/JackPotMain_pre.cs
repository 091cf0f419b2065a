namespace Game.Features.Jackpots;

/// <summary>The jackpot symbols that have landed: each flies into the counters of the bar, and what they have filled is paid.</summary>
public class JackPotMain_pre : ViewBase
{
    public Template IconAdnim = null!;

    Node? m_Father;
    bool m_hasSound;

    /// <param name="father">Is told of the end.</param>
    public void Init(Node father)
    {
        m_Father = father;
        if (Slots.V_JackPotBarName != "JackPotBar")
            return;
        foreach (int cell in Slots.F_GetJackPotPosData() ?? [])
        {
            Node symbol = IconAdnim.Create(Node);
            symbol.Name = "JackPotSon";
            symbol.Position = new(0, 0, -1);
            symbol.Get<JackPotSon_pre>()?.Init(DB.m_RewardConfig.F_GetPosByIconIndex(cell), this);
        }
    }

    /// <summary>Plays the sound of collecting, once for all symbols.</summary>
    public void PlayDiamondStartEff()
    {
        if (!m_hasSound)
            MachineArt.Play("JackPotCollect");
        m_hasSound = true;
    }

    public void EndJackPot() => m_Father?.Send("EndJackPot");
}
