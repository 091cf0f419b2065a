using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

public class PlayType147Parse(string data) : PlayTypeFishParse(PlayType.Type_147_RidureZizod, data)
{
    protected override void ReadFallingFish(PlayTexts fish) => fallDownSlotIndexs!.Add(fish[0].Int());
}
