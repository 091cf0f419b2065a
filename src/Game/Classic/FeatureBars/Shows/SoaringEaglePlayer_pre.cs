namespace Game.Classic.FeatureBars.Shows;

/// <summary>Counts the free-spin choices that the player has saved and starts the next when it can, and shows what a win is multiplied by.</summary>
public class SoaringEaglePlayer_pre : FeatureBar
{
    const float BadgeTime = 3;

    public Label RespinNum = null!;
    public Template MutilPre = null!;

    protected override void Init()
    {
        On(EM_GAMEEVENT.SoaringEagleMutil, CreatMutil);
        On(EM_GAMEEVENT.StartSpin, () =>
        {
            SetRespinNum();
            Slots.EndRespinSave();
        });
        OnFreeSpinsOver(StartSaved);
        SetRespinNum();
        if (!InFreeSpins && !Machine.IfFreeSel)
            StartSaved();
    }

    void SetRespinNum() => RespinNum.Text = $"{Machine.SaveRespinBet.Count}";

    static void StartSaved()
    {
        if (Machine.SaveRespinBet.Count == 0)
            return;
        Slots.CountUseBet();
        Slots.costNeedUseInfo();
        Slots.CheckRespinSave();
    }

    void CreatMutil()
    {
        Write(Put(MutilPre, new(0, 0, -50)), $"x{Slots.TakeMutil()}").Destroy(BadgeTime);
        Play("SMMultBG");
        After(BadgeTime, Chain.CheckSoaringEaglePlayOK);
    }
}
