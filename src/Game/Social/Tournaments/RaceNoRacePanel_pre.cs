namespace Game.Social.Tournaments;

/// <summary>Between two tournaments: a word for a player who is logged in with Facebook, the login for the others.</summary>
public class RaceNoRacePanel_pre : ViewBase
{
    public Node IsLoginPanel = null!, NotLoginPanel = null!;

    protected override void OnStart()
    {
        IsLoginPanel.SetActive(Player.V_IsFbLogin);
        NotLoginPanel.SetActive(!Player.V_IsFbLogin);
    }

    public void OnClickFBLogin() => Facebook.FB_CallFBLogin(null);
}
