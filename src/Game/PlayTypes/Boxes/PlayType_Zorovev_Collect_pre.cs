/*
 * Keeps the boxes and tall wilds in step with the counts held in Machine, so the state outlives
 * this object. A spin's start settles the bet and shows the wilds won earlier; the first reel's
 * stop stores the new result through Take. When all reels have stopped, the boxes are redrawn at
 * once if no chest is to fly; otherwise HasTurn claims a turn and TakeTurn redraws them after the
 * flight. KillAllData hides everything while another bet is selected, and the data itself is
 * dropped only when a spin starts at that bet.
 */
using Game.Classic.Console;
using Game.Framework.Engine;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Boxes;

/// <summary>Chests fly into the boxes above their reel, and full boxes make it wild. In free spins tall wilds move from reel to reel.</summary>
public class PlayType_Zorovev_Collect_pre : ShowPlayType
{
    const float FlySeconds = 0.5f;

    /// <summary>The boxes above each reel.</summary>
    public List<BoxRow> rows = [];

    /// <summary>The wilds of free spins.</summary>
    public List<Node> WildEff2 = [];
    public Template FlyIconPre = null!;
    public Node Main = null!, BarObj = null!, FreeSpinEff = null!;
    public Label FreeSpinNum = null!;

    /// <summary>Cells whose chests are still to fly.</summary>
    List<int> CollectPos = [];
    int MoveLongWildNum;
    bool isFreeSpin;

    /// <summary>What was collected belongs to another bet, and goes with the next spin.</summary>
    bool KillAllData;

    /// <summary>
    /// A list that is too short counts as not wild, just like null, an empty text or "0".
    /// </summary>
    static bool HasWild(int reel) => Machine.ZorovevWildNum.ElementAtOrDefault(reel) is not (null or "" or "0");

    public override float InitExtendStart()
    {
        CheckBet();
        return 0;
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? parameter1, string? parameter2)
    {
        // An end that is reported while free spins are still running is ignored.
        if (eventId == EM_GAMEEVENT.EndFreeSpin && !Slots.V_IsStartFreeSpin)
            ShowFreeSpins(false);
    }

    public void CheckBet()
    {
        // Going back to the old bet before spinning clears the flag, and the boxes return, because
        // the counts in Machine are still untouched.
        KillAllData = Machine.ZorovevOldBet != Slots.m_selMult;
        DrawBoxes(withSound: false);
        if (!KillAllData || !rows.Exists(row => row.WildEff.ActiveSelf))
            return;
        slotView.PlayLineTimerCancel();      // its lines have won with those wilds
        slotView.ResetIcons();
        World.Find<GameConsole_pre>("GameConsole")?.UpdateLineInfo();
    }

    /// <summary>Another bet than the boxes' own sees none of them, and no wild reel.</summary>
    void DrawBoxes(bool withSound)
    {
        foreach ((int reel, BoxRow row) in rows.Index())
        {
            row.WildEff.Alpha = KillAllData ? 0 : 1;
            // A count that is missing or no number shows no box; "2" shows the first two.
            row.Show(!KillAllData && int.TryParse(Machine.ZorovevCollectNum.ElementAtOrDefault(reel), out int count) ? count : 0);
            if (KillAllData)
                row.ActiveEff1.SetActive(false);
            else if (HasWild(reel) && !row.ActiveEff1.ActiveSelf)
            {
                // The effect is only lit here, so the sound comes once per wild; the next spin's
                // start puts it out.
                row.ActiveEff1.SetActive(true);
                if (withSound)
                    Sound("ZorovevJiHuoAudio");
            }
        }
    }

    void ShowFreeSpins(bool areOn)
    {
        Send(EM_GAMEEVENT.FreespinChangBg, areOn ? "MainBg2" : "MainBg");
        BarObj.SetActive(!areOn);
        FreeSpinEff.SetActive(isFreeSpin = areOn);
    }

