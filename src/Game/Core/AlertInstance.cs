namespace Game.Core;

/// <summary>Gives its scene a popup manager.</summary>
public class AlertInstance : ViewBase
{
    public Template m_AlertMgrPre = null!;
    public float game2_s_Scale = 1.1f;

    protected override void OnCreate()
    {
        if (m_AlertMgrPre.Create(Node).GetInChildren<AlertManager>() is { } manager)
            m_ControlMgr.m_AlertMgr = manager;
        if (World.SceneName == "Game2-s")
            Node.Scale = new(game2_s_Scale);
    }
}
