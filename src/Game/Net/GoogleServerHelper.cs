namespace Game.Net;

/// <summary>The moments that Google's game services would count. No service hangs behind them.</summary>
public class GoogleServerHelper : ViewBase
{
    public enum EM_AchievementsId
    {
        Level10, Level50, Level100, VipLevel1, VipLevel10, Spin100, bigWin5, megaWin5, freeSpin10, bonusGame10,
        BestWin, BestWinRatio, BestTournamentWin, HighestLevel,
    }

    public sealed record AchievementAddValueInfo(string id, int addVal);

    public Dictionary<EM_AchievementsId, AchievementAddValueInfo> m_AchievementId = [];

    public void InitAchievement()
    {
        foreach (EM_AchievementsId achievement in Enum.GetValues<EM_AchievementsId>())
            m_AchievementId[achievement] = new("", achievement switch
            {
                <= EM_AchievementsId.VipLevel10 => 100,
                EM_AchievementsId.Spin100 => 5,
                EM_AchievementsId.bigWin5 or EM_AchievementsId.megaWin5 => 20,
                _ => 10,
            });
    }

    public void GoogleShowAchievementsUI() { }

    public void GoogleShowLeaderboardUI() { }
}
