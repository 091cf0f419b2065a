namespace Game.Core.Views;

/// <summary>Turns sprites grey, for what is locked, lost or not yet found.</summary>
public static class SpriteLook
{
    public static void SetGray(this Sprite sprite) => sprite.Gray = true;

    public static void SetNormal(this Sprite sprite) => sprite.Gray = false;
}
