namespace Tests.Rig;

/// <summary>A request that the game has sent.</summary>
public sealed record Sent(string Action, IReadOnlyDictionary<string, string> Form);
