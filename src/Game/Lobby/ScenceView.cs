namespace Game.Lobby;

/// <summary>The lobby.</summary>
public partial class ScenceView : ViewBase
{
    /// <summary>Seconds since the last sync with the server.</summary>
    public float m_PassTime;

    /// <summary>Covers the lobby while its news are asked for.</summary>
    public Node? CheckMisInfoBg;

    public bool CheckMissionOK;

    public void SyncMissionAndPay(bool auto) { }
}
