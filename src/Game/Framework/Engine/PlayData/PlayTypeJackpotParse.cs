using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>A record that also tells what the machine's fixed jackpots are worth now.</summary>
public abstract class PlayTypeJackpotParse(PlayType playType) : PlayTypeParseBase(playType)
{
    public long miniValue, minorValue, majorValue, grandValue;

    protected void ReadJackpots(PlayText? values)
    {
        if (values?.Cut(',') is { } v)
            (miniValue, minorValue, majorValue, grandValue) = (v[0].Long(), v[1].Long(), v[2].Long(), v[3].Long());
    }
}
