using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Cells that turn into the symbol of a factor.</summary>
public class PlayType183Parse : PlayTypeParseBase
{
    public Dictionary<int, List<int>> ratePosMap = [];

    public PlayType183Parse(string data) : base(PlayType.Type_183_RavudOzeda)
    {
        foreach (PlayTexts group in new PlayText(data).FilledItems('|', between: '-'))
            if (group.Optional(1) is { } slots)
                ratePosMap.Add(group[0].Int(), slots.Ints());
    }
}
