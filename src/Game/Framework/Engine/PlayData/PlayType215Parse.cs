using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Prizes on cells, and wheels.</summary>
public class PlayType215Parse : PlayTypeJackpotParse
{
    public int spinType, triggerSpinType;
    public List<int>? markPosLs;
    public Dictionary<int, long>? rewordMap;

    /// <summary>The segments of each wheel: wheels joined by "|", segments by ",".</summary>
    public string? TurnbleData;

    /// <summary>Where each wheel stops, joined by "|".</summary>
    public string? turnbleReslut;

    public long jackpotWinValue, bonusWin, totalWin;

    /// <summary>Bets from which on the jackpots can be won.</summary>
    public List<long>? unLockBetLs;

    public PlayType215Parse() : base(0) { }

    public PlayType215Parse(string data) : base(PlayType.Type_215_ZuviraDev)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        spinType = s.Optional(1)?.Int() ?? 0;
        triggerSpinType = s.Optional(2)?.Int() ?? 0;
        markPosLs = s.Optional(3)?.Ints();
        if (s.Optional(4) is { } prizes)
            ReadPrizes(prizes);
        TurnbleData = s.Optional(5)?.Text;
        turnbleReslut = s.Optional(6)?.Text;
        jackpotWinValue = s.Optional(7)?.Long() ?? 0;
        bonusWin = s.Optional(8)?.Long() ?? 0;
        totalWin = s.Optional(9)?.Long() ?? 0;
    }

    /// <summary>What the machine remembers between visits.</summary>
    public void ParsePLData(string data)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        unLockBetLs = s.Optional(2)?.Longs();
        triggerSpinType = s.Optional(3)?.Int() ?? 0;
    }

    public long GetLockRewordValue(int lockIndex) => rewordMap?.TryGetValue(lockIndex, out long prize) == true ? prize : -1;

    /// <summary>Leaves out what it can't read.</summary>
    void ReadPrizes(PlayText prizes)
    {
        rewordMap = [];
        foreach (PlayTexts item in prizes.Items('~'))
            if (item.Count > 1 && int.TryParse(item[0].Text, out int slot) && long.TryParse(item[1].Text, out long prize))
                rewordMap.TryAdd(slot, prize);
    }
}
