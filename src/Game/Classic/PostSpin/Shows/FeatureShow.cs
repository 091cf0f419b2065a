using System.Numerics;
using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>The show of a feature on the reels. It is told its father, and tells him of its end by name.</summary>
public abstract class FeatureShow : ReelPiece
{
    const float LongestChange = 1.6f;

    protected static readonly Vector3 Middle = new(0, 0, -1);

    protected Node m_Father = null!;

    bool m_isSkipped;

    public void Init(Node father)
    {
        m_Father = father;
        StartRoutine(Steps());
    }

    protected abstract IEnumerator<Wait> Steps();

    /// <summary>A wait that the player may cut short by <see cref="OnClickEnd"/>.</summary>
    protected Wait Skippable(float seconds)
    {
        m_isSkipped = false;
        return Wait.Until(() => m_isSkipped || (seconds -= World.Delta) <= 0);
    }

    public void OnClickEnd() => m_isSkipped = true;

    /// <summary>Changes cells on the reels, and in the result that the wins are shown from.</summary>
    protected static void Change(List<int> cells, int symbol, EM_GAMEEVENT how)
    {
        foreach (int cell in cells)
        {
            Send(how, $"{cell}", $"{symbol}");
            Slots.F_SetIconIntByIndex(cell, symbol);
        }
    }

    /// <summary>The same with a fade, and one cell after the other, so that the player can follow; the result has them all at once.</summary>
    public static IEnumerator<Wait> ChangeInTurn(List<int> cells, int symbol)
    {
        foreach (int cell in cells)
            Slots.F_SetIconIntByIndex(cell, symbol);
        float pause = Math.Min(0.3f, LongestChange / Math.Max(1, cells.Count));
        foreach (int cell in cells)
        {
            Send(EM_GAMEEVENT.ChangeIconPicAlpha, $"{cell}", $"{symbol}");
            yield return Wait.Seconds(pause);
        }
    }
}
