using Game.Lobby.Tiles;

namespace Game.Lobby;

/// <summary>A plain strip of machines at equal distances, for lobbies that don't lay them out.</summary>
[Unused("for another layout of the lobby")]
public class SelScenceMgr2 : ViewBase
{
    public Node? SlowLoading;
    public Template MissionGroupPre = null!;
    public Node ChildRoot = null!;
    public int m_infoWidth = 256;
    public readonly List<MissionBox_pre> m_missionBoxScr = [];
    public float m_NeedGroupNum;

    protected override void OnCreate()
    {
        m_NeedGroupNum = Missions.V_MissionNum + 2;
        for (int i = 0; i < Missions.V_MissionNum; i++)
            Add(i);
        Node.X = Missions.V_MissionIndex * m_NeedGroupNum * m_infoWidth;
        if (Node.Get<ClipPanel>() is not { } panel)
            return;
        panel.ClipCenter = new(-Node.X, 0);
        panel.ClipSize = new(915, 661.3f);
    }

    void Add(int index)
    {
        Node piece = MissionGroupPre.Create(ChildRoot);
        piece.Name = "MissionBox_" + index;
        if (piece.Get<MissionBox_pre>() is { } tile)
        {
            tile.F_InitMission(index, SlowLoading, false);
            m_missionBoxScr.Add(tile);
        }
        else
            Log.Error("场景分组序号为：" + index);
        piece.Position = new(index * m_infoWidth, 0, -1);
        piece.Scale = System.Numerics.Vector3.One;
    }

    /// <summary>The strip has stopped: the next visit begins there.</summary>
    public void Missionsign() => Missions.V_MissionIndex = Node.X / (m_NeedGroupNum * m_infoWidth);
}
