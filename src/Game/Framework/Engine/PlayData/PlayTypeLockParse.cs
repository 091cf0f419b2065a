using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Respins that lock prizes on the reels, which also show prizes in the normal game.</summary>
public abstract class PlayTypeLockParse(PlayType playType) : PlayTypeJackpotParse(playType)
{
    public int respinType = -1, respinTime = -1, respinTotalTime = 3;

    public Dictionary<int, long>? bonusLockInfos, bonusLockInfosNormal;
    public Dictionary<int, int>? bonusLockLbColor, bonusLockLbColorNormal;

    /// <summary>The prizes to show are those of the normal game.</summary>
    public bool isNormalBonus;

    /// <summary>Three parts joined by "-": the second counts the locked cells, the third is what the Grand has won.</summary>
    public string? grandJackpotExtraInfo;

    public long jackpotWin, totalWin;

    public override bool WonJackpot => grandJackpotExtraInfo?.Split('-') is [_, _, not "", ..];

    public override (int left, int total)? Respins => (respinTime, respinTotalTime);

    Dictionary<int, long>? Prizes => isNormalBonus ? bonusLockInfosNormal : bonusLockInfos;

    /// <summary>A list of prizes that the machine remembers, without their colours.</summary>
    public void ParsetBonus(string bonusStr) => bonusLockInfos = LockedPrizes.Read(new(bonusStr)).Values;

    public int GetLbColorIndex(int lockIndex) => Color(isNormalBonus ? bonusLockLbColorNormal : bonusLockLbColor, lockIndex);

    public string GetLockRewordValue(int lockIndex) => Value(Prizes, lockIndex);

    public override long GetIconLableValue(int slotIndex) => Prizes?.GetValueOrDefault(slotIndex) ?? 0;

    protected void ReadLocked(PlayText? prizes)
    {
        if (prizes is { } list)
            (bonusLockInfos, bonusLockLbColor) = LockedPrizes.Read(list);
    }

    protected void ReadNormal(PlayText? prizes)
    {
        if (prizes is not { } list)
            return;
        (bonusLockInfosNormal, bonusLockLbColorNormal) = LockedPrizes.Read(list);
        isNormalBonus = true;
    }

    protected static int Color(Dictionary<int, int>? colors, int slot) =>
        colors != null && colors.TryGetValue(slot, out int color) ? color : -1;

    protected static string Value(Dictionary<int, long>? prizes, int slot) =>
        prizes != null && prizes.TryGetValue(slot, out long value) ? value.ToString() : "";
}
