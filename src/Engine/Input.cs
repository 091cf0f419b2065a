using System.Numerics;

namespace Engine;

public enum Key { Backspace, Delete, Enter, Left, Right, Home, End }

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

    /// <summary>Notches of the wheel, up is positive.</summary>
    public void Scroll(float notches) { }

    public void PressBack() => m_reports.Enqueue(() => Back = true);

    /// <summary>A character was written.</summary>
    public void Type(char character) { }

    /// <summary>A key for the text field that has the keyboard.</summary>
    public void PressKey(Key key) { }

    internal void Dispatch()
    {
        Back = false;
        while (m_reports.TryDequeue(out Action? report))
            report();
        _ = world;
    }
}
