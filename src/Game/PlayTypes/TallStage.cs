using System.Numerics;
using Game.Framework.Engine.Adapters;

namespace Game.PlayTypes;

/// <summary>The room of a portrait machine that grows upwards: it steps back so far that all of it is seen, and the title makes way.</summary>
public class TallStage : Component
{
    const float Console = -158, UnderTitle = 390, Ceiling = 545, Fading = 40;

    /// <summary>The lowest point of the machine, in the space of its panels.</summary>
    public float foot;
    public float largest = 0.735f;

    Vector2 m_size;
    Node? m_title;

    /// <param name="height">From the foot up.</param>
    /// <param name="width">What stands beside the reels is seen, too.</param>
    public void Fit(float height, float seconds, float width = 0)
    {
        Vector2 before = m_size, size = new(width, height);
        Node.Vary(0, 1, before.Y == 0 ? 0 : seconds, part => m_size = Vector2.Lerp(before, size, part), Ease.Linear);
    }

    protected override void OnStart() => m_title = World.Find("GameConsole")?.Find("Title");

    /// <summary>In every frame, as the panel is also fitted to the window whenever that changes.</summary>
    protected override void OnLateFrame()
    {
        if (m_size.Y == 0 || NewSlotPlayTypeCtrl.Instance.OrNull()?.Node is not { } stage)
            return;
        float taller = (World.ScreenSize.Y - World.Layout.Y) / 2, floor = Console - taller;
        float scale = Math.Min(largest, Math.Min((Ceiling + taller - floor) / m_size.Y, World.ScreenSize.X / m_size.X));
        (stage.Scale, stage.Y) = (new(scale, scale, 1), floor - foot * scale);
        m_title?.Alpha = Math.Clamp((UnderTitle + taller + Fading - floor - m_size.Y * scale) / Fading, 0, 1);
    }
}
