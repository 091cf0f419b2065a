using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Free spins won during free spins.</summary>
public class PlayType154Parse(string data) : PlayTypeParseBase(PlayType.Type_154_ZoredovOdir2_Retriger)
{
    public int retriggerAddTime = new PlayText(data).Cut('_').Optional(0)?.Int() ?? -1;
}
