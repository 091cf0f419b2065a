using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Something that may be destroyed while others still refer to it.</summary>
public abstract class Living
{
    public bool IsDestroyed { get; internal set; }
}

public static class LivingExtensions
{
    /// <summary>False for null and for what has been destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this Living? thing) => thing is { IsDestroyed: false };

    /// <summary>The thing itself, or null once it has been destroyed, so that <c>?.</c> can follow.</summary>
    public static T? OrNull<T>(this T? thing) where T : Living => thing.Exists() ? thing : null;
}
