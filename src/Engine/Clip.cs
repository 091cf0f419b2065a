namespace Engine;

/// <summary>A sound or piece of music. Its length is known whether or not anything can play it: the game times itself by it.</summary>
public sealed class Clip(string name, float seconds, Func<byte[]> encoded) : Living
{
    public string Name { get; } = name;

    /// <summary>Package and file, for the log.</summary>
    public string Place { get; init; } = name;

    public float Seconds { get; } = seconds;
    public byte[] Encoded => encoded();

    public void Destroy() => IsDestroyed = true;
}
