namespace Game.Commerce.Props;

/// <summary>One booster on the panel of a machine.</summary>
public class SpinBoosterKey : Component
{
    public TouchArea box = null!;

    /// <summary>Shown while it can't be had; while it is chosen; while the player is pointed to it.</summary>
    public Node cover = null!, effect = null!, hand = null!;

    public Label label = null!;

    public int Count { get; private set; }
    public bool IsChosen { get; private set; }

    /// <summary>The one that is chosen counts as spent.</summary>
    public void Show(int count, bool chosen)
    {
        (Count, IsChosen) = (count, chosen);
        label.Text = $"{(chosen ? count - 1 : count)}";
        effect.SetActive(chosen);
    }

    /// <param name="locked">It can be pressed, but only to hear when it opens.</param>
    public void Allow(bool allowed, bool locked)
    {
        box.Enabled = allowed;
        cover.SetActive(!allowed || locked);
    }
}
