using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

public class PlayType180Parse : PlayTypeLockParse
{
    public PlayType180Parse(string data) : base(PlayType.Type_180_DovorUrara)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        respinType = s.Optional(1)?.Int() ?? -1;
        respinTime = s.Optional(2)?.Int() ?? -1;
        ReadLocked(s.Optional(3));
        grandJackpotExtraInfo = s.Optional(4)?.Text;
        jackpotWin = s.Optional(5)?.Long() ?? 0;
        totalWin = s.Optional(6)?.Long() ?? 0;
        ReadNormal(s.Optional(7));
    }
}
