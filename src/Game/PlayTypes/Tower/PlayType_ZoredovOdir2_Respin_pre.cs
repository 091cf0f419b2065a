/*
 * Runs the round on the high board, from its opening to the return to the main reels. Layout
 * either plays the growing of the board for a round just won or restores a saved one at once; both
 * end in ShowBoard, which locks the prizes held so far. After that, each spin's record replaces
 * _playType153Parse in ShowResultPre, and the stop of the columns updates the count and opens rows
 * from it. When the respins are over, FlyLocks adds up rewordMap, which AddRewordLabel has filled,
 * and OuterRespin leaves the board.
 */
using System.Numerics;
using Game.Classic.Console;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Tower;

/// <summary>Respins on a board that grows to eight rows. The upper four are closed until enough moons have landed.</summary>
public class PlayType_ZoredovOdir2_Respin_pre : RespinBoard
{
    /// <summary>
    /// Cells are numbered column by column: cell / Height is the column and cell % Height the row
    /// from the bottom, so cell 13 is row 5 of column 1, both counted from 0.
    /// </summary>
    const int Height = 8, LowRows = 4;
    const float Pause = 0.3f, ExitPause = 1.5f;

    /// <summary>The locks over the rows from the fifth up.</summary>
    public RowLock lock_5 = null!, lock_6 = null!, lock_7 = null!, lock_8 = null!;

    /// <summary>The ground of the board and its frame, which stand on their feet and grow.</summary>
    public Sprite changeBg = null!, bian_left = null!, bian_right = null!;
    public Node bian_top = null!;
    public float changeBg_start_y = 566.3f, changeBg_end_y = 1045.3f, bianChange_costTime = 1;

    /// <summary>Light that runs over the grown board, the grid that it leaves, and a row that opens.</summary>
    public Template? Eft_Pre_RespinPanel, Eft_Pre_RespinPanel_Grid, Eft_Pre_Jiesuo;
    public Node Parent_RespinPanel_Eft = null!;
    public float CostTime_PlayPanle = 5;

    /// <summary>The count of respins: all of it, its number and its words.</summary>
    public Node timeObj = null!;
    public Label leftTimeObj = null!, timeBgTips = null!;

    public Node winnerObj = null!;

    /// <summary>What each locked cell is worth in coins.</summary>
    readonly Dictionary<int, long> rewordMap = [];
    readonly HashSet<long> m_wonJackpots = [];
    PlayType153Parse? _playType153Parse;
    int cur_max_unlock_row = LowRows;
    long rewordAddTo;

    RowLock[] Locks => [lock_5, lock_6, lock_7, lock_8];

    protected override IEnumerable<int> Listed => _playType153Parse?.lockIndexLs?.Where(cell => cell % Height <= cur_max_unlock_row) ?? [];

    protected override long PrizeOf(int cell) => ReadPrize(_playType153Parse?.GetLockReword(cell));

    public override void Layout()
    {
        Send(EM_GAMEEVENT.FreespinChangBg, "MainBg2");
        GameRunManager.Instance.RemoveAppearIcons(PrizeSymbol);
        BeginRound();
        ShowResultPre();
        if (_playType153Parse is { } record)
        {
            leftTime = record.respinLeftTime;
            SetCounts(record.unLockCountLs);
            Grow(0);
            slotView.HideAllIcons();
            Play_Eft_RespinGuoDu();
            After(CostTime_RespinDuodu + Pause, PlayShowAni);
        }
        else
            Restore();
        UpdateTimeInfo();
    }

    void Restore()
    {
        _playType153Parse = new("")
        {
            bonusLs = Machine.new_Filed1 is { Length: > 0 } prizes ? [.. prizes.Split(',')] : null,
            lockIndexLs = new Fields(Machine.new_Filed2 ?? "", ',', "locked cells").Ints(),
            unLockCountLs = new Fields(Machine.new_Filed3 ?? "", ',', "row counts").Ints(),
        };
        leftTime = Machine.New_RespinLeftTime;
        Grow(1);
        // Has to come before ShowBoard, as it sets cur_max_unlock_row, by which Listed filters the
        // cells. With isInit, rows that were open already bring no sound, effect or wait.
        CheckLockState(isInit: true);
        ShowBoard();
        if (FreeSpins.IsEnterFreespin || FreeSpins.IsInFreespin)
            World.Find<ShowFreeSpin_pre>("FreeSpinNum")?.UpdateFreespinTime();
    }

