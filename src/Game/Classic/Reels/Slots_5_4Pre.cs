namespace Game.Classic.Reels;

/// <summary>The older panel of five reels with four cells each, which has new reels for each spin. No machine uses it now.</summary>
public class Slots_5_4Pre : ReelPanel
{
    const int CellsOfReel = 4;

    const string Older = "an older form of the reels";

    [Unused(Older)]
    public Template? RowImgPreObj, SlotClone, speedUpAnim_pre, FirstSpeedUpAnim_pre;

    /// <summary>Sounds of suspense for machines without their own.</summary>
    [Unused(Older)]
    public Clip? SpeedSoundDelayDef, SpeedSoundStopDef;

    /// <summary>Lights of this spin over reels with bonus symbols, and with scatters.</summary>
    protected readonly List<Node> BonusspeedUpList = [], ScatterspeedUpList = [];

    /// <summary>Reels that stand and hold a bonus, or a scatter; and the scatters on them.</summary>
    protected int m_bounsGOing, m_scatterGOing, m_scatterNumGOing;

    Clip? m_NewSpeedAudio;
    bool m_IfFirst = true, m_IsSendEndMsg;
    float m_FirstGo;

    public Slots_5_4Pre() => IconInRowCount = CellsOfReel;

    protected override Template? CloneTemplate => SlotClone;
    protected override int CellsOf(int reel) => CellsOfReel;

    /// <summary>The last result pays a feature: its lights stay until the next spin.</summary>
    protected static bool KeepsLights => Slots.V_RewardStyle is EM_RewardStyle.SpecialReward or EM_RewardStyle.goldAndSpecial;

    protected override void OnStart()
    {
        base.OnStart();
        for (int reel = 0; reel < RowCount; reel++)
            CreateRowImg(reel, isFirst: true);
    }

    protected override void LoadSounds()
    {
        base.LoadSounds();
        if (!HasSuspense)
            return;
        m_BonusScatterDelayAudio = FindClip("SpcSpeedUp", optional: true) ?? SpeedSoundDelayDef;
        m_NewSpeedAudio = FindClip("SpcStop", optional: true) ?? SpeedSoundStopDef;
    }

    public override void PlayNewSpeedEff(string type) => Play(m_NewSpeedAudio);

    void CreateRowImg(int reel, bool isFirst)
    {
        if (RowImgPreObj?.Create(RowLists[reel]) is not { } made || made.Get<Slots_Row5_4Pre>() is not { } column)
        {
            Log.Warning("创建单行图标元素时无法找到指定脚本！");
            return;
        }
        made.Name = "rowImg_" + reel;
        made.Position = new(0, isFirst ? -207 : 621, -1);
        column.recvObj = Node;
        column.F_InitImg(reel, isFirst);
    }

    /// <summary>A new reel waits above the one that has landed.</summary>
    public void RowLevelOutEnd(int reel) => CreateRowImg(reel, isFirst: false);

    protected override int FindReel(int cell, out int index)
    {
        index = cell % CellsOfReel;
        return Math.Min(cell / CellsOfReel, RowCount - 1);
    }

    public void StartSpin()
    {
        StartRun();
        RemoveFlashes();
        if (HasSuspenseArt && KeepsLights)
            F_DesSpeedUpAnim();
    }

    public void StartRun()
    {
        ShowAllRowIcon();
        m_IfWait = true;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Take(ref m_IsSendEndMsg) || HasPassed(ref m_IfFirst, ref m_FirstGo, 0))
            IsSendEndMsg();
    }

    protected override void StartNextReel() => RunRowImg(m_StartRow++);

    protected override void OnResult()
    {
        if (Slots.V_NotEnoughMoney)
        {
            m_IfSpinStop = false;
            m_IsMoneyNotSpin = true;
            StopAllRowRun();
        }
        else
            StopSpinResult();
    }

    public void StopAllRowRun()
    {
        for (int reel = 0; reel < RowCount; reel++)
            StopRowRun(reel, StopKind.Plain);
    }

    public override void StopRowRunCommon()
    {
        if (HasSuspense)
            initScatterBonusCount();
        StopRollRow();
    }

    protected virtual void initScatterBonusCount()
    {
        m_ifStartBounsScatterEvent = false;
        CountFeatureSymbols();
    }

    public override void RowStartEnd()
    {
        m_RecvCount++;
        if (!m_IsMoneyNotSpin)
            StopRollRow();
    }

    protected override void StopRollRow()
    {
        int reel = m_RecvCount;
        if (reel >= RowCount)
        {
            EndClones();
            m_IfSpinStop = false;
        }
        else if (m_IfSpinStop)
            StopRowRun(reel, StopKind.Player);
        else
        {
            PrepareClone(reel);
            m_ifStartBounsScatterEvent = Slots.SpeedUpReelJiaSuRow.Contains(reel.ToString());
            if (m_ifStartBounsScatterEvent)
            {
                DestroyAll(ScatterspeedUpList);
                CreateFreeSpinAniObj(reel, scatter: false);
            }
            FlashCells(reel);
            StopRowRun(reel, StopKind.Result);
        }
    }

    public override void RowInEnd(int reel)
    {
        m_StopRowNum++;
        SendClone(reel);
        RowLevelOutEnd(reel);
        m_IsSendEndMsg |= m_RecvCount >= RowCount && m_StopRowNum >= RowCount;
    }

    protected void CreateFreeSpinAniObj(int reel, bool scatter)
    {
        if (CreateLight(speedUpAnim_pre, "speedUpLine" + reel, reel) is not { } light)
            return;
        light.F_StartAnim();
        (scatter ? ScatterspeedUpList : BonusspeedUpList).Add(light.Node);
    }

    /// <summary>What has landed on the reels before this one.</summary>
    void FlashCells(int reel)
    {
        List<string> cells = Slots.SpeedUpReelShan;
        for (int i = 0; i < cells.Count; i++)
            if (int.TryParse(cells[i], out int cell) && cell < reel * CellsOfReel)
            {
                CreateFlash(FirstSpeedUpAnim_pre, "speedUp" + cell, cell)?.StartAnim(cell);
                cells[i] = "100";
            }
    }

    protected override void EndSuspense()
    {
        m_bounsGOing = m_scatterGOing = m_scatterNumGOing = 0;
        if (!KeepsLights)
            F_DesSpeedUpAnim();
    }

    public void F_DesSpeedUpAnim()
    {
        DestroyAll(BonusspeedUpList);
        DestroyAll(ScatterspeedUpList);
    }

    protected static void DestroyAll(List<Node> lights)
    {
        lights.ForEach(static light => light.Destroy());
        lights.Clear();
    }
}
