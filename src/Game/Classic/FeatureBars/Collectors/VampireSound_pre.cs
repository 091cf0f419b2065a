using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>The sound with which a machine greets the player.</summary>
public class VampireSound_pre : EntryNotice
{
    AudioSourceItem? m_Source;

    protected override void OnEntered()
    {
        m_Source?.Stop();
        m_Source = MachineArt.Play(Slots.V_EnterSound);
    }

    protected override void Leave()
    {
        m_Source?.Stop();
        base.Leave();
    }
}
