namespace Game.Classic.FeatureBars;

/// <summary>Wilds that are collected above the reels, two for each.</summary>
public partial class CollectWildTwoBar_pre : ViewBase
{
    /// <summary>The collected ones, and the lights of reels and places.</summary>
    public List<Node> SpriteCollects = [], ReelEffs = [], PlaceEffs = [];

    public void StartEff(int reel, bool on) => ReelEffs[reel].SetActive(on);

    public void StartTwoDianEff(int place, bool on) => PlaceEffs[place].SetActive(on);

    /// <summary>A reel has used up what it had collected.</summary>
    public void HideSprites(int reel)
    {
        SpriteCollects[2 * reel].SetActive(false);
        SpriteCollects[2 * reel + 1].SetActive(false);
    }
}
