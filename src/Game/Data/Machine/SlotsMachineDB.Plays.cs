/*
 * Turns the feature entries of one spin reply into state on this database and on the current
 * machine, m_NowMission. ReadPlays walks the entries in reply order, and ReadPlay picks a branch
 * by type number, handling short contents itself and passing longer ones to a Read method. What no
 * branch takes goes on to ReadJackpotPlay or ResetJackpotPlay. Branches share targets, such as
 * m_ChangeWildIndex for types 115 and 120 and V_MutilNum2 for types 121, 161 and 204, so the order
 * of entries matters. Some also test m_lastWin, m_SlotsResult or m_TurntableType, which must be
 * set before ReadPlays runs.
 */
using Game.Classic.PostSpin;

namespace Game.Data.Machine;

/// <summary>
/// Reads what single features say in a spin's result: entries type:content joined by ";". An empty content reads as
/// zeros and empty lists, which sets the feature back; the types marked "when f.Any" leave everything as it is.
/// </summary>
public partial class SlotsMachineDB
{
    /// <summary>
    /// Symbol whose cells WinFreeSpins marks as special for types 37 and 170; the wheel of type 49
    /// passes Scatter instead.
    /// </summary>
    const int WheelSymbol = 9;

    void ReadPlays(Reply result)
    {
        // A type sent twice is read twice, so the later entry overwrites or extends what the
        // earlier one left.
        foreach (Fields play in result.Split("play", ';').Each(':'))
        {
            int type = play.Int(0);
            Fields f = play.Split(1, '_');
            Try(() => ReadPlay(type, f, m_NowMission));
        }
    }

