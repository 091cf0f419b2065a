namespace Game.PlayTypes.Second;

/// <summary>The room of a portrait machine that grows upwards: it steps back so far that all of it is seen, and the title makes way.</summary>
public class TallStage : Component
{
    const float Floor = -74, UnderTitle = 405, Ceiling = 545;

    /// <summary>The lowest point of the machine, in the space of its panels.</summary>
    public float foot;
    public float largest = 0.72f;

    /// <param name="height">From the foot up.</param>
    public void Fit(float height, float seconds)
    {
        if (NewSlotPlayTypeCtrl.Instance.OrNull()?.Node is not { } stage)
            return;
        float scale = Math.Min(largest, (Ceiling - Floor) / height);
        stage.ScaleTo(new(scale, scale, 1), seconds, Ease.Linear);
        stage.MoveTo(stage.Position with { Y = Floor - foot * scale }, seconds, Ease.Linear);
        World.Find("GameConsole")?.Find("Title")?.FadeTo(Floor + height * scale > UnderTitle ? 0 : 1, seconds / 2);
    }
}
