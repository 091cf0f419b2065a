using Game.Framework.Engine.Adapters;

namespace Game.PlayTypes.Second;

/// <summary>The room of a portrait machine that grows upwards: it steps back so far that all of it is seen, and the title makes way.</summary>
public class TallStage : Component
{
    const float Console = -158, UnderTitle = 350, Ceiling = 545, Fading = 40;

    /// <summary>The lowest point of the machine, in the space of its panels.</summary>
    public float foot;
    public float largest = 0.735f;

    float m_height;
    Node? m_title;

    /// <param name="height">From the foot up.</param>
    public void Fit(float height, float seconds) => Node.Vary(m_height, height, m_height == 0 ? 0 : seconds, now => m_height = now, Ease.Linear);

    protected override void OnStart() => m_title = World.Find("GameConsole")?.Find("Title");

    /// <summary>In every frame, as the panel is also fitted to the window whenever that changes.</summary>
    protected override void OnLateFrame()
    {
        if (m_height == 0 || NewSlotPlayTypeCtrl.Instance.OrNull()?.Node is not { } stage)
            return;
        float taller = (World.ScreenSize.Y - World.Layout.Y) / 2, floor = Console - taller;
        float scale = Math.Min(largest, (Ceiling + taller - floor) / m_height);
        (stage.Scale, stage.Y) = (new(scale, scale, 1), floor - foot * scale);
        m_title?.Alpha = Math.Clamp((UnderTitle + taller + Fading - floor - m_height * scale) / Fading, 0, 1);
    }
}
