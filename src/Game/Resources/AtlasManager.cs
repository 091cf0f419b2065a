namespace Game.Resources;

/// <summary>Atlases made while the game runs, from textures that it loads.</summary>
public partial class AtlasManager : ViewBase
{
    public void F_RemoveAllAtlas() { }

    /// <summary>Shows another picture in place of the sprite's own atlas texture, in its natural size.</summary>
    public void F_ChangeImageTexture(Sprite? Image, Texture? LoadPng)
    {
        if (!Image.Exists() || !LoadPng.Exists() || !Image.Atlas.Exists())
            return;
        Image.Atlas.Texture = LoadPng;
        Image.MakePixelPerfect();
    }
}
