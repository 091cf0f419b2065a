using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Symbols that are collected for the Grand jackpot.</summary>
public class PlayType210Parse : PlayTypeJackpotParse
{
    public int winJackpotType;
    public long winJackpotValue;
    public List<int>? collectPosLs;
    public int collectCount, moreNeedCollect, curTotalCollectCount;

    /// <summary>Symbols that were missing when the machine was entered.</summary>
    public int initCollectMore;

    public PlayType210Parse() : base(0) { }

    public PlayType210Parse(string data) : base(PlayType.Type_210_Ziriredozo)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        grandValue = s[0].Long();
        winJackpotType = s.Optional(1)?.Int() ?? 0;
        winJackpotValue = s.Present(2)?.Long() ?? 0;
        collectPosLs = s.Optional(3)?.Ints();
        ReadCounts(s, 4);
    }

    public override bool WonJackpot => winJackpotValue > 0;

    /// <summary>What the machine remembers between visits.</summary>
    public void ParsePLData(string data)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        initCollectMore = s.Present(2)?.Int() ?? 0;
        ReadCounts(s, 3);
    }

    void ReadCounts(PlayTexts s, int first)
    {
        collectCount = s.Present(first)?.Int() ?? 0;
        moreNeedCollect = s.Present(first + 1)?.Int() ?? 0;
        curTotalCollectCount = s.Present(first + 2)?.Int() ?? 0;
    }
}
