namespace Game.Social.Leaderboard;

/// <summary>A player on a board; a rank with a prize tells how long it must be held.</summary>
public abstract class TopRow : ViewBase
{
    public Medal UserRank = null!;
    public Head UserHeadIcon = null!;
    public Label UserName = null!, UserLevel = null!, UserBonus = null!, UserTime = null!;

    /// <summary>Holds prize and time.</summary>
    public Node Btn = null!;

    protected SettingDB.RankInfo m_info = new();
    EM_TopStyle m_styleLeft;

    protected void ShowInfo(SettingDB.RankInfo entry, EM_TopStyle period)
    {
        (m_info, m_styleLeft) = (entry, period);
        UserRank.Show(entry.Index);
        (UserName.Text, UserLevel.Text, UserBonus.Text) = (entry.Nick, entry.info, entry.bonus);
        Btn.SetActive(entry.bonus != "");
        ReflushTime();
    }

    public void ReflushTime()
    {
        if (!Btn.ActiveSelf)
            return;
        var left = TimeSpan.FromSeconds(Math.Max(0, m_styleLeft switch
        {
            EM_TopStyle.ThisWeek => Settings.V_WeekRankTime,
            EM_TopStyle.ThisMonth => Settings.V_MonthRankTime,
            _ => 0,
        }));
        UserTime.Text = Text(10355, Text(10395, left.Days, left.Hours, left.Minutes, left.Seconds));
    }
}
