namespace Game.Features.Jackpots;

/// <summary>On a machine's picture in the lobby: what its four jackpots are worth at the bet that the player will find.</summary>
public class UnionJackpot_pre : ViewBase
{
    public Node main = null!;
    public Label MiniValue = null!, MinorValue = null!, MajorValue = null!, GrandValue = null!;

    Counter[] m_values = [];

    public void InfoJackpot(MissionDB.MissionInfo machine)
    {
        m_values = [new(MiniValue), new(MinorValue), new(MajorValue), new(GrandValue)];
        for (int tier = 0; tier < m_values.Length; tier++)
            m_values[tier].Run(machine.JackPotFourAdd.ElementAtOrDefault(tier)
                + machine.JackPotFourBase.ElementAtOrDefault(tier) * machine.FoundStake);
        if (Phone.IconType == "2")
            main.Position = new(185, 300, -50);
    }

    protected override void OnFrame()
    {
        foreach (Counter value in m_values)
            value.Step();
    }
}
