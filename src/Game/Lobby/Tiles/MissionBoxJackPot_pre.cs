using System.Numerics;

namespace Game.Lobby.Tiles;

/// <summary>The jackpots of a machine on its tile. They climb from half their value and begin again.</summary>
public class MissionBoxJackPot_pre : ViewBase
{
    /// <summary>Seconds from half to the whole value.</summary>
    const float Climb = 25;

    public Node main = null!;

    /// <summary>Panels: for one value; for three of them on the main tab, on the others, and on tall tiles.</summary>
    public Node JackPot = null!;
    public Node? JackPot2, JackPot3, JackPot4;
    public Label JackPotValue = null!;
    public Label[] JackPotValue2 = [], JackPotValue3 = [], JackPotValue4 = [];

    MissionDB.MissionInfo? m_missionInfo;
    bool m_IfStartJackPot;
    float m_StartJackPotGo;

    /// <summary>What is written where, with the value that it climbs to.</summary>
    readonly List<(Label[] Labels, long Target)> m_values = [];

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
        if (m_IfStartJackPot || machine.AllJackPot.Count == 0)
            return;
        if (five)
            for (int i = 0; i < 3; i++)
                m_values.Add((ThreeLabels(i), machine.AllJackPot[^(i + 1)]));
        else
            m_values.Add(([JackPotValue], machine.AllJackPot[^1]));
        m_IfStartJackPot = true;
        m_StartJackPotGo = 0;
        Show();
    }

    Label[] ThreeLabels(int i) => OnMainTab
        ? [.. JackPotValue2.Skip(i).Take(1), .. JackPotValue4.Skip(i).Take(1)]
        : [.. JackPotValue3.Skip(i).Take(1)];

    void Place()
    {
        if (m_missionInfo!.IconType == 1)
            main.Position = new(0, 10, -20);
        if (Phone.IconType != "2")
            return;
        main.Position = new(0, Phone.ScenceType == "2" ? 140 : 120, -20);
        main.Scale = new(1.5f, 1.5f, 1);
    }

    protected override void OnFrame()
    {
        if (!m_IfStartJackPot)
            return;
        m_StartJackPotGo += World.Delta;
        if (m_StartJackPotGo > Climb)
            m_StartJackPotGo = 0;
        Show();
    }

    void Show()
    {
        foreach ((Label[] labels, long target) in m_values)
        {
            string value = (target / 2 + (long)(target / 2d * m_StartJackPotGo / Climb)).ToString("n0");
            foreach (Label label in labels)
                label.Text = value;
        }
    }
}
