namespace Game.Quests;

/// <summary>Where coins came from, by the partners' numbers.</summary>
public enum CoinSource { Welcome = 5, DailyTasks = 8, Tournament = 10, FacebookBonus = 11 }
