namespace Game.Net;

/// <summary>The moments that Amazon's game services would count, told by the Amazon edition. No service hangs behind them.</summary>
public class AmazonHelper : ViewBase
{
    public enum EM_LeaderBoardsId { levelLeader }

    public enum EM_AchievementsId { Spin100, bigWin5, megaWin5, freeSpin10, bonusGame10 }

    public sealed record AchievementAddValueInfo(string id, float addVal);

    public Dictionary<EM_LeaderBoardsId, string> m_LeaderId = [];
    public Dictionary<EM_AchievementsId, AchievementAddValueInfo> m_AchievementId = [];

    public void InitAchievement() => m_AchievementId = new()
    {
        [EM_AchievementsId.Spin100] = new("spin_100", 1),
        [EM_AchievementsId.bigWin5] = new("big_win_5", 20),
        [EM_AchievementsId.megaWin5] = new("mega_win_5", 20),
        [EM_AchievementsId.freeSpin10] = new("free_spin_10", 10),
        [EM_AchievementsId.bonusGame10] = new("bonus_game_10", 10),
    };

    public void F_InitAGS() { }

    public void F_SetLeaderBoardsValue(int id, int val) { }

    public void F_AddAchievement(int id) { }

    public void F_SetAchievementsValue(string id, float val) { }

    public void InitLeaderBoards() { }

    public void RequestAchievements() { }

    // what the service would answer
    public void serviceReadyHandler() { }
    public void serviceNotReadyHandler(string error) { }
    public void submitScoreSucceeded(string leaderboardId) { }
    public void submitScoreFailed(string leaderboardId, string error) { }
    public void RequestAchievementsFailed(string error) { }
    public void updateAchievementSucceeded(string AchievementId) { }
    public void updateAchievementFailed(string AchievementId, string error) { }
}
