using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>The values of three jackpots.</summary>
public class PlayType171Parse : PlayTypeJackpotParse
{
    public PlayType171Parse(string data) : base(PlayType.Type_171_Vodeder7772_JackpotValue)
    {
        PlayTexts v = new PlayText(data).Cut(',');
        if (v.Count > 2)
            (minorValue, majorValue, grandValue) = (v[0].Long(), v[1].Long(), v[2].Long());
    }
}
