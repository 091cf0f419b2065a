namespace Game.Framework.Engine.Adapters;

/// <summary>Lays a part of the screen out for the screen's shape: again in every frame for some seconds, then it stays.</summary>
public abstract class ScreenAdapter : ViewBase
{
    public bool Adapter = true, autoStopAdapter = true;
    public float adapterTime, adapterMaxTime = 3;

    protected override void OnStart() => Adapt();

    protected override void OnFrame()
    {
        if (Adapter)
            Adapt();
        if (!autoStopAdapter || (adapterTime += World.Delta) <= adapterMaxTime)
            return;
        Adapter = autoStopAdapter = false;
        Enabled = false;
    }

    protected abstract void Adapt();
}
