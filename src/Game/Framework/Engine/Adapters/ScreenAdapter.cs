using System.Numerics;

namespace Game.Framework.Engine.Adapters;

/// <summary>Lays a part of the screen out for the screen's shape: again in every frame for some seconds, then it stays as long as the shape does.</summary>
public abstract class ScreenAdapter : ViewBase
{
    public bool Adapter = true, autoStopAdapter = true;
    public float adapterTime, adapterMaxTime = 3;

    Vector2 m_window;

    protected override void OnStart() => Adapt();

    protected override void OnFrame()
    {
        if (m_window != World.WindowArea)
        {
            m_window = World.WindowArea;
            (Adapter, adapterTime) = (true, 0);
        }
        if (Adapter)
            Adapt();
        if (autoStopAdapter && (adapterTime += World.Delta) > adapterMaxTime)
            Adapter = false;
    }

    protected abstract void Adapt();
}
