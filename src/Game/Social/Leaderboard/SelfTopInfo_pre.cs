namespace Game.Social.Leaderboard;

/// <summary>The player's rank among his friends; who isn't logged in with Facebook is offered that.</summary>
public class SelfTopInfo_pre : TopRow
{
    public Node NeedFBObj = null!, RankInfo = null!;

    protected override void OnStart()
    {
        NeedFBObj.SetActive(!Player.V_IsFbLogin);
        RankInfo.SetActive(Player.V_IsFbLogin);
        if (!Player.V_IsFbLogin)
            return;
        ShowInfo(Settings.V_SelfRankInfo, EM_TopStyle.AllTime);
        UserHeadIcon.Show(m_info.FBId, m_info.avatar);
    }

    public void OnClickFBLogin() => Facebook.FB_CallFBLogin(null);
}