    public override float StartResetExtendCallBackStart()
    {
        Machine.ZorovevOldBet = Slots.m_selMult;
        // The wheel's wilds are moved out and zeroed, so they are taken over only once. Later
        // spins use the number of reels in the last result.
        if (Machine.ZorovevTurntableWildNum != 0)
            (MoveLongWildNum, Machine.ZorovevTurntableWildNum) = (Machine.ZorovevTurntableWildNum, 0);
        foreach ((int i, Node wild) in WildEff2.Index())
            wild.SetActive(Slots.V_IsStartFreeSpin && i < MoveLongWildNum);
        // Must come before the flag is cleared and before the wild reels are shown below, or wilds
        // of the old bet would appear.
        if (KillAllData)
            Take(default);
        KillAllData = false;

        ShowFreeSpins(Slots.V_IsStartFreeSpin);
        if (isFreeSpin)
        {
            // The spin now starting is already taken off, except on entering: 8 shows as 7, but as
            // 8 on entry.
            FreeSpinNum.Text = $"{Slots.V_FreeSpinNum - (FreeSpins.IsEnterFreespin ? 0 : 1)}";
            return 0;
        }
        foreach ((int reel, BoxRow row) in rows.Index())
        {
            if (HasWild(reel) && !row.WildEff.ActiveSelf)
                Sound("LongIconChange");
            row.WildEff.SetActive(HasWild(reel));
            // Puts the effect out on reels that are no longer wild, but never lights it; DrawBoxes
            // does that.
            row.ActiveEff1.SetActive(HasWild(reel) && row.ActiveEff1.ActiveSelf);
        }
        return 0;
    }

    public override void FirstColStopCall()
    {
        if (Result is not { } result)
            return;
        // Sorted so that wilds keep their order from left to right: reels 3 and 1 send the first
        // wild to 1 and the second to 3.
        List<int> reels = [.. (result.GetPlayByType(PlayType.Type_116_MoveLongWild)?.Sections.Split(0).Ints() ?? []).Order()];
        MoveLongWildNum = reels.Count;
        // Hidden wilds, wilds without a reel and reels out of range stay where they are.
        foreach ((Node wild, int reel) in WildEff2.Zip(reels).Where(move => move.First.ActiveSelf && move.Second >= 0 && move.Second < rows.Count))
        {
            wild.MoveTo(rows[reel].WildEff.PlaceIn(wild.Parent!, wild.Z), 1, Ease.InOutCubic);
            Invoke(nameof(LatePlaySound), 1);
        }
        // Free spins leave the boxes alone. Outside them, a result without this entry empties the
        // stored lists.
        if (!isFreeSpin)
            Take(result.GetPlayByType(PlayType.Type_163_ZorovevCollect)?.Sections ?? default);
    }

    void LatePlaySound() => Sound("LongMoveAudio");

    /// <summary>A reel that is wild shows the spins for which it still is in place of its boxes.</summary>
    void Take(Fields told)
    {
        string[] Section(int index) => told.Has(index) ? told.Split(index).Texts() : [];

        Machine.ZorovevWildNum = [.. Section(1)];
        // HasWild reads the list set just above, so the order matters. Counts "2", "3" with wilds
        // "0", "4" are stored as "2", "4".
        Machine.ZorovevCollectNum = [.. Section(0).Select((count, reel) => HasWild(reel) ? Machine.ZorovevWildNum[reel] : count)];
        CollectPos = told.Has(2) ? told.Split(2).Ints() : [];
    }

    public override void OnePreStopCallBack(int colIndex) => rows[colIndex].WildEff.Find("Flash")?.Replay();

    public override float AllStopCallBackExtendStart()
    {
        // With chests still to fly, drawing now would fill the boxes before they land.
        if (CollectPos.Count == 0 && Machine.ZorovevCollectNum.Count > 0)
            DrawBoxes(withSound: false);
        return 0;
    }

    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.CollectedWilds && CollectPos.Count > 0;

    public override float TakeTurn(AfterSpin moment)
    {
        foreach (int slot in CollectPos)
        {
            Node chest = FlyIconPre.CreateAt(Main, slotView.CellPlace(slot, Main, -20), "FlyAnim_" + slot);
            // No box fills during this loop, so two chests of one reel fly to the same box. A cell
            // without a column uses the last row; a full row leaves the chest in place.
            Node? box = rows[Model.FindIconColIndex(slot)?.colIndex ?? rows.Count - 1].Next;
            chest.MoveTo(box?.PlaceIn(Main, -20) ?? chest.Position, FlySeconds, Ease.InQuad, () => chest.Burst(FlySeconds));
            Sound("CollectStart");
        }
        // Emptied so that HasTurn does not claim the moment again.
        CollectPos = [];
        After(FlySeconds, () =>
        {
            DrawBoxes(withSound: true);
            GoOn(0.1f);
        });
        return 0;
    }
}