    /// <summary>
    /// ReadPlays passes m_NowMission as the machine. The helpers below use m_NowMission directly,
    /// so calling this with another machine would spread one reply over two of them.
    /// </summary>
    void ReadPlay(int type, Fields f, MissionDB.MissionInfo machine)
    {
        switch (type)
        {
            // ---- symbols and wilds

            case 18:
                m_MiddleBigIconList.Refill(f.Split(0).Texts());
                (m_IfMiddleBigIcon, m_IfMiddleBigIconEvent) = (f.Any, f.Int(1) == 1);
                break;
            case 19:
                (m_IfCompassWild, m_CompassWildStartPos, m_CompassWildDir) = (f.Any, f.Int(0), f.Int(1));
                m_CompassWildEndPos.Refill(f.Split(2).Ints());
                break;
            case 20:
                ReadHotSymbol(f);
                break;
            case 23:
                m_IfNtoNWild = f.Any;
                m_NtoNWildStartPos.Refill(f.Split(0).Ints());
                m_NtoNWildEndPos.Refill(f.Split(1).Ints());
                break;
            case 32 or 38:
                (m_IsChangeWild2, m_ChangeWildIcon2) = (f.Any, f.Int(1));
                // Sorted as numbers, so the list is ascending however the reply orders the cells.
                m_ChangeWildIndex2.Refill(f.Split(0).Ints().Order());
                break;
            case 35:
                (m_IsBigRankWild, m_BigRankWildIcon) = (f.Any, f.Int(1));
                m_BigRankWildIndex.Refill(f.Split(0).Ints().Order());
                break;
            case 46:
                m_ScattarExtraPos.Refill(f.Split(0).Texts());
                m_ScattarExtraNum.Clear();
                // Pairs cells with counts by position and stops at the shorter list, so a cell
                // without a count gets no entry. A cell listed twice keeps its last count.
                foreach ((string cell, string count) in m_ScattarExtraPos.Zip(f.Split(1).Texts()))
                    m_ScattarExtraNum[cell] = count;
                break;
            case 51:
                m_FlyRankNum = f.By(',').Ints();
                break;
            case 55 when f.Any:
                PlaceWilds(f.Split(0).Ints());
                break;
            case 63:
                // An empty content keeps the old cells and only puts the multiplier back to 1.
                if (f.Any)
                    machine.CollectWildSameMultPos = f.Array(0);
                machine.CollectWildSameMult = f.Any ? f.Int(1) : 1;
                break;
            case 70 or 71:
                // Flattens the groups to "cell_number" texts in numeric cell order: number 2 with
                // cells 7 and 3, then number 5 with cell 1, gives 1_5, 3_2, 7_2. Types 70 and 71
                // differ only in the lock flag, which 71 sets.
                ReadCirclingWilds(f.By('|'));
                (V_IsNeedCircleWild, V_IsNeedCircleWildLock) = (f.Any, f.Any && type == 71);
                break;
            case 72:
                // Cleared once, before both calls, because they add to the same dictionary: grid
                // cells with stage 0, bar places with stage 1.
                AlightIconPos.Clear();
                MarkAlight(f.Split(0), 0);
                MarkAlightBar(f.Int(1));
                break;
            case 76:
                ScatterSelectIcon = [.. f.By(',').Texts()];
                break;
            case 78:
                GoldSelectIcon = [.. f.By(',').Texts()];
                break;
            case 80:
                (machine.WildChangeIcon, machine.WildChangeAnim) = f.Any ? (f[0], f[1]) : ("1", "1");
                break;
            case 86:
                // An empty content gives a multiplier of 1, not the 0 that it would read as.
                MutilNum = f.Any ? f.Int(0) : 1;
                break;
            case 92:
                changeMultWildFreePosDic.Clear();
                foreach (Fields wild in f.By('|').Each('_'))
                    changeMultWildFreePosDic[wild[1]] = wild.Array(0)!;
                break;
            // Fills the same dictionary as type 92 from a mirrored format: here the key comes
            // before its array and "-" parts them, there it follows and "_" parts them. Both clear
            // first, so the later of the two entries wins.
            case 190:
                changeMultWildFreePosDic.Clear();
                foreach (Fields wild in f.By('|').Each('-'))
                    changeMultWildFreePosDic[wild[0]] = wild.Array(1)!;
                break;
            case 100:
                machine.MinersTNTPos = f.Any ? f.By('|').Texts() : null;
                foreach (Fields blast in f.By('|').Each('_'))
                    TurnWild(blast.Split(1).Ints());
                break;
            case 104:
                (machine.AddMultWildOtherPos, machine.AddMultWildOtherMult) = (f.Array(0), f.Any ? f[1] : "1");
                break;
            case 105:
                (machine.AddMultWildPos, machine.AddMultWildMult) = (f.Array(0), f.Any ? f[1] : "1");
                break;
            case 109:
                machine.CollectThreeWildNum = f.Int(0);
                machine.CollectThreeWildPos = f.Has(1) ? f.Array(1) : null;
                machine.CollectThreeWildLock = f.Any ? [.. f.Array(2)!] : [];
                break;
            case 110:
                machine.JumpFreespinMult = f.Int(0);
                break;
            case 115:
                ReadWildChains(f.By(','));
                break;
            case 116 when f.Any:
                // Sorted as text, not as numbers, so "10" comes before "2".
                machine.MoveLongWild = [.. f.Split(0).Texts().Order(StringComparer.Ordinal)];
                Send(EM_GAMEEVENT.HasMoveLongWild);
                break;
            case 117 when f.Any:
                // Only a second field that reads exactly "false" counts as failure; a missing
                // field or other text gives "true".
                BigIconFlySuccess = f.Has(1) && f[1] == "false" ? "false" : "true";
                BigIconFlyPos.Refill([f[0]]);
                break;
            case 118:
                machine.DiamondMiniGameAll = f.Any ? f.Texts() : null;
                // Cells are redrawn only when the first field is "1" and a third is there. Each
                // diamond names its cell second and its value third: 2 becomes symbol 14, 3
                // becomes 15 and 5 becomes 16, while other values leave the cell alone.
                if (f.Any && f[0] == "1" && f.Has(2))
                    foreach (Fields diamond in f.Split(2).Each('-'))
                        if (diamond[2] is "2" or "3" or "5")
                            F_SetIconIntByIndex(diamond.Int(1), diamond[2] switch { "2" => 14, "3" => 15, _ => 16 });
                break;
            case 120:
                if (f.Any)
                    machine.RagingBuffaloData = f.Texts();
                // The new cells are added to those already changed. The spread builds a separate
                // list, because SetChangedWilds refills m_ChangeWildIndex itself and would
                // otherwise read the list it is rewriting.
                SetChangedWilds(f.Any, f.Any ? [.. m_ChangeWildIndex, .. f.Split(2).Ints()] : []);
                break;
            case 121 when f.Any:
                machine.RagingBuffaloDataFreeSpin = f.Texts();
                foreach (int cell in f.Split(1).Ints())
                    F_SetIconIntByIndex(cell, f.Int(2));
                StopSpinTime = 4;
                // The prefix tells which type set the multiplier: 1 here, 2 in ReadJackpotRoom, 3
                // for type 204. Without a win the old text stays.
                if (m_lastWin >= 1)
                    V_MutilNum2 = "1_" + f[3];
                break;
            case 204:
                // Unlike the other writers of V_MutilNum2, this one also resets it: "5" with a win
                // gives "3_5", while an empty content, "1" or a spin without a win gives "1_1".
                V_MutilNum2 = f.Any && f.Text != "1" && m_lastWin > 0 ? "3_" + f.Text : "1_1";
                break;

            // ---- bars

            case 22 when f.Any:
                ReadWallet(f);
                break;
            case 25:
                F_SetDragonsMission(f.Text);
                break;
            case 41 when f.Any:
                ReadCollectBarWithGame(f);
                break;
            case 48 or 169 when f.Any:
                ReadTimeBar(f);
                break;
            case 57 or 195 or 196:
                ReadTopCollect(f, hasStages: type == 195);
                break;
            case 65:
                (machine.CollectIconJackPot, machine.CollectIconBonus) = (f.Array(0, '|'), f.Array(1));
                // With one or two fields the current bonus and its position stay as they were;
                // only an empty content clears them. HasCollectIconJackPot is raised here and not
                // lowered.
                if (f.Count > 2)
                {
                    (machine.CollectIconBonusNow, machine.CollectIconBonusPos) = (f[2], f.Int(3));
                    HasCollectIconJackPot = true;
                }
                else if (!f.Any)
                    (machine.CollectIconBonusNow, machine.CollectIconBonusPos) = (null, 0);
                ChPos = f.Count > 4 ? f.Array(4) : null;
                break;
            case 161 when f.Any:
                ReadJackpotRoom(f);
                break;

            // ---- free spins, respins, wheels

            case 21:
                (m_IfRespin, m_RespinNum, m_RespinAll) = f.Any ? (true, f.Int(0), f.Int(1)) : (false, -1, 0);
                MissionDB.MissionInfo.ReadHeldCells(f, m_RespinAnim);
                // The event goes out when the count sent is 1 or less. The test for content is
                // needed because an empty entry sets the count to -1, which would pass as well.
                if (f.Any && m_RespinNum <= 1)
                    Send(EM_GAMEEVENT.Respin, "2");
                break;
            case 31:
                m_PositionBonusPos.Refill(f.Split(0).Ints());
                m_IfPositionBonusOnce = m_PositionBonusPos.Count > 0;
                m_PositionBonusBonus = m_IfPositionBonusOnce ? f.Long(1) : 0;
                // Each cell's share of the bonus: 900 over 3 cells is 300. The divisor is at least
                // 1, so an empty list does not divide by zero.
                m_PositionBonusBonusOne = m_PositionBonusBonus / Math.Max(1, m_PositionBonusPos.Count);
                break;
            case 33 or 50 or 52:
                m_FreeBet = f.Int(0);
                break;
            case 37 or 39:
                ReadScatterWheel(f, givesFreeSpins: type == 37);
                break;
            case 40:
                m_FreeSpinAddList.Refill(f.Split(0).Ints());
                (m_IfFreeSpinAdd, m_FreeSpinAddNum) = (f.Any, f.Int(1));
                if (f.Any)
                    AddSpecial(m_FreeSpinAddList);
                break;
            case 49 when f.Any:
                ReadFreeSpinWheel(f);
                break;
            case 170:
                ReadSecondWheel(f);
                break;
            case 82 when f.Any:
                // Adds a win to the result by stepping to the next member of EM_RewardStyle:
                // noReward (0) becomes goldReward (1), SpecialReward (3) becomes goldAndSpecial
                // (4). Results that already hold a win are skipped. This relies on the order of
                // the enum's members.
                if (m_SlotsResult is EM_RewardStyle.SpecialReward or EM_RewardStyle.noReward)
                    m_SlotsResult++;
                break;
            case 88:
                machine.ReadExtraChoice(f);
                break;
            case 89:
                machine.SaveRespinBet.Refill(f.By(',').Texts());
                break;
            case 94:
                (machine.RezezoGameAllBouns, machine.RezezoGameClick) = (f.Array(0), f.Array(2));
                machine.RezezoGameBouns = f.Any ? f[1] : null;
                if (f.Any)
                    StopAutoSpin();
                break;
            case 95:
                // Must run before the test below, so that HasRezezoRespin is asked after this
                // entry has been read.
                machine.ReadLockRespin(f);
                if (machine.HasRezezoRespin)
                    StopAutoSpin();
                break;
            case 96:
                if (f.Any)
                    Log.Info("海神玩法调试:" + f[0]);
                machine.runRowEffArr = f.Array(0);
                machine.ExpandingRowArr = f.Count > 1 ? f.Array(1) : null;
                // The second field serves twice, as the expanding reels and as the locked
                // positions. With fewer fields the locked positions and hasExpanding keep their
                // values, though ExpandingRowArr becomes null.
                if (f.Count > 1)
                    (machine.RezezoRespinLockPos, machine.hasExpanding) = (f.Array(1), true);
                break;
            case 101:
                machine.AllPoseidonMiniGame = f.Any ? f.Texts() : null;
                if (f.Any)
                    StopAutoSpin();
                break;
            case 102:
                ReadUnicorn(f);
                break;
            case 112:
                machine.BigAnim345AllDate = f.Any ? f.Texts() : null;
                break;
            case 900:
                machine.JackpotMiniGameList = [.. f.Split(0).Texts()];
                break;

            default:
                // Reached by types without a case and also by the guarded ones when their content
                // is empty, since their "when" fails. Content is offered to ReadJackpotPlay and
                // logged if that declines it; an empty content goes to ResetJackpotPlay.
                if (f.Any && !ReadJackpotPlay(type, f, machine))
                    Log.Info($"play: nothing reads type {type}");
                else if (!f.Any)
                    ResetJackpotPlay(type, machine);
                break;
        }
    }

