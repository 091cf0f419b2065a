namespace Game.PlayTypes.Pigs;

/// <summary>What one of the stacked panels has beside its reels.</summary>
public class PigFloor : Component
{
    /// <summary>The meter, and its places for coins from the left.</summary>
    public Node Collect = null!, Icons = null!;

    /// <summary>Flashes when the floor above it moves.</summary>
    public Node RavudOzeda_mianban = null!;

    public void ShowMeter(bool isShown)
    {
        Collect.SetActive(isShown);
        foreach (Node place in Icons.Children)
            place.SetActive(false);
    }
}
