namespace Engine;

/// <summary>A picture. The window turns it into what the screen needs when it is first drawn, and lets go of that when it is destroyed.</summary>
public sealed class Texture(string name, int width, int height, Func<byte[]> encoded) : Living
{
    public string Name { get; } = name;

    /// <summary>Package and file, for the log.</summary>
    public string Place { get; init; } = name;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>The picture as PNG or JPEG.</summary>
    public byte[] Encoded => encoded();

    public void Destroy() => IsDestroyed = true;
}