    void StopAutoSpin() => Send(EM_GAMEEVENT.StopAutoSpinOutSide);

    /// <summary>
    /// Pass a list other than m_ChangeWildIndex, which is the one being refilled.
    /// </summary>
    void SetChangedWilds(bool changes, List<int> cells)
    {
        m_IsChangeWild = changes;
        m_ChangeWildIndex.Refill(cells);
    }

    /// <summary>spins_symbol_percent_cells_bonus; the countdown goes on while nothing is said.</summary>
    void ReadHotSymbol(Fields f)
    {
        // Both flags are only switched on here. An empty entry zeroes the numbers but leaves
        // m_IfHotSymbol as it was, and a fourth field, the cells, is what marks a payout and lets
        // the bonus be read.
        m_IfHotSymbol |= f.Any;
        (m_HotSymbolTime, m_HotSymbolIcon, m_HotSymbolBonusPer) = (f.Int(0), f.Int(1), f.Float(2));
        m_HotSymbolPos.Refill(f.Split(3).Ints());
        m_HotSymbolBonus = f.Has(3) ? f.Float(4) : 0;
        m_IfHotSymbolOnce |= f.Has(3);
        if (f.Any)
            Send(EM_GAMEEVENT.HotSymbol);
    }

    void PlaceWilds(List<int> cells)
    {
        // Without a RewardPanel in the current world nothing is placed, and the cells are not kept
        // for later.
        SlotsRewardMgr? rewards = Engine.World.Current.Find("RewardPanel")?.Get<SlotsRewardMgr>();
        foreach (int cell in cells)
            rewards?.CreatWildObj(cell, m_ControlMgr.m_ResHelper.LoadOldGamePre("RewardAnim"), 0);
    }

