using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>A bingo card beside the reels.</summary>
public class PlayType177Parse : PlayTypeJackpotParse
{
    public long betValue;

    /// <summary>The cell first, the prize last.</summary>
    public List<long[]>? bonusInfos;

    /// <summary>The prizes on the card, written the same way.</summary>
    public List<long[]>? bingoBonusInfos;

    public List<int>? tipsIndex, rewordIndex;
    public List<long>? rollRamdomValues;
    public int rollResultIndex = -1;
    public RewordColunmInfo_177? rewordColunmInfo;
    public List<(long, long)>? nextTurnNewPos;
    public long jackpotWin, totalWin;

    public PlayType177Parse(string data) : base(PlayType.Type_177_ZurevozArer)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        betValue = s.Optional(1)?.Long() ?? 0;
        bonusInfos = ReadPrizes(s.Optional(2));
        bingoBonusInfos = ReadPrizes(s.Optional(3));
        tipsIndex = s.Optional(4)?.Ints();
        rewordIndex = s.Optional(5)?.Ints();
        rollRamdomValues = s.Optional(6)?.Longs();
        rollResultIndex = s.Optional(7)?.Int() ?? -1;
        if (s.Optional(8) is { } positions)
            nextTurnNewPos = [.. positions.Items('-').Select(pair => (pair[0].Long(), pair[1].Long()))];
        jackpotWin = s.Optional(9)?.Long() ?? 0;
        totalWin = s.Optional(10)?.Long() ?? 0;
        if (rollRamdomValues != null && rollResultIndex >= 0)
            rewordColunmInfo = new(rollResultIndex, rollRamdomValues);
    }

    /// <summary>0 nothing, 1 a prize, 2 one that is rolled for.</summary>
    public int GetRewordType() => totalWin < 1 ? 0 : rollRamdomValues != null ? 2 : 1;

    public long[]? GetBonusInfoBySlotIndex(int slotIndex) => bonusInfos?.Find(prize => prize[0] == slotIndex);

    static List<long[]>? ReadPrizes(PlayText? list) =>
        list?.Items('~').Where(prize => prize.Count > 1)
            .Select(prize => Enumerable.Range(0, Math.Min(3, prize.Count)).Select(i => prize[i].Long()).ToArray()).ToList();
}
