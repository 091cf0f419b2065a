using System.Diagnostics.CodeAnalysis;

namespace Game.Core;

/// <summary>Flags that count once.</summary>
public static class Flags
{
    /// <summary>Reads a value and takes it back.</summary>
    /// <param name="value">A text or a list is null afterwards, so the compiler wants a field that may be null.</param>
    public static T Take<T>([MaybeNull] ref T value)
    {
        T old = value;
        value = default!;
        return old;
    }

    /// <summary>True when it is asked for the first time.</summary>
    public static bool FirstTime(ref bool had)
    {
        bool isFirst = !had;
        had = true;
        return isFirst;
    }
}
