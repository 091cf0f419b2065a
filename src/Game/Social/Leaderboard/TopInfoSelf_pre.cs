namespace Game.Social.Leaderboard;

/// <summary>The player's own row, below the board.</summary>
public class TopInfoSelf_pre : TopRow
{
    /// <summary>What the server says to a player without a prize.</summary>
    public Label BtnNoneLab = null!;

    public void F_initTopInfo(SettingDB.RankInfo entry, EM_TopStyle period)
    {
        ShowInfo(entry, period);
        BtnNoneLab.Text = entry.bonus == "" ? entry.desc : "";
        UserHeadIcon.Show(entry.FBId, entry.avatar);
    }
}
