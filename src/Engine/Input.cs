using System.Numerics;

namespace Engine;

/// <summary>What the player does, as the window or a test reports it; it takes effect at the start of the next frame.</summary>
public sealed class Input(World world)
{
    readonly Queue<Action> m_reports = new();

    /// <summary>In layout pixels around the middle of the screen.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>The button or finger is down.</summary>
    public bool Down { get; private set; }

    /// <summary>True during the frame in which the back key (Escape) was pressed.</summary>
    public bool Back { get; private set; }

    public void Move(Vector2 to) => m_reports.Enqueue(() => Pointer = to);

    public void Press() => m_reports.Enqueue(() => Down = true);

    public void Release() => m_reports.Enqueue(() => Down = false);

    public void PressBack() => m_reports.Enqueue(() => Back = true);

    internal void Dispatch()
    {
        Back = false;
        while (m_reports.TryDequeue(out Action? report))
            report();
        _ = world;
    }
}
