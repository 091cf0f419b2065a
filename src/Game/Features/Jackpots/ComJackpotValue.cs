namespace Game.Features.Jackpots;

/// <summary>What a machine's own three jackpots are worth at the stake.</summary>
public class ComJackpotValue : MachineBar
{
    public Label? MinorValue, MajorValue, GrandValue;

    JackpotLabels m_jackpots = null!;

    protected override void OnStart()
    {
        m_jackpots = new((JackpotTier.Minor, MinorValue), (JackpotTier.Major, MajorValue), (JackpotTier.Grand, GrandValue));
        m_jackpots.Refresh();
        Hear(JackpotLabels.Changes);
        if (Machine.OnceMinorBase == 0)
            Node.SetActive(false);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => m_jackpots.Refresh();

    protected override void OnFrame() => m_jackpots.Step();
}
