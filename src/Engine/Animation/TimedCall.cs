namespace Engine.Animation;

/// <summary>A method to be called some seconds after a state has begun.</summary>
sealed record TimedCall(double At, string Method, string? Value);