    /// <summary>number-cells|number-cells</summary>
    void ReadCirclingWilds(Fields wilds) => WildCircle = !wilds.Any ? null :
    [
        .. from wild in wilds.Each('-')
           from cell in wild.Split(1).Ints()
           orderby cell
           select $"{cell}_{wild[0]}",
    ];

    void MarkAlight(Fields cells, int stage)
    {
        // A cell that is already marked takes the new stage.
        foreach (string cell in cells.Texts())
            AlightIconPos[cell] = stage;
    }

    /// <summary>Places on the feature's bar count as cells from 1000 on.</summary>
    void MarkAlightBar(int count)
    {
        // A count of 3 marks 1000, 1001 and 1002.
        for (int i = 0; i < count; i++)
            AlightIconPos["100" + i] = 1;
    }

    /// <summary>Chains cell-count: wilds from a cell on, each a reel of four to the left, up to the first that is there.</summary>
    void ReadWildChains(Fields chains)
    {
        m_NowMission.WolfWild = [.. chains.Texts()];
        // Starts from a copy of the cells changed so far, so that the chains below stop at those
        // too. An empty content clears the flag and the list.
        SetChangedWilds(chains.Any, chains.Any ? [.. m_ChangeWildIndex] : []);
        foreach (Fields chain in chains.Each('-'))
        {
            int cell = chain.Int(0);
            // Cell 18 with count 3 adds 18, 14 and 10; if 14 is already listed, only 18 is added.
            // Cells of earlier chains stop later ones as well.
            for (int i = 0; i < chain.Int(1) && !m_ChangeWildIndex.Contains(cell); i++, cell -= 4)
                m_ChangeWildIndex.Add(cell);
        }
        // Chains append downwards, so the list is put back in ascending order once all are in.
        m_ChangeWildIndex.Sort();
    }

