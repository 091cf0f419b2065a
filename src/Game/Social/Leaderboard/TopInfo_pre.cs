namespace Game.Social.Leaderboard;

public class TopInfo_pre : TopRow, IPictured
{
    /// <summary>Has two looks, which the rows take in turn.</summary>
    public Node BG = null!;

    public void F_initTopInfo(SettingDB.RankInfo entry, string style, EM_TopStyle period)
    {
        BG.ShowLook(style);
        ShowInfo(entry, period);
    }

    public void F_StartGetIcon() => UserHeadIcon.Show(m_info.FBId, m_info.avatar);
}
