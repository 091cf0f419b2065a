using System.Diagnostics.CodeAnalysis;

namespace Game.Core;

/// <summary>Flags that count once.</summary>
public static class Flags
{
    /// <summary>Reads a value and takes it back.</summary>
    /// <param name="value">Is null afterwards, not empty, when it is a text or a list: the compiler asks for a field that may be.</param>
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
