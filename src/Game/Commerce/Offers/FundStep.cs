namespace Game.Commerce.Offers;

/// <summary>What one step of a fund pays.</summary>
public class FundStep : Component
{
    public Sprite picture = null!;
    public Label coins = null!, wilds = null!, doublers = null!, diamonds = null!;
    public Node collectedMark = null!, button = null!;

    /// <param name="sprite">Its picture, if the shop has one of that name.</param>
    public void Refresh(LevelDB.FundInfo? step, string sprite)
    {
        Node.SetActive(step != null);
        if (step is null)
            return;
        (coins.Text, wilds.Text, doublers.Text, diamonds.Text) = ($"{step.FundCoin:n0}", $"{step.FundWild}x", $"{step.FundDouble}x", $"{step.FundDiam}x");
        if (picture.Atlas?.Find(sprite) != null)
            picture.SpriteName = sprite;
    }

    public void Mark(bool collected, bool ready)
    {
        collectedMark.SetActive(collected);
        button.SetActive(ready && !collected);
    }
}
