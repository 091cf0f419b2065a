using System.Numerics;

namespace Desktop.Drawing;

/// <summary>Where the layout lies in the window: as large as fits, in the middle. All in pixels of the screen, y down.</summary>
public readonly record struct Letterbox(Vector2 Corner, float Scale, Vector2 Layout)
{
    public static Letterbox Fit(Vector2 window, Vector2 layout)
    {
        float scale = MathF.Max(MathF.Min(window.X / layout.X, window.Y / layout.Y), 0.01f);
        Vector2 free = window - layout * scale;
        return new(new(MathF.Round(free.X / 2), MathF.Round(free.Y / 2)), scale, layout);
    }

    public Vector2 Size => Layout * Scale;

    /// <summary>From pixels of the window to pixels of the layout around its middle, y up.</summary>
    public Vector2 ToLayout(Vector2 point)
    {
        Vector2 fromMiddle = (point - Corner) / Scale - Layout / 2;
        return new(fromMiddle.X, -fromMiddle.Y);
    }

    public Vector2 ToWindow(Vector2 point) => Corner + (new Vector2(point.X, -point.Y) + Layout / 2) * Scale;
}
