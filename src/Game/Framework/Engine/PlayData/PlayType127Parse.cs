using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>The rate that a special column shows.</summary>
public class PlayType127Parse(string data) : PlayTypeParseBase(PlayType.Type_127_SpecialRate)
{
    public int rate = new PlayText(data).Cut('_')[0].Int();
}
