namespace Game.Social.Leaderboard;

/// <summary>The five boards, and the three periods of each.</summary>
public enum EM_TopStyle { None, Top1, Top2, Top3, Top4, Top5, ThisWeek, ThisMonth, AllTime }
