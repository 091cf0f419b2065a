using System.Numerics;
using Game.Classic.PostSpin.Overlays;
using Game.Features.FreeSpins;

namespace Game.Classic.PostSpin;

/// <summary>Overlays on cells and reels: locked, standing and big wilds, locked symbols, the box of a combined symbol.</summary>
public partial class SlotsRewardMgr
{
    /// <summary>Middle of the reels, and how much more than a reel a big wild covers.</summary>
    public const float MiddleY = 59.5f, BigWildScale = 1.02f;

    /// <summary>The tall wilds by their reel. The bars of some machines see here which reels are full.</summary>
    public readonly Dictionary<int, Node> BigWildObjDic = [];

    readonly Dictionary<int, Node> m_LockWildObj = [], m_LockIconObj = [];
    readonly List<Node> StandWildList = [], StandIconList = [], freeSpinAniList = [];

    /// <summary>Cells that have had their standing wild in these free spins.</summary>
    readonly HashSet<int> StandWildLock = [];

    Node? FreeSpinBigWildObj, m_BlockAnim;
    AudioSourceItem? m_StandWildSource;

    /// <summary>Locked wilds stay from spin to spin, as long as the server says so.</summary>
    void CheckLockWild()
    {
        if (!Slots.F_IsExitsSlotsType((int)EM_SlotsGameStyle.freeLockWild))
            return;
        foreach (int cell in Slots.V_LockWildIndex)
            CreatLockWildObj(cell);
        List<string> bars = Slots.V_ALLTopCollectName;
        bool keepsThem = bars.Contains("CollectWildTwo") && bars.Contains("OnlyWildTwo") || HasWolves;
        if (Slots.V_LockWildIndex.Count == 0 && !keepsThem)
            CleanAllLockWild();
    }

    void CreatLockWildObj(int cell)
    {
        if (m_LockWildObj.ContainsKey(cell) || Lay("RewardAnim", "wildAnim_" + cell, PlaceAmongSymbols(cell)) is not { } wild)
            return;
        m_LockWildObj[cell] = wild;
        Play("LockWildEff");
        if (HasWolves)
            wild.Send("SetWolfBg", cell);
    }

    void CleanAllLockWild() => RemoveAll(m_LockWildObj);

    /// <summary>Locked symbols go only all together.</summary>
    void CheckLockIcon()
    {
        if (Slots.V_LockIconIndex.Count == 0)
            RemoveAll(m_LockIconObj);
        foreach (int cell in Slots.V_LockIconIndex)
            if (!m_LockIconObj.ContainsKey(cell) && Lay("LockIcon", "IconAnim_" + cell, PlaceAmongSymbols(cell)) is { } icon)
            {
                icon.Send("InitLockIcon", Slots.F_GetIconByIndex(cell));
                m_LockIconObj[cell] = icon;
            }
    }

    public void CreateLockBigWild(int indexPos)
    {
        if (BigWildObjDic.ContainsKey(indexPos) || CreateBigWild(indexPos) is not { } wild)
            return;
        wild.Send("SetDeep", indexPos);
        BigWildObjDic[indexPos] = wild;
    }

    public void DestoryLockBigWild(int indexPos)
    {
        if (BigWildObjDic.Remove(indexPos, out Node? wild))
            wild.Destroy();
    }

    Node? CreateBigWild(int reel)
    {
        Vector3 place = new(PlaceOf(Slots.V_AddIconEachRow[reel]).X, MiddleY, -3);
        if (Lay("BigRankWildAnim", "BigRankWildAnim", place) is not { } wild)
            return null;
        wild.Scale = new(BigWildScale, BigWildScale, 1);
        wild.Send("InitBigRankWildAnim", 1);
        return wild;
    }

    /// <param name="RowNum">Counted from 1.</param>
    void CreateFreeSpinBigWild(int RowNum)
    {
        DestoryFreeSpinBigWild();
        FreeSpinBigWildObj = CreateBigWild(RowNum - 1);
    }

