namespace Engine.Animation;

/// <summary>Leads a <see cref="StateAnimation"/> from one state, or from any, to another when a flag is set.</summary>
sealed record Turn(string Flag, bool Is, string State, string From);
