/*
 * Counts its own OnFrame calls and, once a period of real time is over, writes them as a rate per
 * second.
 */
namespace Game.Core.Tools;

/// <summary>Shows how many frames were drawn in the last second.</summary>
public class FpsGUI : ViewBase
{
    public float fpsMeasurePeriod = 1;
    public Label m_Text = null!;

    int m_FpsAccumulator;
    double m_FpsNextPeriod;

    protected override void OnStart() => m_FpsNextPeriod = World.RealTime() + fpsMeasurePeriod;

    protected override void OnFrame()
    {
        m_FpsAccumulator++;
        if (World.RealTime() <= m_FpsNextPeriod)
            return;
        int fps = (int)(m_FpsAccumulator / fpsMeasurePeriod);
        m_FpsAccumulator = 0;
        // Moves on from the old deadline, not from now, so late frames don't add up to a drift.
        m_FpsNextPeriod += fpsMeasurePeriod;
        m_Text.Text = $"{fps} FPS";
        m_Text.Color = fps >= 20 ? Color.White : fps > 15 ? new(1, 1, 0) : new(1, 0, 0);
    }
}
