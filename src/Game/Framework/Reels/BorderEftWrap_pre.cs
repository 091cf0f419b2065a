namespace Game.Framework.Reels;

/// <summary>A border around a symbol; art of the machine moves on it.</summary>
public class BorderEftWrap_pre : Component
{
    public Sprite sp = null!;
    public FrameAnimation? ani;

    /// <summary>Takes art of the machine; false, and nothing changes, when it has none of that name.</summary>
    public bool SetRes(string atlasPrePath, string textureName, string? spriteName)
    {
        if (!sp.Dress(atlasPrePath, textureName, spriteName))
            return false;
        sp.Node.SetActive(true);
        return true;
    }

    public void SetAnimation(int frameRate, bool isLoop, string? spName = null)
    {
        if (ani != null)
        {
            (ani.Rate, ani.Loop) = (frameRate, isLoop);
            ani.ResetToStart();
            ani.Enabled = true;
        }
        sp.SpriteName = spName ?? sp.SpriteName;
    }
}
