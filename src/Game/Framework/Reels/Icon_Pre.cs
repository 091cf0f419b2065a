using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>One picture of an atlas, made from a template.</summary>
public partial class Icon_Pre : ViewBase
{
    public Sprite sp = null!;

    /// <summary>Shows a sprite of an atlas drawn on the machine's own texture; false, and nothing changes, when it has no such texture.</summary>
    public bool SetIcon(string atlasPrePath, string textureName, string spriteName)
    {
        if (Assets.Atlas(atlasPrePath) is not { } atlas
            || m_ControlMgr.m_ResHelper.F_GetTextureInResPack(m_ControlMgr.m_DBMgr.PackName, textureName) is not { } texture)
            return false;
        sp.Atlas = atlas.With(textureName, texture);
        sp.SpriteName = spriteName;
        Node.SetActive(true);
        return true;
    }

    public void UpdateAtalas(string atlasPrePath) => sp.Atlas = Assets.Atlas(atlasPrePath) ?? sp.Atlas;

    public void UpateIcon(string spriteName) => sp.SpriteName = spriteName;

    public void UpdateSpriteWH(int width, int height) => sp.Size = new Vector2(width, height);

    public void SetDepth(int depth) => sp.Depth = depth;
}
