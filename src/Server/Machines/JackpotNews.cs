namespace Server.Machines;

/// <summary>A jackpot that somebody has won, for the lobby's ticker.</summary>
public sealed record JackpotNews(string Id, int Machine, string Name, long Prize, DateTime Won = default, string Player = "");
