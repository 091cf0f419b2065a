namespace Game.Core;

/// <summary>Where coins came from, by the partners' numbers.</summary>
public enum CoinSource { Piggy = 3, Welcome = 5, Rating = 6, Video = 7, DailyTasks = 8, Tournament = 10, FacebookBonus = 11 }
