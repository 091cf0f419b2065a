namespace Game.Resources.Entry;

/// <summary>Turns its object while something is on its way; as a popup it only stands there until its opener takes it away.</summary>
public class LoadingAnim_pre : ViewBase, AlertHandler
{
    /// <summary>Degrees a second.</summary>
    public int m_PlaySpeed = -320;

    float m_NowRondY;

    protected override void OnFrame() => Node.Rotation = new(0, 0, m_NowRondY += m_PlaySpeed * World.Delta);

    public void F_ShowAlert(string Parameter) { }
}
