namespace Game.Core.Views;

/// <summary>Puts its object at the depth of a layer.</summary>
public class LayerSetCompoment : ViewBase
{
    public Layers layer;

    protected override void OnCreate() => Node.Z = (int)layer;
}
