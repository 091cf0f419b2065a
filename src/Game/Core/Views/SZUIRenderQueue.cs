namespace Game.Core.Views;

/// <summary>Draws the widgets of its object later than others at the same depth: 3000 is the usual turn.</summary>
[Unused("for templates; none needs it now")]
public class SZUIRenderQueue : ViewBase
{
    const int Usual = 3000;

    public int renderQueue = Usual;
    public bool runOnlyOnce = true;

    protected override void OnStart() => UpdateRenderer();

    public void UpdateRenderer()
    {
        foreach (Component component in Node.Components)
            if (component is Widget widget)
                widget.Depth = renderQueue - Usual;
        Enabled &= !runOnlyOnce;
    }
}
