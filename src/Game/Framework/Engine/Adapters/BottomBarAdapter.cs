namespace Game.Framework.Engine.Adapters;

/// <summary>The ground of the controls spans from one anchor to the other.</summary>
public abstract class BottomBarAdapter : ScreenAdapter
{
    public Node anchorLeft = null!, anchorRight = null!, bgParent = null!;
    public Sprite bg = null!;

    protected override void Adapt() => ExcuteAdapter();

    public void ExcuteAdapter()
    {
        float width = bgParent.ToLocal(anchorRight.WorldPosition).X - bgParent.ToLocal(anchorLeft.WorldPosition).X;
        bg.Size = bg.Size with { X = width };
    }
}
