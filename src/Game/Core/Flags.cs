namespace Game.Core;

/// <summary>Flags that count once.</summary>
public static class Flags
{
    /// <summary>Reads a value and takes it back.</summary>
    public static T Take<T>(ref T value)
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
