namespace Game.Resources;

/// <summary>The developers' panel of the boot scene: chooses server, quality and log before the game starts.</summary>
public partial class ServerSelec_pre : ViewBase
{
    /// <summary>From now on the panel opens the login scene.</summary>
    public void SetInfo() => m_ControlMgr.IfChange = false;
}
