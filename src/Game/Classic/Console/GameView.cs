namespace Game.Classic.Console;

/// <summary>The root of a machine's scene.</summary>
public partial class GameView : ViewBase
{
    /// <summary>Covers the screen behind the reels; its atlas has taken the machine's own pictures by now.</summary>
    public Sprite? Background;

    /// <summary>Scenery that stands before the background and moves against it.</summary>
    public Sprite? Near;

    /// <summary>Seconds since the tournament was last asked for.</summary>
    public float m_SpinRTimeGo;

    protected override void OnStart()
    {
        m_ControlMgr.m_DBMgr.m_MissionDB.V_WantEnterMission = -1;
        if (Background != null)
            Background.Size = new(1290, 810);
        if (Near != null)
            Near.Whole = m_ControlMgr.m_ResHelper.Package?.Texture("near1");
    }

    protected override void OnFrame()
    {
        if (!World.Input.Back)
            return;
        if (m_ControlMgr.m_AlertMgr.F_IsHasAlert())
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        else
            OnClickBack();
    }

    public void OnClickBack() => m_ControlMgr.m_DBMgr.BackHall();

    public void SyncSpinR() { }
}
