namespace Game.Social.Tournaments;

/// <summary>Between two tournaments: a word for a player who is logged in with Facebook, the login for the others.</summary>
public class RaceNoRacePanel_pre : ViewBase
{
    public Node IsLoginPanel = null!, NotLoginPanel = null!;

    protected override void OnStart()
    {
        IsLoginPanel.SetActive(Hub.Player.V_IsFbLogin);
        NotLoginPanel.SetActive(!Hub.Player.V_IsFbLogin);
    }

    public void OnClickFBLogin() => m_ControlMgr.m_FbHelper.FB_CallFBLogin(null);
}
