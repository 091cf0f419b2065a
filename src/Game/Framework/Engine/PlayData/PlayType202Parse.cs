using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Locked prizes with kings, who show none, and queens, who have their own.</summary>
public class PlayType202Parse : PlayTypeLockParse
{
    public List<int>? kingPos;
    public Dictionary<int, long>? queenRewordLockInfos;
    public Dictionary<int, int>? queenRewordLockLbColor;

    public PlayType202Parse(string data) : base(PlayType.Type_202_ZizuvuzudaZizuduv)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        kingPos = s.Optional(1)?.Ints();
        respinType = s.Optional(2)?.Int() ?? -1;
        respinTime = s.Optional(3)?.Int() ?? -1;
        ReadLocked(s.Optional(4));
        grandJackpotExtraInfo = s.Optional(5)?.Text;
        if (s.Optional(6) is { } queens)
            (queenRewordLockInfos, queenRewordLockLbColor) = LockedPrizes.Read(queens);
        jackpotWin = s.Optional(7)?.Long() ?? 0;
        totalWin = s.Optional(8)?.Long() ?? 0;
        ReadNormal(s.Optional(9));
    }

    public override long GetIconLableValue(int slotIndex) =>
        !isNormalBonus && kingPos?.Contains(slotIndex) == true ? 0 : base.GetIconLableValue(slotIndex);

    public int GetQueenLbColorIndex(int lockIndex) => Color(queenRewordLockLbColor, lockIndex);

    public string GetQueenLockRewordValue(int lockIndex) => Value(queenRewordLockInfos, lockIndex);
}
