namespace Engine.Content;

/// <summary>Pictures from files outside packages.</summary>
public static class Pictures
{
    /// <summary>Null when the bytes are no PNG or JPEG.</summary>
    public static Texture? Read(string name, byte[] bytes)
    {
        try
        {
            (int width, int height) = Headers.PictureSize(bytes);
            return new Texture(name, width, height, () => bytes);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
