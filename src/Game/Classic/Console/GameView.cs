namespace Game.Classic.Console;

/// <summary>The root of a machine's scene.</summary>
public partial class GameView : ViewBase
{
    /// <summary>Seconds since the tournament was last asked for.</summary>
    public float m_SpinRTimeGo;

    public void SyncSpinR() { }
}
