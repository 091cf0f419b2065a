using Sound.Mix;
using Sound.Score;

namespace Sound;

/// <summary>A finished sound and the piece that it was played from.</summary>
public sealed record Take(string Name, Piece Piece, Recording Sound);