    /// <summary>symbol_cells_bonus text_now_needed_bar bonus_times filled</summary>
    void ReadWallet(Fields f)
    {
        (m_WalletIcon, m_WalletIconBonus) = (f.Int(0), f[2]);
        m_IconColl = Math.Max(0, (int)f.Float(6));
        m_IfGetDiamondBonus = m_IconColl > 0;
        int now = (int)f.Float(3);
        // Compared before the stored count is replaced. A filled bar counts as a gain even if the
        // number is unchanged, for instance 8 before and 8 after one round; otherwise an equal
        // number leaves the old cells in m_DiamondList.
        m_IfGetDiamond = now != m_IconNowNum || m_IfGetDiamondBonus;
        if (m_IfGetDiamond)
        {
            m_DiamondList.Refill(f.Split(1).Ints());
            m_IconNowNum = now;
        }
        SetIconFullNum(f.Int(4));
        m_IconBonus = f.Float(5);
    }

    /// <summary>cells_now_needed_1 for a pick game, with or without a full bar</summary>
    void ReadCollectBarWithGame(Fields f)
    {
        List<int> cells = f.Split(0).Ints();
        m_IconFullNum = f.Int(2);
        m_IfGetMiniGame = f[3] == "1";
        // Uses the count from before this spin, so it must come before the update below. With 18
        // stored, 20 needed and 4 cells, 22 fills the bar; a pick game without a filled bar sets
        // m_IfGetDiamondBonus2 instead.
        m_IfGetDiamondBonus = m_IfGetMiniGame && cells.Count > 0 && m_IconNowNum + cells.Count >= m_IconFullNum;
        m_IfGetDiamondBonus2 = m_IfGetMiniGame && !m_IfGetDiamondBonus;
        if (m_IfGetMiniGame)
            RaiseResult();

        // The count sent is only compared, to tell whether anything changed. The stored count
        // grows by the number of cells and keeps the rest after a full bar: 18 + 4 - 20 leaves 2.
        m_IfGetDiamond = cells.Count > 0 && (int)f.Float(1) != m_IconNowNum;
        if (m_IfGetDiamond)
        {
            m_DiamondList.Refill(cells);
            m_IconNowNum += cells.Count;
            if (m_IconNowNum >= m_IconFullNum)
                m_IconNowNum -= m_IconFullNum;
        }
        // A needed count of zero does not replace the last known one.
        if (m_IconFullNum != 0)
            m_IconFullNumOld = m_IconFullNum;
        m_IconBonus = m_IconColl = 0;
    }

    /// <summary>
    /// needed_reached_stage_cells, then by the kind of reward _kind_coins, _kind_multiplier_free spins,
    /// or _kind_coins_factor_-_pick game.
    /// </summary>
    void ReadTopCollect(Fields f, bool hasStages)
    {
        if (!f.Any)
        {
            // The rest of the bar's state stays. ReadUnicorn sets this same number to 1, so an
            // empty entry read after it takes that back.
            StartRewardTopCollectNum = 0;
            return;
        }
        if (hasStages)
            AllTopCollectNumArr = f.Array(0);
        else
            AllTopCollectNum = f.Float(0);
        (NowTopCollectNum, RewardTopCollectNum) = (f.Float(1), f.Int(2));
        if (f.Has(3))
            (TopCollectIconPos, HasTopCollect) = (f.Array(3), true);
        // The number of fields tells the reward's kind; with any other length the bar moves on but
        // no reward is read.
        if (f.Count is 6 or 7 or 9)
            StartRewardTopCollectNum = f.Int(4);
        switch (f.Count)
        {
            case 6:
                RewardCoins = f.Long(5);
                break;
            case 7:
                (FreeSpinMult, FreeSpinNum) = (f.Int(5), f.Int(6));
                costNeedUseInfo();
                break;
            case 9:
                (OnlyRewardCoins, RewardCoins) = (f.Long(5), f.Long(5) * f.Long(6));
                TopCollectMinigame = f.Array(8);
                break;
        }
    }

