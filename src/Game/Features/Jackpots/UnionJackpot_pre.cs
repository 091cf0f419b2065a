namespace Game.Features.Jackpots;

/// <summary>On a machine's picture in the lobby: what its four jackpots are worth at the bet that the player will find. They never stop growing.</summary>
public class UnionJackpot_pre : ViewBase
{
    /// <summary>Seconds of the first way up.</summary>
    const float Rise = 15;

    public Node main = null!;
    public Label MiniValue = null!, MinorValue = null!, MajorValue = null!, GrandValue = null!;

    readonly long[] m_targets = new long[4];
    Counter[] m_values = [];

    protected override void OnCreate() => m_values = [new(MiniValue), new(MinorValue), new(MajorValue), new(GrandValue)];

    public void InfoJackpot(MissionDB.MissionInfo machine)
    {
        for (int tier = 0; tier < m_targets.Length; tier++)
            m_targets[tier] = machine.JackPotFourAdd.ElementAtOrDefault(tier)
                + machine.JackPotFourBase.ElementAtOrDefault(tier) * machine.FoundStake;
        if (Phone.IconType == "2")
            main.Position = new(185, 300, -50);
    }

    protected override void OnFrame()
    {
        foreach ((Counter value, long target) in m_values.Zip(m_targets))
        {
            value.RunAt(target, target / Rise);
            if (value.Step())
                value.Show(target / 2);
        }
    }
}