    /// <param name="part">0 is as high as the main reels, 1 the whole board.</param>
    void Grow(float part)
    {
        // Half way, at 0.5, the height is 805.8. The top edge is set from the ground's Y plus its
        // height, which fits only while the ground is anchored at its foot.
        changeBg.Height = bian_left.Height = bian_right.Height = float.Lerp(changeBg_start_y, changeBg_end_y, part);
        bian_top.Y = changeBg.Node.Y + changeBg.Height;
    }

    void PlayShowAni()
    {
        FunctionUtil.PlaySound("RespinPanelAnimClip", bianChange_costTime + CostTime_PlayPanle, needStopPreClip: false);
        Node.Vary(0, 1, bianChange_costTime, Grow, Ease.Linear, () =>
        {
            Flash(Eft_Pre_RespinPanel, Parent_RespinPanel_Eft, CostTime_PlayPanle);
            // Comes 4.8 seconds after the board is fully grown, just before the light is gone.
            After(CostTime_PlayPanle - 0.2f, ShowPanel);
        });
    }

    void ShowPanel()
    {
        Set4X5Result();
        ShowBoard();
        // Reversed, so the bars appear from the eighth row, after 0.4 seconds, down to the fifth,
        // after 1.6.
        foreach ((int place, RowLock bar) in Enumerable.Reverse(Locks).Index())
            After(0.4f * (place + 1), () =>
            {
                bar.Node.SetActive(true);
                Sound("RespinRowLockClip");
            });
    }

    /// <summary>The lower half begins with what the main reels showed.</summary>
    void Set4X5Result()
    {
        for (int column = 0; column < slotView.slotColumns.Count; column++)
            foreach ((int row, int symbol) in (Result?.GetColResultByColIndex(column) ?? []).Index())
                slotView.UpdateSlotIcon(new GridLocation(column, row), symbol.ToString());
    }

    void ShowBoard()
    {
        Eft_Pre_RespinPanel_Grid?.Create(Parent_RespinPanel_Eft);
        timeObj.SetActive(true);
        Array.ForEach(NewCells(), LockAtOnce);
        slotView.ShowAllIcons();
    }

    public override float ShowResultPre()
    {
        // Without a record in the result the last one is kept, so a restored round keeps its cells
        // until a spin brings new ones.
        _playType153Parse = Result?.Play<PlayType153Parse>() ?? _playType153Parse;
        return 0;
    }

    public override float AllStopCallBackExtendStart()
    {
        if (Result?.Play<PlayType153Parse>() is not { } record)
            return 0;
        // Has to be compared before leftTime is overwritten below, as the effect belongs to a
        // change of the count.
        if (record.respinLeftTime != leftTime)
        {
            Play_Eft_CiShu();
            Sound("RespinTimeChangeClip");
        }
        leftTime = record.respinLeftTime;
        UpdateTimeInfo();
        return CheckLockState(isInit: false);
    }

    void SetCounts(List<int>? counts)
    {
        // A shorter list leaves all bars as they were. Each count is what its row still lacks, and
        // a count below 1 opens it.
        if (counts is not { Count: >= Height - LowRows })
            return;
        foreach ((RowLock bar, int missing) in Locks.Zip(counts))
            bar.SetCount(missing);
    }

