using System.Numerics;

namespace Engine;

/// <summary>Sides of the screen, or, with <see cref="Outer"/>, of the whole window.</summary>
[Flags]
public enum Edges { None = 0, Left = 1, Right = 2, Top = 4, Bottom = 8, Outer = 16 }

public sealed partial class World
{
    /// <summary>The longer side of the screen for each pixel of the shorter one, at least and at most.</summary>
    const float Squarest = 4 / 3f, Longest = 2.4f;

    bool m_portrait;
    Vector2 m_window;

    /// <summary>The screen stands upright.</summary>
    public bool Portrait
    {
        get => m_portrait;
        set
        {
            m_portrait = value;
            FitScreen();
        }
    }

    /// <summary>The size of the window that shows the world: the screen takes its shape, as far as it may. Without one it is like the layout.</summary>
    public Vector2 Window
    {
        get => m_window;
        set
        {
            if (m_window == value)
                return;
            m_window = value;
            FitScreen();
        }
    }

    /// <summary>What templates and scenes are made for. It is always whole, in the middle of the screen.</summary>
    public Vector2 Layout => m_portrait ? new(720, 1280) : new(1280, 720);

    /// <summary>The size of the screen, in pixels of the layout.</summary>
    public Vector2 ScreenSize { get; private set; } = new(1280, 720);

    /// <summary>All that the window shows, in pixels of the layout: more than the screen where the window is longer or squarer than that may be.</summary>
    public Vector2 WindowArea { get; private set; } = new(1280, 720);

    /// <summary>How far these edges lie beyond those of the layout.</summary>
    internal Vector2 Margin(Edges edges) => ((edges.HasFlag(Edges.Outer) ? WindowArea : ScreenSize) - Layout) / 2;

    void FitScreen()
    {
        Vector2 before = WindowArea, window = m_window.X > 0 && m_window.Y > 0 ? m_window : Layout;
        float shape = Math.Clamp(m_portrait ? window.Y / window.X : window.X / window.Y, Squarest, Longest);
        float longer = MathF.Max(1280, 720 * shape), shorter = MathF.Max(720, 1280 / shape);
        ScreenSize = m_portrait ? new(shorter, longer) : new(longer, shorter);
        WindowArea = window * MathF.Max(ScreenSize.X / window.X, ScreenSize.Y / window.Y);
        if (WindowArea != before)
            Root.MarkMoved();
    }

    /// <summary>
    /// A picture that covers all of the layout covers all of the window: how much larger it has to be, around the middle of the screen.
    /// </summary>
    /// <param name="area">On the screen.</param>
    internal float Cover(in Area area)
    {
        Vector2 window = WindowArea / 2;
        return Spans(area) == (true, true)
            ? MathF.Max(1, MathF.Max(MathF.Max(window.X / -area.Left, window.X / area.Right), MathF.Max(window.Y / -area.Bottom, window.Y / area.Top)))
            : 1;
    }

    /// <summary>Whether something reaches from side to side of the layout, and from its top to its foot.</summary>
    internal (bool Across, bool Down) Spans(in Area area)
    {
        const float Nearly = 1;
        Vector2 layout = Layout / 2 - new Vector2(Nearly);
        return (area.Left <= -layout.X && area.Right >= layout.X, area.Bottom <= -layout.Y && area.Top >= layout.Y);
    }
}
