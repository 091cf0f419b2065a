using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Prizes locked for the respins.</summary>
public class PlayType153Parse : PlayTypeJackpotParse
{
    /// <summary>Cell, kind and value joined by "~"; of kind 0 the value is coins, else the number of a jackpot.</summary>
    public List<string>? bonusLs;

    public int respinTriggerMark;
    public List<int>? lockIndexLs;
    public int respinLeftTime = -1, respinTotalTime = 3;
    public List<int>? unLockCountLs;

    /// <summary>What the respins have won together.</summary>
    public long win;

    public PlayType153Parse(string data) : base(PlayType.Type_153_ZoredovOdir2)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        bonusLs = s.Optional(1)?.Texts();
        respinTriggerMark = s.Optional(2)?.Int() ?? 0;
        lockIndexLs = s.Optional(3)?.Ints();
        respinLeftTime = s.Optional(4)?.Int() ?? -1;
        unLockCountLs = s.Optional(5)?.Ints();
        win = s.Optional(6)?.Long() ?? 0;
    }

    public override (int left, int total)? Respins => (respinLeftTime, respinTotalTime);

    public bool CheckInLockIndex(int slotIndex) => lockIndexLs?.Contains(slotIndex) == true;

    /// <summary>The prize in a cell as it was sent, or an empty text.</summary>
    public string GetLockReword(int lockIndex) => FindItem(bonusLs, lockIndex);
}
