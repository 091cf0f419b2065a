namespace Game.Social.Tournaments;

/// <summary>What the views of a tournament want to know of its ranks.</summary>
public static class Ranks
{
    /// <summary>The player's own entry among those around him.</summary>
    public static RaceDB.RankInfo? Own => Race.m_nearPopInfo.Values.FirstOrDefault(IsOwn);

    /// <summary>The player would win a prize if the tournament ended now.</summary>
    public static bool HoldsPaidRank => Race.V_IsOpenRace && Own is { } own && Number(own.rank) <= Race.V_GetReawardNum;

    public static bool IsOwn(this RaceDB.RankInfo entry) => entry.UserId == Player.V_UserId;

    /// <summary>As the server writes it; null for a rank that wins nothing.</summary>
    public static string? Prize(this RaceDB.RankInfo entry) => Race.m_AllGetRewardInfo.GetValueOrDefault((int)Number(entry.rank))?.reward;

    /// <summary>Points as they are shown.</summary>
    public static long Score(this RaceDB.RankInfo entry) => Number(entry.pts) / (Phone.IfBigNum ? 10_000 : 100);
}
