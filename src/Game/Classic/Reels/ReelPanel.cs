using Game.Classic.PostSpin;

namespace Game.Classic.Reels;

/// <summary>
/// The reels of a classic machine. They start one after another, and one calls the next to its stop; when all have landed, the spin
/// has ended. Cells are numbered reel by reel, each from the bottom up.
/// </summary>
public abstract partial class ReelPanel : ViewBase, EventHandler
{
    static readonly EM_GAMEEVENT[] s_events =
    [
        EM_GAMEEVENT.slotsResultOk, EM_GAMEEVENT.SpinStop, EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.EndFreeSpin,
        EM_GAMEEVENT.StartPlayIconAnim, EM_GAMEEVENT.EndPlayIconAnim, EM_GAMEEVENT.ChangeIconPic, EM_GAMEEVENT.ChangeIconPicAlpha,
        EM_GAMEEVENT.PropWildAnim, EM_GAMEEVENT.StartClone, EM_GAMEEVENT.IconStopChangeClone,
    ];

    protected const float Tolerance = 1e-4f;

    public SlotsRewardMgr? SlotsReward;

    /// <summary>The frames that the reels hang in, left to right.</summary>
    public List<Node> RowLists = [];

    public int RowCount = 5;

    /// <summary>Cells of the tallest reel.</summary>
    public int IconInRowCount = 5;

    /// <summary>The next reel to start.</summary>
    public int m_StartRow;

    /// <summary>The next reel to be told to stop.</summary>
    public int m_RecvCount;

    /// <summary>Reels that stand.</summary>
    public int m_StopRowNum;

    /// <summary>The player doesn't want to wait for this spin.</summary>
    public bool m_IfSpinStop;

    /// <summary>The server has refused this spin.</summary>
    public bool m_IsMoneyNotSpin;

    /// <summary>Reels are being started.</summary>
    public bool m_IfWait;

    /// <summary>Seconds between the starts of two reels.</summary>
    public float m_DelayTime = 0.02f;

    float m_WaitGo;

    protected static bool HasSuspenseArt => Slots.V_SpeedUpAnimName != "";

    protected static bool HasSuspense => HasSuspenseArt || Slots.V_SpeedUpSoundName != "";

    protected static bool RespinRuns => Slots.V_RespinNum != -1;

    protected override void OnStart()
    {
        foreach (EM_GAMEEVENT id in s_events)
            RegisterEventHandle(id, this);
        LoadSounds();
    }

    protected override void OnFrame()
    {
        if (m_IfWait && (m_WaitGo += World.Delta) >= m_DelayTime - Tolerance)
        {
            m_WaitGo = 0;
            StartNextReel();
            if (m_StartRow >= RowCount)
            {
                m_IfWait = false;
                m_StartRow = 0;
            }
        }
        if (HasPassed(ref m_CleanAllCloneObjDelay, ref m_CloneDelayGo, m_CloneDelayTime))
            DestroyClones();
    }

