namespace Game.Features;

/// <summary>A collected symbol on its way.</summary>
public class CollectSpriteIcon_pre : FlyingPoint
{
    const float InFront = -20;

    /// <summary>Shows which symbol it is, for bars that collect several.</summary>
    public Node? IconPic;
    public Sprite? IconSprite;

    /// <param name="onlyIconNum">The symbol to show, 0 for none.</param>
    public void F_Init(float fromX, float fromY, float toX, float toY, int onlyIconNum)
    {
        if (onlyIconNum != 0)
        {
            IconPic?.SetActive(true);
            IconSprite?.SpriteName = onlyIconNum.ToString();
        }
        int effect = Slots.CollectEff;
        Fly(new(fromX, fromY, InFront), new(toX, toY, InFront), effect == 10 ? 0.7f : 0.2f, effect - 1);
    }
}
