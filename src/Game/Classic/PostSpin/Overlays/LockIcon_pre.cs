namespace Game.Classic.PostSpin.Overlays;

/// <summary>A symbol that keeps its cell while the reels turn.</summary>
public class LockIcon_pre : ViewBase
{
    public Sprite MySprite = null!;

    public void InitLockIcon(string symbol) => MySprite.SpriteName = symbol;
}
