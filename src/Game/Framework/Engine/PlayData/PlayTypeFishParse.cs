using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Fish that are collected and fall down onto the reels. Five sections or more announce a mini game.</summary>
public abstract class PlayTypeFishParse : PlayTypeJackpotParse
{
    public float betValue;
    public int collectCount;

    /// <summary>Cells collected with this spin.</summary>
    public List<int>? newCollectIndex;

    public List<int>? fallDownSlotIndexs;
    public string? miniGameData;

    protected PlayTypeFishParse(PlayType playType, string data) : base(playType)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        betValue = s[0].Float();
        ReadJackpots(s.Present(1));
        if (s.Present(2)?.Cut('-') is { } collected)
        {
            collectCount = collected[0].Int();
            newCollectIndex = collected.Present(1)?.Ints();
        }
        if (s.Present(3) is { } falling)
        {
            fallDownSlotIndexs = [];
            foreach (PlayTexts fish in falling.FilledItems('|'))
                ReadFallingFish(fish);
        }
        if (s.Count > 4)
            miniGameData = s.Rest(4);
    }

    protected abstract void ReadFallingFish(PlayTexts fish);
}
