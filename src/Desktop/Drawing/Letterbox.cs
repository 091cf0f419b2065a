using System.Numerics;

namespace Desktop.Drawing;

/// <summary>Where the game's screen lies in the window: as large as fits, in the middle. All in pixels of the window, y down.</summary>
public readonly record struct Letterbox(Vector2 Corner, float Scale, Vector2 Screen)
{
    public static Letterbox Fit(Vector2 window, Vector2 screen)
    {
        float scale = MathF.Max(MathF.Min(window.X / screen.X, window.Y / screen.Y), 0.01f);
        Vector2 free = window - screen * scale;
        return new(new(MathF.Round(free.X / 2), MathF.Round(free.Y / 2)), scale, screen);
    }

    /// <summary>Nothing is left beside the screen.</summary>
    public bool IsAll => Corner == Vector2.Zero;

    public Vector2 Size => Screen * Scale;

    /// <summary>From pixels of the window to those of the screen around its middle, y up.</summary>
    public Vector2 ToLayout(Vector2 point)
    {
        Vector2 fromMiddle = (point - Corner) / Scale - Screen / 2;
        return new(fromMiddle.X, -fromMiddle.Y);
    }

    public Vector2 ToWindow(Vector2 point) => Corner + (new Vector2(point.X, -point.Y) + Screen / 2) * Scale;
}
