using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Tall wilds: where they begin and how many cells they take.</summary>
public class PlayType181Parse : PlayTypeParseBase
{
    public Dictionary<int, int> slotIndexAnimMap = [];

    public PlayType181Parse(string data) : base(PlayType.Type_181_DovorUrara)
    {
        foreach (PlayTexts wild in new PlayText(data).FilledItems('-'))
            slotIndexAnimMap.Add(wild[0].Int(), wild[2].Int());
    }
}
