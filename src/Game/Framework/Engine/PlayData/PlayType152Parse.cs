using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>A game of boxes.</summary>
public class PlayType152Parse : PlayTypeParseBase
{
    public int wildCount;
    public int boxCount = -1;
    public int curStep;

    /// <summary>What all boxes hold; a text here means that the game is to be played.</summary>
    public string? allBoxInfo;

    public string? pickSort;

    /// <summary>The win in bets.</summary>
    public long totalWin;

    public int bet;

    public PlayType152Parse(string data) : base(PlayType.Type_152_ZezorIvidirer_MiniGame)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        wildCount = s[0].Int();
        boxCount = s.Present(1)?.Int() ?? -1;
        curStep = s.Present(2)?.Int() ?? 0;
        allBoxInfo = s.Present(3)?.Text;
        pickSort = s.Present(4)?.Text;
        totalWin = s.Present(5)?.Long() ?? 0;
        bet = s.Present(6)?.Int() ?? 0;
    }

    public string ToRecordData() =>
        string.IsNullOrEmpty(allBoxInfo) || string.IsNullOrEmpty(pickSort) ? "" : $"{allBoxInfo}|{pickSort}|{totalWin}|{bet}";
}
