using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>One picture of an atlas, made from a template.</summary>
public class Icon_Pre : ViewBase
{
    public Sprite sp = null!;

    /// <summary>Shows a sprite of an atlas drawn on the machine's own texture; false, and nothing changes, when it has no such texture.</summary>
    public bool SetIcon(string atlasPrePath, string textureName, string spriteName)
    {
        if (!sp.Dress(atlasPrePath, textureName, spriteName))
            return false;
        Node.SetActive(true);
        return true;
    }

    public bool SetRes(string atlasPrePath, string textureName, string spriteName) => SetIcon(atlasPrePath, textureName, spriteName);

    public void UpdateAtalas(string atlasPrePath) => sp.Atlas = Assets.Atlas(atlasPrePath) ?? sp.Atlas;

    public void UpateIcon(string spriteName) => sp.SpriteName = spriteName;

    public void UpdateSpriteWH(int width, int height) => sp.Size = new Vector2(width, height);

    public void SetDepth(int depth) => sp.Depth = depth;

    public void Hide() => Node.SetActive(false);
}
