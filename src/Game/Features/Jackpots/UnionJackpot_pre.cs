namespace Game.Features.Jackpots;

/// <summary>On a machine's picture in the lobby: what its four jackpots are worth at the player's last bet. They never stop growing.</summary>
public class UnionJackpot_pre : ViewBase
{
    /// <summary>Seconds of the first way up.</summary>
    const float Rise = 15;

    public Node main = null!;
    public Label MiniValue = null!, MinorValue = null!, MajorValue = null!, GrandValue = null!;

    readonly long[] m_targets = new long[4];
    readonly double[] m_shown = new double[4];

    public void InfoJackpot(MissionDB.MissionInfo machine)
    {
        for (int tier = 0; tier < m_targets.Length; tier++)
            m_targets[tier] = machine.JackPotFourAdd.ElementAtOrDefault(tier)
                + machine.JackPotFourBase.ElementAtOrDefault(tier) * machine.OpenRule * machine.LastUseBet;
        if (Phone.IconType == "2")
            main.Position = new(185, 300, -50);
    }

    protected override void OnFrame()
    {
        Label[] labels = [MiniValue, MinorValue, MajorValue, GrandValue];
        for (int tier = 0; tier < labels.Length; tier++)
        {
            m_shown[tier] += m_targets[tier] / Rise * World.Delta;
            if (m_shown[tier] >= m_targets[tier])
                m_shown[tier] = m_targets[tier] / 2;
            labels[tier].Text = $"{Math.Floor(m_shown[tier]):n0}";
        }
    }
}
