namespace Engine.Animation;

/// <summary>A flag that leads to a state, from one state or from all.</summary>
sealed record Turn(string Flag, bool Is, string State, string From);
