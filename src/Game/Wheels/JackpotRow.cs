using Game.Features;

namespace Game.Wheels;

/// <summary>The signs of a machine's jackpots, which follow the stake. Each is a child that has its jackpot's name.</summary>
public class JackpotRow : MachineBar
{
    JackpotLabels? m_labels;

    protected override void OnStart()
    {
        m_labels = new([.. Enum.GetValues<JackpotTier>().Select(tier => (tier, Sign(tier)))]);
        m_labels.Refresh();
        Hear(JackpotLabels.Changes);
    }

    public Label? Sign(JackpotTier tier) => Node.Find<Label>($"{tier}/Value");

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => m_labels?.Refresh();

    protected override void OnFrame() => m_labels?.Step();
}
