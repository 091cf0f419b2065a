namespace Game.PlayTypes.Second;

/// <summary>The room of a portrait machine that grows upwards: it steps back so far that all of it is seen, and the title makes way.</summary>
public class TallStage : Component
{
    const float Floor = -74, UnderTitle = 405, Ceiling = 545, Fading = 40;

    /// <summary>The lowest point of the machine, in the space of its panels.</summary>
    public float foot;
    public float largest = 0.72f;

    float m_height;

    /// <param name="height">From the foot up.</param>
    public void Fit(float height, float seconds) => Node.Vary(m_height, height, m_height == 0 ? 0 : seconds, Show, Ease.Linear);

    void Show(float height)
    {
        if (NewSlotPlayTypeCtrl.Instance.OrNull()?.Node is not { } stage)
            return;
        float scale = Math.Min(largest, (Ceiling - Floor) / (m_height = height));
        (stage.Scale, stage.Y) = (new(scale, scale, 1), Floor - foot * scale);
        World.Find("GameConsole")?.Find("Title")?.Alpha = Math.Clamp((UnderTitle + Fading - Floor - height * scale) / Fading, 0, 1);
    }
}
