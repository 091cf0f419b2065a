namespace Game.Framework.Reels;

/// <summary>Plays the frames of a symbol, out of the machine's package.</summary>
public class IconAni : ViewBase
{
    Sprite Sprite => Node.Get<Sprite>()!;

    /// <summary>Plays from the first frame.</summary>
    /// <param name="spName">The sprite to begin with; null keeps the one that shows.</param>
    public void SetAnimation(int frameRate, bool isLoop, string? spName = null)
    {
        if (Node.Get<FrameAnimation>() is { } player)
        {
            (player.Rate, player.Loop) = (frameRate, isLoop);
            ResetAnim();
        }
        Sprite.SpriteName = spName ?? Sprite.SpriteName;
    }

    public void ResetAnim()
    {
        if (Node.Get<FrameAnimation>() is not { } player)
            return;
        player.ResetToStart();
        player.Enabled = true;
    }

    public void SetDepth(int depth) => Sprite.Depth = depth;

    public void Hide() => Node.SetActive(false);

    /// <summary>False when the machine has no such picture.</summary>
    public bool SetRes(string atlasPreName, string textureName)
    {
        if (!Sprite.Dress(PackageArt.Animations + atlasPreName, textureName, null))
            return false;
        Node.SetActive(true);
        return true;
    }

    public bool PlayIcon256EftAnim(string eftTextureName, string atalsPreName)
    {
        Log.Info(eftTextureName);
        return SetRes(atalsPreName, eftTextureName);
    }

    public bool PlayIcon256Anim(string iconIndex) => SetRes($"Icon{iconIndex}_256", $"icon_{iconIndex}_Anim");

    public bool PlayIconWild256Anim() => SetRes("Icon11_256", "WildAnim");

    public bool PlayIconScatter256Anim() => SetRes("ScatterAnim_256", "ScatterAnim");

    // A machine without pictures of their own for symbols that land shows those of their wins.

    public bool PlayIconScatterAppearAnim() => SetRes("FirstSpeedUpAnim", "firstSpeedUp") || PlayIconScatter256Anim();

    public bool PlayIconBonus256Anim() => SetRes("BonusAnim_256", "BonusAnim");

    public bool PlayIconBonusAppearAnim() => SetRes("FirstSpeedUpAnim2", "firstSpeedUp2") || PlayIconBonus256Anim();

    public bool PlayColSpeedUpFrameAnim() => SetRes("ColSpeedUpFrameAni", "ColSpeedUpFrameTex");
}