    /// <summary>collected_highest multiplier[_free-spin multiplier]</summary>
    void ReadJackpotRoom(Fields f)
    {
        (m_NowMission.JackpotRomCollect, m_NowMission.JackpotRomMaxMult) = (f.Int(0), f.Int(1));
        if (m_NowMission.JackpotRomCollect == 0)
            Send(EM_GAMEEVENT.JackpotRomReset);
        if (f.Count < 3)
            return;
        // The third field has one of two targets: during new free spins the machine's free-spin
        // multiplier, otherwise the win's multiplier text, and then only if there is a win and the
        // value is not "1".
        if (m_IsNewFreeSpin)
            m_NowMission.JackpotRomFreespinMult = f.Int(2);
        else if (m_lastWin > 0 && f[2] != "1")
            V_MutilNum2 = "2_" + f[2];
    }

    /// <summary>result_segments; only the first kind of wheel also gives free spins.</summary>
    void ReadScatterWheel(Fields f, bool givesFreeSpins)
    {
        m_TurntableScattarResult = f.Int(0);
        m_TurntableScattarList.Refill(f.Split(1).Ints());
        _ = int.TryParse(m_TurntableType, out int wheel);
        // A wheel type that is not a number parses as 0 and so passes the test below 3. Result 4
        // on type "2" sets this flag; on type "3" it does not, and play type 37 then gives free
        // spins.
        m_IfTurntableScattar = m_TurntableScattarResult > 2 && wheel < 3;
        m_IfTurntableFreeSpin = givesFreeSpins && f.Any && !m_IfTurntableScattar;
        if (m_IfTurntableFreeSpin)
            WinFreeSpins(WheelSymbol);
    }

    /// <summary>
    /// Takes the special cells from where the symbol is found, whereas type 40 brings its cells in
    /// the entry.
    /// </summary>
    void WinFreeSpins(int symbol)
    {
        SetNewFreeSpin(true);
        AddSpecial(F_IconContainsList(symbol));
    }

    /// <summary>result_segments_prize; odd results pay the prize, others give free spins.</summary>
    void ReadSecondWheel(Fields f)
    {
        m_TurntableScattarResult = f.Int(0);
        m_TurntableScattarList.Refill(f.Split(1).Ints());
        m_IfTurntableScattar2 = m_TurntableScattarResult is 1 or 3 or 5;
        m_IfTurntableFreeSpin2 = f.Any && !m_IfTurntableScattar2;
        // The prize is stored only for results 1, 3 and 5; otherwise the earlier OnceRewardNum
        // remains.
        if (m_IfTurntableScattar2)
            m_NowMission.OnceRewardNum = f.Long(2);
        if (m_IfTurntableFreeSpin2)
            WinFreeSpins(WheelSymbol);
    }

    /// <summary>spins_segments_place of the outcome_outcomes</summary>
    void ReadFreeSpinWheel(Fields f)
    {
        (m_IfFreeSpinTurn, m_FreeSpinTurnTime) = (true, f.Int(0));
        m_FreeSpinTurnTimes.Refill(f.Split(1).Ints());
        List<int> outcomes = f.Split(3).Ints();
        // Puts the outcome won first and keeps the order of the others: 5, 8, 10 with place 1
        // becomes 8, 5, 10. Removing by place, not by value, keeps an equal outcome elsewhere. The
        // place must lie inside the list, or the indexer throws.
        int won = outcomes[f.Int(2)];
        outcomes.RemoveAt(f.Int(2));
        m_FreeSpinTurnReSult.Refill([won, .. outcomes]);
        WinFreeSpins(Scatter);
    }

    /// <summary>Kinds 0 to 3 are wheels, the last with a pick game; others are states of its free spins.</summary>
    void ReadUnicorn(Fields f)
    {
        MissionDB.MissionInfo machine = m_NowMission;
        if (!f.Any)
        {
            machine.RovodovAzoriType = -1;
            machine.RovodovAzoriFreeSpin = machine.RovodovAzoriMiniGame = null;
        }
        else if (f[0] is "0" or "1" or "2" or "3")
        {
            machine.RovodovAzoriType = f.Int(0);
            if (f[0] == "3")
                machine.RovodovAzoriMiniGame = f.Texts();
            // Shares this number with the top collect bar, where ReadTopCollect also writes it.
            StartRewardTopCollectNum = 1;
            StopAutoSpin();
        }
        else
        {
            machine.RovodovAzoriFreeSpin = f.Texts();
            // Other states are only stored; "f0" also turns the cells in its third field wild.
            if (f[0] == "f0")
                TurnWild(f.Split(2).Ints());
        }
    }
}
