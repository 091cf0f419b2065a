using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Lanterns with prizes, columns that pay and three jackpots.</summary>
public class PlayType213Parse : PlayTypeJackpotParse
{
    public List<string>? colBounsLs;
    public string? middleColActiveInfo;
    public Dictionary<int, long>? lanternIconRewordInfoMap;
    public List<int>? markPosLs, willGetRewordPosLs;
    public int triggerColIndex;
    public int winJackPotType;
    public long winJackpotValue, goldValue;
    public int freespinRate;
    public long finalWin;

    public PlayType213Parse() : base(0) { }

    public PlayType213Parse(string data) : base(PlayType.Type_213_VirizOriviza)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadThreeJackpots(s.Optional(0));
        colBounsLs = s.Optional(1)?.Texts();
        middleColActiveInfo = s.Optional(2)?.Text;
        lanternIconRewordInfoMap = s.Optional(3)?.Items('~').ToDictionary(cell => cell[0].Int(), cell => cell[1].Long());
        markPosLs = s.Optional(4)?.Ints();
        willGetRewordPosLs = s.Optional(5)?.Ints();
        triggerColIndex = s.Optional(6)?.Int() ?? 0;
        winJackPotType = s.Optional(7)?.Int() ?? 0;
        winJackpotValue = s.Optional(8)?.Long() ?? 0;
        goldValue = s.Optional(9)?.Long() ?? 0;
        freespinRate = s.Optional(10)?.Int() ?? 0;
        finalWin = s.Optional(11)?.Long() ?? 0;
    }

    public override bool WonJackpot => winJackpotValue >= 1;

    /// <summary>What the machine remembers between visits. Columns without a bonus of their own pay their rate in bets.</summary>
    public void ParsePLData(string data, long grandUnLockBet)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadThreeJackpots(s.Optional(0));
        if (s.Count > 5)
            colBounsLs = s.Optional(5)?.Texts()
                ?? s[3].Ints().ConvertAll(rate => (rate * NewSlotModel.Instance.totalBet).ToString());
        markPosLs = s.Optional(6)?.Ints();
        willGetRewordPosLs = s.Optional(7)?.Ints();
    }

    public string GetLockRewordValue(int lockIndex) =>
        lanternIconRewordInfoMap?.TryGetValue(lockIndex, out long prize) == true ? prize.ToString() : "";

    void ReadThreeJackpots(PlayText? values)
    {
        if (values?.Cut(',') is { } v)
            (minorValue, majorValue, grandValue) = (v[0].Long(), v[1].Long(), v[2].Long());
    }
}
