using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Blocks of prizes that grow together.</summary>
public class PlayType159Parse : PlayTypeJackpotParse
{
    public int respinTriggerType;
    public int respinLeftTime, respinTotalTime;
    public List<int>? combineIndexs;
    public List<RewordCombineInfo>? rewordCombineInfos;
    public long jackpotsReword;

    /// <summary>What the respins have won; else -1.</summary>
    public long totalWin = -1;

    public PlayType159Parse(string data) : base(PlayType.Type_159_DoroviVirovod2_SpinInfo)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        respinTriggerType = s.Optional(1)?.Int() ?? 0;
        if (s.Optional(2)?.Cut('-') is { } respins)
            (respinLeftTime, respinTotalTime) = (respins[0].Int(), respins[1].Int());
        combineIndexs = s.Optional(3)?.Ints('-');
        rewordCombineInfos = s.Optional(4)?.Texts().ConvertAll(block => new RewordCombineInfo(block));
        jackpotsReword = s.Optional(5)?.Long() ?? 0;
        totalWin = s.Optional(6)?.Long() ?? -1;
    }

    public override (int left, int total)? Respins => (respinLeftTime, respinTotalTime);
}