    public virtual void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.slotsResultOk:
                OnResult();
                break;
            case EM_GAMEEVENT.SpinStop:
                m_IfSpinStop = true;
                StopBonusScatterEff();
                break;
            case EM_GAMEEVENT.SpinEnd or EM_GAMEEVENT.EndFreeSpin:
                EndSuspense();
                break;
            case EM_GAMEEVENT.StartPlayIconAnim:
                HideIcon(int.Parse(Parameter1!));
                break;
            case EM_GAMEEVENT.EndPlayIconAnim:
                ShowAllRowIcon();
                break;
            case EM_GAMEEVENT.ChangeIconPic:
                ChangeIcon(int.Parse(Parameter1!), Parameter2!);
                break;
            case EM_GAMEEVENT.ChangeIconPicAlpha:
                ChangeIconAlpha(int.Parse(Parameter1!), Parameter2!);
                break;
            case EM_GAMEEVENT.PropWildAnim when Parameter1 != "0":      // "0" is the symbols' own word that they are done
                PropWildAnim(int.Parse(Parameter1!), int.Parse(Parameter2!));
                break;
            case EM_GAMEEVENT.StartClone:
                CountFeatureSymbols();
                break;
            case EM_GAMEEVENT.IconStopChangeClone:
                OnCloneArrived(int.Parse(Parameter1!));
                break;
        }
    }

    /// <summary>Starts the reel whose turn it is, and counts on.</summary>
    protected abstract void StartNextReel();

    /// <summary>Starts what hangs in a frame; free spins turn faster.</summary>
    protected void RunRowImg(int reel)
    {
        bool free = Slots.V_FreeSpinNum > 0 && Settings.V_NoviceTips == 1;
        foreach (ReelColumn column in GetColumns(reel))
            column.F_RunOut(free);
    }

    /// <summary>The server has answered.</summary>
    protected abstract void OnResult();

    /// <summary>A symbol in the middle may grow before the reels stop, and then calls back.</summary>
    protected void StopSpinResult()
    {
        m_IfSpinStop = m_IsMoneyNotSpin = false;
        if (Slots.V_MiddleBigIcon != "" && Slots.V_MiddleBigIconListCount > 0 && SlotsReward.Exists())
            SlotsReward.F_PlayMiddleBigIcon(Node, nameof(MiddleBigIconShowEnd));
        else
            StopRowRunCommon();
    }

    public void MiddleBigIconShowEnd() => StopRowRunCommon();

    /// <summary>Begins to stop the reels.</summary>
    public abstract void StopRowRunCommon();

    /// <summary>A reel is about to land: the next one may stop.</summary>
    public abstract void RowStartEnd();

    /// <summary>A reel has landed.</summary>
    public abstract void RowInEnd(int reel);

    /// <summary>All reels stand. A copy of the last one may still be on its way, and ends the spin when it arrives.</summary>
    protected void IsSendEndMsg()
    {
        StopBonusScatterEff();
        m_StopRowNum = 0;
        if (!m_Clone5To4)
            SendSpinEnd();
    }

    void SendSpinEnd()
    {
        m_RecvCount = m_StopRowNum = 0;
        Send(EM_GAMEEVENT.SpinEnd, SpinEndWord);
    }

    protected virtual string? SpinEndWord => null;

    /// <summary>Tells the next reel to stop, or finds that all have been told.</summary>
    protected abstract void StopRollRow();

    protected void StopRowRun(int reel, StopKind kind, bool delay = false)
    {
        foreach (ReelColumn column in GetColumns(reel))
            StopColumn(column, reel, kind, delay);
    }

    void StopColumn(ReelColumn column, int reel, StopKind kind, bool delay)
    {
        if (kind is StopKind.Plain or StopKind.Player)
        {
            column.F_RecvEnd(false, kind == StopKind.Player, false);
            return;
        }
        if (Take(ref m_CloneDelayStop))
            column.F_RecvEndDelay();
        if (Take(ref m_CloneChangeIcon))
            column.F_EndChangeIcon(m_CloneChangeIconID);
        if (Take(ref m_AfterClone))
            column.F_RecvEnd(false, false, false);
        else if (kind == StopKind.Delayed)
            column.F_RecvEnd(true, false, false);
        else
            column.F_RecvEnd(BringsSuspense(reel), false, delay, scatterBonus: true);
    }

    /// <summary>Whether a reel turns on for a while before it stops on its result.</summary>
    protected virtual bool BringsSuspense(int reel) => m_ifStartBounsScatterEvent;

    protected IEnumerable<ReelColumn> GetColumns(int reel) => RowLists[reel].GetAllInChildren<ReelColumn>();

    protected IEnumerable<ReelColumn> AllColumns => RowLists.SelectMany(frame => frame.GetAllInChildren<ReelColumn>());

    /// <summary>The frame that holds a cell, and the cell's number within it.</summary>
    public Node GetRowBySlotsIconIndex(int cell, out int index) => RowLists[FindReel(cell, out index)];

    protected abstract int FindReel(int cell, out int index);

    void ForCell(int cell, Action<ReelColumn, int> act)
    {
        foreach (ReelColumn column in GetColumns(FindReel(cell, out int index)))
            act(column, index);
    }

    public void HideIcon(int cell) => ForCell(cell, static (column, index) => column.F_HideIconByIndex(index));

    public void HideIconSpec(int cell) => ForCell(cell, static (column, index) => column.F_HideIconByIndexSpec(index));

    public void ChangeIcon(int cell, string icon) => ForCell(cell, (column, index) => column.F_ChangeIconPicByIndex(index, icon));

    public void ChangeIconAlpha(int cell, string icon) => ForCell(cell, (column, index) => column.F_ChangeIconPicByIndexAlpha(index, icon));

    public void PropWildAnim(int timesLeft, int cell) => ForCell(cell, (column, index) => column.F_StartPropWildAnim(index, timesLeft));

    public void ShowIcon() => ShowAllRowIcon();

    public void ShowAllRowIcon()
    {
        foreach (ReelColumn column in AllColumns)
            column.F_ShowHideIcon();
    }

    public void F_RefrushAllIcon()
    {
        foreach (ReelColumn column in AllColumns)
            column.F_RefrushIcon();
    }
}
