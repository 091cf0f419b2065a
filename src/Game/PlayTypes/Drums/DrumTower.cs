using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes.Drums;

/// <summary>The window of reels that have more rows than they show: it opens upwards, and the beam with all on it rides on its top.</summary>
public class DrumTower : Component
{
    public TallStage stage = null!;
    public Sprite panelBg = null!, posts = null!;
    public Node beam = null!;

    /// <summary>What lies on the cells is cut like the columns.</summary>
    public ClipPanel held = null!;

    /// <summary>The height of what stands above the reels.</summary>
    public float headroom;

    float _twSH, m_height;

    public void Open(NewSlotView reels, int rows, float seconds)
    {
        SlotColumn first = reels.slotColumns[0];
        m_height = rows * first.ResetStep;
        stage.Fit(m_height + headroom, seconds);
        Node.Vary(_twSH, m_height, seconds, shown =>
        {
            panelBg.Height = beam.Y = _twSH = shown;
            posts.Height = shown - 2 * posts.Node.Y;
            Cut(held, 0);
            foreach (SlotColumn column in reels.slotColumns)
                Cut(column.Node.Get<ClipPanel>()!, -column.clipH / 2);
        }, Ease.Linear);
    }

    /// <summary>Something more stands on the beam, or no longer.</summary>
    public void AddHeadroom(float height) => stage.Fit(m_height + (headroom += height), 0.4f);

    void Cut(ClipPanel window, float foot) => (window.ClipCenter, window.ClipSize) = (new(0, foot + _twSH / 2), window.ClipSize with { Y = _twSH });

    /// <summary>Stretches an effect over all that is seen of a column.</summary>
    public Node Light(Node effect, SlotColumn column)
    {
        effect.Position = new(column.Node.X, _twSH / 2, -150);
        foreach (Sprite part in effect.GetAllInChildren<Sprite>())
            part.Height += _twSH;
        return effect;
    }
}