    void DestoryFreeSpinBigWild() => Remove(ref FreeSpinBigWildObj);

    /// <summary>Places the standing wilds that are due, and calls back a moment later.</summary>
    public bool F_PlayStandWildAnim(Node backObj, string backFun)
    {
        (m_CallBackObj, m_CallBackFun) = (backObj, backFun);
        CreateStandWildAnim();
        EndSequence();
        return true;
    }

    /// <summary>All of them in free spins and for tall symbols; else one, and the others when this is asked for again.</summary>
    public void CreateStandWildAnim()
    {
        if (m_StandWildSource is not { IsPlaying: true })
            m_StandWildSource = Slots.V_ZeroResName != "" ? Play("StandWild") : null;
        List<int> cells = new Fields(Slots.V_StandWildPos, ',', "standing wilds").Ints();
        bool all = Slots.V_LoneIconIcon != "" || Slots.V_InFreeSpin;
        foreach (int cell in all ? cells : cells.Take(1))
            if (!all || !Slots.V_StandWildLock || StandWildLock.Add(cell))
                CreateStandWildObj(cell);
        Slots.V_StandWildPos = Slots.V_StartStandWildPos = all ? "" : string.Join(',', cells.Skip(1));
    }

    void CreateStandWildObj(int cell)
    {
        int reel = Slots.F_GetRowNum(cell);
        float y = 57;
        if (Slots.V_LoneIconIcon != "")
        {
            float cells = (Slots.V_IconEachRow[reel] % 2 - 1) * 0.5f + Slots.F_GetExitsBigIconStartByRow(reel) - 1;
            y = PlaceOf(Slots.V_AddIconEachRow[reel]).Y + cells * Slots.V_RowPexW;
        }
        if (Lay("StandWildAnim", "StandWild_" + cell, new(PlaceOf(cell).X, y, -13)) is not { } wild)
            return;
        StandWildList.Add(wild);
        wild.Get<StandWildAnim_pre>()?.F_Init(this, Slots.F_GetIconIntByIndex(cell));
    }

    /// <summary>A symbol that stays where a standing wild has been.</summary>
    public void CreateIconStand(int pos, string AnimName)
    {
        if (Lay("RewardAnim256", "StandIcon_" + pos, PlaceOf(pos) with { Z = -13 }) is not { } icon)
            return;
        StandIconList.Add(icon);
        icon.Send("InitRewardAnim", AnimName);
    }

    void CleanAllStandAnimObj()
    {
        if (StandWildList.Count > 0)
            m_StandWildSource?.Stop();
        RemoveAll(StandWildList);
        RemoveAll(StandIconList);
    }

    public void F_PlayFreeSpinAniAnim() => CreateFreeSpinAniAnim();

    public void F_DesFreeSpinAniAnim() => CleanAllFreeSpinAniObj();

    public void CreateFreeSpinAniAnim()
    {
        foreach (int cell in new Fields(Slots.V_FreeSpinAniPos, ',', "free-spin symbols").Ints())
        {
            int reel = Slots.F_GetRowNum(cell), start = Slots.F_GetExitsBigIconStartByRow(reel);
            if (Lay(start < 0 ? "FreeSpinAniAnim" : "FreeSpinAniAnim2", "FreeSpinAni" + cell, new(0, 0, -2)) is not { } symbol)
                continue;
            freeSpinAniList.Add(symbol);
            symbol.Get<FreeSpinAniAnim_pre>()?.F_Init(cell, reel, start);
        }
    }

    public void CleanAllFreeSpinAniObj() => RemoveAll(freeSpinAniList);

    /// <summary>Frames a block of cells that hold one symbol.</summary>
    public void F_StartBlockIconAnim(EM_IconBlockType NowType)
    {
        Remove(ref m_BlockAnim);
        m_BlockAnim = Lay("CombBlockAnim", "block", PlaceOf(Slots.V_BlockStartIconIndex) + new Vector3(-92, 92, -20));
        m_BlockAnim?.Send("Init", NowType);
    }
}
