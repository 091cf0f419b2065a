namespace Game.Social.Tournaments;

public class RaceRankBox_pre : RankRow
{
    public Sprite VipFlag = null!;

    public void F_InitRankBox(int index)
    {
        if (Race.F_GetAllRankInfoByIndex(index) is not { } entry)
            return;
        Show(entry, $"{Math.Max(1, entry.Score()):n0}");
        VipFlag.Enabled = entry.VipLv > 0;
    }
}
