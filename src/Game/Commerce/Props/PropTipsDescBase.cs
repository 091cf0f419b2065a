namespace Game.Commerce.Props;

/// <summary>What a bubble says of a booster.</summary>
public class PropTipsDescBase : ViewBase
{
    /// <summary>The bubble is about to show.</summary>
    public virtual void Refresh() { }
}
