using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>The choice between respins and free spins, when there are both.</summary>
public class PlayType158Parse : PlayTypeParseBase
{
    public long respinTime, freespinTime;

    public PlayType158Parse(string data) : base(PlayType.Type_158_DoroviVirovod2_FreespinRespinSelect)
    {
        PlayTexts times = new PlayText(data).Cut(',');
        respinTime = times.Optional(0)?.Int() ?? 0;
        freespinTime = times.Optional(1)?.Int() ?? 0;
    }
}
