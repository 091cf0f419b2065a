using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Falling fish that multiply.</summary>
public class PlayType203Parse(string data) : PlayTypeFishParse(PlayType.Type_203_RidureZizod, data)
{
    public Dictionary<int, int> fallDownSlotMults = [];

    /// <summary>What else is said of a cell; a blank for nothing.</summary>
    public Dictionary<int, string> fallDownSlotIndexsDic = [];

    protected override void ReadFallingFish(PlayTexts fish)
    {
        PlayTexts cell = fish[0].Cut('-');
        int slot = cell[0].Int();
        fallDownSlotIndexs!.Add(slot);
        fallDownSlotMults.Add(slot, cell[1].Int());
        fallDownSlotIndexsDic.Add(slot, fish.Present(1)?.Text ?? " ");
    }
}
