namespace Game.Lobby.Tiles;

/// <summary>The jackpots of a machine on its tile. Those that all players fill grow before the player's eyes.</summary>
public class MissionBoxJackPot_pre : ViewBase
{
    public Node main = null!;

    /// <summary>Panels: for one value; for three of them on the main tab, on the others, and on tall tiles.</summary>
    public Node JackPot = null!;
    public Node? JackPot2, JackPot3, JackPot4;
    public Label JackPotValue = null!;
    public Label[] JackPotValue2 = [], JackPotValue3 = [], JackPotValue4 = [];

    MissionDB.MissionInfo? m_missionInfo;
    readonly List<Counter> m_values = [];

    static bool OnMainTab => Global.sceneTabShowType == SceneTabShowType.Featur;

    public void Init(MissionDB.MissionInfo machine)
    {
        m_missionInfo = machine;
        Place();
        bool five = machine.AllJackPot.Count == 5;
        if (five)
        {
            Node? panel = !OnMainTab ? JackPot3 : machine.IconType == 2 ? JackPot4 : JackPot2;
            JackPot = panel ?? JackPot;
        }
        JackPot.SetActive(true);
        if (m_values.Count > 0 || machine.AllJackPot.Count == 0)
            return;
        if (five)
            for (int i = 0; i < 3; i++)
                foreach (Label label in ThreeLabels(i))
                    Climb(new(label), machine.AllJackPot[^(i + 1)]);
        else
            Climb(new(JackPotValue), machine.AllJackPot[^1]);
    }

    void Climb(Counter value, long jackpot)
    {
        if (m_missionInfo!.AllJackPotPanelType == -1)
            value.Show(jackpot);
        else
            value.Grow(jackpot, m_missionInfo.ToldAt);
        m_values.Add(value);
    }

    Label[] ThreeLabels(int i) => OnMainTab
        ? [.. JackPotValue2.Skip(i).Take(1), .. JackPotValue4.Skip(i).Take(1)]
        : [.. JackPotValue3.Skip(i).Take(1)];

    void Place()
    {
        if (m_missionInfo!.IconType == 1)
            main.Position = new(0, 10, -20);
        else if (m_missionInfo.IconType == 2)
            main.Position = new(0, 5, -20);         // above the title
        if (Phone.IconType != "2")
            return;
        main.Position = new(0, Phone.ScenceType == "2" ? 140 : 120, -20);
        main.Scale = new(1.5f, 1.5f, 1);
    }

    protected override void OnFrame()
    {
        foreach (Counter value in m_values)
            value.Step();
    }
}