    /// <summary>Returns the seconds that a row takes to open.</summary>
    float CheckLockState(bool isInit)
    {
        SetCounts(_playType153Parse?.unLockCountLs);
        Array.ForEach(Locks, bar => bar.Node.SetActive(!bar.IsOpen));
        // With rows 5 and 6 open, highest is 1, which makes 4 + 1 + 1 = 6 open rows; with none
        // open it is -1, and the 4 low rows remain.
        int highest = Array.FindLastIndex(Locks, bar => bar.IsOpen), before = cur_max_unlock_row;
        cur_max_unlock_row = LowRows + highest + 1;
        if (isInit || cur_max_unlock_row <= before)
            return 0;

        Sound("RespinRowUnLockClip");
        Send(EM_GAMEEVENT.StopWinSound);
        // A greater number of rows than before means that highest is not -1 here. If several rows
        // open at once, the topmost alone shows the effect.
        FunctionUtil.PlayEft(Eft_Pre_Jiesuo, Locks[highest].Node.Parent, Locks[highest].Node.Position, Vector3.One);
        return 1.5f;
    }

    protected override void UpdateTimeInfo()
    {
        bool isOver = Respins.IsOutterRespin;
        leftTimeObj.Text = leftTime > 0 && !isOver ? leftTime.ToString() : "";
        timeBgTips.Text = isOver ? "ALL DONE" : leftTime > 1 ? "SPINS LEFT" : leftTime == 1 ? "SPIN LEFT" : "LAST SPIN";
    }

    /// <summary>A jackpot that is won again in the round has fallen back to its base.</summary>
    protected override void AddRewordLabel(int cell, long prize)
    {
        base.AddRewordLabel(cell, prize);
        // Add returns false for a prize seen before, so of two cells with -2 the first is worth
        // MinorBonus and the second BaseMinorBonus. Without a JackpotCtrl a jackpot counts as 0.
        bool isFirst = m_wonJackpots.Add(prize);
        rewordMap[cell] = prize >= 0 || JackpotCtrl.Instance is not { } pots ? Math.Max(0, prize) : prize switch
        {
            -1 => isFirst ? pots.MiniBonus : pots.BaseMiniBonus,
            -2 => isFirst ? pots.MinorBonus : pots.BaseMinorBonus,
            -3 => isFirst ? pots.MajorBonus : pots.BaseMajorBonus,
            -4 => isFirst ? pots.GrandBonus : pots.BaseGrandBonus,
            _ => 0,
        };
    }

    public override float HandlerInBridgeFlow_EventType_One() => Respins.IsOutterRespin ? FlyLocks() + 0.5f : RestorePause;

    /// <summary>Reel by reel, each from the top; returns the seconds that takes.</summary>
    float FlyLocks()
    {
        JackpotCtrl.Instance?.Hide();
        winnerObj.SetActive(true);
        float time = 1;
        After(time, () => timeObj.SetActive(false));
        // Cells 3, 7 and 9 fly in the order 7, 3, 9: column 0 from the top, then column 1.
        foreach (int cell in rewordMap.Keys.OrderBy(cell => cell / Height).ThenByDescending(cell => cell))
        {
            After(time, () => FlyOneLock(cell, duration_flyIcon, () => winNumberAni.PlayNumChange(rewordAddTo += rewordMap[cell], duration_AddCoin)));
            time += duration_flyIcon + duration_AddCoin;
        }
        return time + 0.5f;
    }

    public override float HandlerInBridgeFlow_EventType_Three() => Respins.IsOutterRespin ? OuterRespin() : 0;

    /// <summary>The round's coins are in the balance by now, as the win of its last spin.</summary>
    float OuterRespin()
    {
        // Leave starts after ExitPause and gets the remaining time in two parts, so that all adds
        // up to whole. If CostTime_RespinDuodu were 4, that would be 1.5 + 0.4 + 5.1 = 7.
        float covered = CostTime_RespinDuodu * 0.1f, whole = CostTime_RespinDuodu + 2 * ExitPause;
        Send(EM_GAMEEVENT.RezezoReSpinEnd, "false");
        After(ExitPause, () =>
        {
            GameRunManager.Instance.AddAppearIcons(PrizeSymbol);
            Leave(covered, whole - ExitPause - covered);
        });
        return whole;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Brings back the jackpots that FlyLocks has hidden.
        JackpotCtrl.Instance.OrNull()?.Show();
    }
}
