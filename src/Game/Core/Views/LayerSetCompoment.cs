namespace Game.Core.Views;

/// <summary>Puts its object at the depth of a layer.</summary>
[Unused("for templates; none needs it now")]
public class LayerSetCompoment : ViewBase
{
    public Layers layer;

    protected override void OnCreate() => Node.Z = (int)layer;
}
