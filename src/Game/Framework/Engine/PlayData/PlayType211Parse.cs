using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Respins with locked cells, more rows and falling wilds.</summary>
public class PlayType211Parse : PlayTypeParseBase
{
    public int triggerType;
    public int leftTime, respinTotalTime = 1;

    /// <summary>Rows to be seen.</summary>
    public int showLine;

    public List<int>? lockPos, randomColLs;
    public List<string>? rateInfo;
    public List<int>? randomWildPos;

    /// <summary>The cells that turn wild, by their column.</summary>
    public Dictionary<int, List<int>>? colWildMap;

    public PlayType211Parse() : base(0) { }

    public PlayType211Parse(string data) : base(PlayType.Type_211_Ziriredozo)
    {
        ParsePLData(data);
        PlayTexts s = new PlayText(data).Cut('_');
        randomColLs = s.Optional(4)?.Ints();
        rateInfo = s.Optional(5)?.Texts();
        randomWildPos = s.Optional(6)?.Ints();
        colWildMap = randomWildPos?.GroupBy(slot => Cell(slot).colIndex).ToDictionary(column => column.Key, column => column.ToList());
    }

    public override (int left, int total)? Respins => (leftTime, respinTotalTime);

    /// <summary>What the machine remembers between visits.</summary>
    public void ParsePLData(string data)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        triggerType = s.Optional(0)?.Int() ?? 0;
        leftTime = s.Optional(1)?.Int() ?? 0;
        showLine = s.Optional(2)?.Int() ?? 0;
        lockPos = s.Optional(3)?.Ints();
    }
}
