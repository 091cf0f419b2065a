namespace Game.Framework.Reels;

/// <summary>Frame animations of symbols.</summary>
public partial class IconAni : ViewBase
{
    public void SetAnimation(int frameRate, bool isLoop, string? spName = null) { }

    public bool PlayIcon256EftAnim(string eftTextureName, string atalsPreName) => false;

    public void SetDepth(int depth) { }
}
