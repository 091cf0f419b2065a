using static Game.Data.Machines.SpinReaders;

namespace Game.Data.Machines;

/// <summary>
/// Reads what single features say in a spin's result: entries type:content joined by ";". An empty content reads as
/// zeros and empty lists, which sets the feature back; the types marked "when f.Any" leave everything as it is.
/// </summary>
public partial class SlotsMachineDB
{
    void ReadPlays(Reply result)
    {
        foreach (Fields play in result.Split("play", ';').Each(':'))
            if (Fields.Number(play[0], "play", out int type))
                Try(() => ReadPlay(type, play.Split(1, '_'), m_NowMission));
    }

    void ReadPlay(int type, Fields f, MissionDB.MissionInfo machine)
    {
        switch (type)
        {
            // ---- symbols and wilds

            case Plays.MiddleBigIcon:
                m_MiddleBigIconList.Refill(f.Split(0).Texts());
                (m_IfMiddleBigIcon, m_IfMiddleBigIconEvent) = (f.Any, f.Int(1) == 1);
                break;
            case Plays.CompassWild:
                (m_IfCompassWild, m_CompassWildStartPos, m_CompassWildDir) = (f.Any, f.Int(0), f.Int(1));
                m_CompassWildEndPos.Refill(f.Split(2).Ints());
                break;
            case Plays.HotSymbol:
                ReadHotSymbol(f);
                break;
            case Plays.NtoNWild:
                m_IfNtoNWild = f.Any;
                m_NtoNWildStartPos.Refill(f.Split(0).Ints());
                m_NtoNWildEndPos.Refill(f.Split(1).Ints());
                break;
            case Plays.SymbolsTurnWild or Plays.MoreSymbolsTurnWild:
                (m_IsChangeWild2, m_ChangeWildIcon2) = (f.Any, f.Int(1));
                m_ChangeWildIndex2.Refill(f.Any ? [.. m_ChangeWildIndex2.Concat(f.Split(0).Ints()).Order()] : []);
                break;
            case Plays.BigRankWild:
                (m_IsBigRankWild, m_BigRankWildIcon) = (f.Any, f.Int(1));
                m_BigRankWildIndex.Refill(f.Split(0).Ints().Order());
                break;
            case Plays.NumberedScatters:
                m_ScattarExtraPos.Refill(f.Split(0).Texts());
                m_ScattarExtraNum.Clear();
                foreach ((string cell, string count) in m_ScattarExtraPos.Zip(f.Split(1).Texts()))
                    m_ScattarExtraNum[cell] = count;
                break;
            case Plays.TwoBirds:
                m_FlyRankNum = f.By(',').Ints();
                break;
            case Plays.LandedWilds when f.Any:
                PlaceWilds(f.Split(0).Ints());
                break;
            case Plays.StayingWildReels:
                if (f.Any)
                    machine.CollectWildSameMultPos = f.Array(0);
                machine.CollectWildSameMult = f.Any ? f.Int(1) : 1;
                break;
            case Plays.CirclesMoving or Plays.Circles:
                ReadCirclingWilds(f.By('|'));
                (V_IsNeedCircleWild, V_IsNeedCircleWildLock) = (f.Any, f.Any && type == Plays.Circles);
                break;
            case Plays.Phoenix:
                AlightIconPos.Clear();
                MarkAlight(f.Split(0), 0);
                MarkAlightBar(f.Int(1));
                break;
            case Plays.ScatterChoice:
                ScatterSelectIcon = [.. f.By(',').Texts()];
                break;
            case Plays.GoldenScatters:
                GoldSelectIcon = [.. f.By(',').Texts()];
                break;
            case Plays.FrozenWilds:
                (machine.WildChangeIcon, machine.WildChangeAnim) = f.Any ? (f[0], f[1]) : ("1", "1");
                break;
            case Plays.Eagle:
                MutilNum = f.Any ? f.Int(0) : 1;
                break;
            case Plays.FreeMultipliedWilds:
                changeMultWildFreePosDic.Clear();
                foreach (Fields wild in f.By('|').Each('_'))
                    changeMultWildFreePosDic[wild[1]] = wild.Array(0)!;
                break;
            case Plays.MoneyWheelWilds:
                changeMultWildFreePosDic.Clear();
                foreach (Fields wild in f.By('|').Each('-'))
                    changeMultWildFreePosDic[wild[0]] = wild.Array(1)!;
                break;
            case Plays.MineBlast:
                machine.MinersTNTPos = f.Any ? f.By('|').Texts() : null;
                foreach (Fields blast in f.By('|').Each('_'))
                    TurnWild(blast.Split(1).Ints());
                break;
            case Plays.MultipliedWildsSecond:
                (machine.AddMultWildOtherPos, machine.AddMultWildOtherMult) = (f.Array(0), f.Any ? f[1] : "1");
                break;
            case Plays.MultipliedWildsFirst:
                (machine.AddMultWildPos, machine.AddMultWildMult) = (f.Array(0), f.Any ? f[1] : "1");
                break;
            case Plays.FlyingBlocks:
                machine.CollectThreeWildNum = f.Int(0);
                machine.CollectThreeWildPos = f.Has(1) ? f.Array(1) : null;
                machine.CollectThreeWildLock = f.Any ? [.. f.Array(2)!] : [];
                break;
            case Plays.Jumper:
                machine.JumpFreespinMult = f.Int(0);
                break;
            case Plays.WildChainsAlone:
                ReadWildChains(f.By(','));
                break;
            case Plays.LongWild when f.Any:
                machine.MoveLongWild = [.. f.Split(0).Texts().Order(StringComparer.Ordinal)];
                Send(EM_GAMEEVENT.HasMoveLongWild);
                break;
            case Plays.DiamondMultipliersFlight when f.Any:
                BigIconFlySuccess = f.Has(1) && f[1] == "false" ? "false" : "true";
                BigIconFlyPos.Refill([f[0]]);
                break;
            case Plays.DiamondMultipliers:
                machine.DiamondMiniGameAll = f.Any ? f.Texts() : null;
                if (f.Any && f[0] == "1" && f.Has(2))
                    foreach (Fields diamond in f.Split(2).Each('-'))
                        if (diamond[2] is "2" or "3" or "5")
                            F_SetIconIntByIndex(diamond.Int(1), diamond[2] switch { "2" => 14, "3" => 15, _ => 16 });
                break;
            case Plays.Stampede:
                if (f.Any)
                    machine.RagingBuffaloData = f.Texts();
                SetChangedWilds(f.Any ? [.. m_ChangeWildIndex, .. f.Split(2).Ints()] : []);
                break;
            case Plays.StampedeInFreeSpins when f.Any:
                machine.RagingBuffaloDataFreeSpin = f.Texts();
                foreach (int cell in f.Split(1).Ints())
                    F_SetIconIntByIndex(cell, f.Int(2));
                StopSpinTime = 4;
                if (m_lastWin >= 1)
                    V_MutilNum2 = "1_" + f[3];
                break;
            case Plays.WinTimes:
                V_MutilNum2 = f.Any && f.Text != "1" && m_lastWin > 0 ? "3_" + f.Text : "1_1";
                break;

            // ---- bars

            case Plays.WalletCollector when f.Any:
                ReadWallet(f);
                break;
            case Plays.Guardians:
                F_SetDragonsMission(f.Text);
                break;
            case Plays.GameCollector when f.Any:
                ReadCollectBarWithGame(f);
                break;
            case Plays.TimeBar or Plays.TimedTasks when f.Any:
                ReadTimeBar(f);
                break;
            case Plays.MoveBar or Plays.MoveBarBoard or Plays.MoveBarPot:
                ReadTopCollect(f, hasStages: type == Plays.MoveBarBoard);
                break;
            case Plays.Pots:
                (machine.CollectIconJackPot, machine.CollectIconBonus) = (f.Array(0, '|'), f.Array(1));
                if (f.Count > 2)
                {
                    (machine.CollectIconBonusNow, machine.CollectIconBonusPos) = (f[2], f.Int(3));
                    HasCollectIconJackPot = true;
                }
                else if (!f.Any)
                    (machine.CollectIconBonusNow, machine.CollectIconBonusPos) = (null, 0);
                ChPos = f.Count > 4 ? f.Array(4) : null;
                break;
            case Plays.Dots when f.Any:
                ReadJackpotRoom(f);
                break;

            // ---- free spins, respins, wheels

            case Plays.HeldWilds:
                (m_IfRespin, m_RespinNum, m_RespinAll) = f.Any ? (true, f.Int(0), f.Int(1)) : (false, -1, 0);
                MissionDB.MissionInfo.ReadHeldCells(f, m_RespinAnim);
                if (f.Any && m_RespinNum <= 1)
                    Send(EM_GAMEEVENT.Respin, "2");
                break;
            case Plays.PositionBonus:
                m_PositionBonusPos.Refill(f.Split(0).Ints());
                m_IfPositionBonusOnce = m_PositionBonusPos.Count > 0;
                m_PositionBonusBonus = m_IfPositionBonusOnce ? f.Long(1) : 0;
                m_PositionBonusBonusOne = m_PositionBonusBonus / Math.Max(1, m_PositionBonusPos.Count);
                break;
            case Plays.FreeBet or Plays.FreeBetOfWheel or Plays.FreeBetOfChoice:
                m_FreeBet = f.Int(0);
                break;
            case Plays.ScatterWheelSpins or Plays.ScatterWheelCoins:
                ReadScatterWheel(f, givesFreeSpins: type == Plays.ScatterWheelSpins);
                break;
            case Plays.AddedSpins:
                m_FreeSpinAddList.Refill(f.Split(0).Ints());
                (m_IfFreeSpinAdd, m_FreeSpinAddNum) = (f.Any, f.Int(1));
                if (f.Any)
                    AddSpecial(m_FreeSpinAddList);
                break;
            case Plays.SpinWheel when f.Any:
                ReadFreeSpinWheel(f);
                break;
            case Plays.JackpotWheel:
                ReadSecondWheel(f);
                break;
            case Plays.JackpotBarCoins when f.Any:
                if (m_SlotsResult is EM_RewardStyle.SpecialReward or EM_RewardStyle.noReward)
                    m_SlotsResult++;
                break;
            case Plays.FreeSpinRules:
                machine.ReadExtraChoice(f);
                break;
            case Plays.EagleSavedBets:
                machine.SaveRespinBet.Refill(f.By(',').Texts());
                break;
            case Plays.HeldReelsGame:
                (machine.RezezoGameAllBouns, machine.RezezoGameClick) = (f.Array(0), f.Array(2));
                machine.RezezoGameBouns = f.Any ? f[1] : null;
                if (f.Any)
                    StopAutoSpin();
                break;
            case Plays.HeldReels:
                machine.ReadLockRespin(f);
                if (machine.HasRezezoRespin)
                    StopAutoSpin();
                break;
            case Plays.HeldReelsExpand:
                if (f.Any)
                    Log.Info("海神玩法调试:" + f[0]);
                machine.runRowEffArr = f.Array(0);
                machine.ExpandingRowArr = f.Count > 1 ? f.Array(1) : null;
                if (f.Count > 1)
                    (machine.RezezoRespinLockPos, machine.hasExpanding) = (f.Array(1), true);
                break;
            case Plays.SunkenTreasure:
                machine.AllPoseidonMiniGame = f.Any ? f.Texts() : null;
                if (f.Any)
                    StopAutoSpin();
                break;
            case Plays.UnicornWheel:
                ReadUnicorn(f);
                break;
            case Plays.CuddlyWheelSymbol:
                machine.BigAnim345AllDate = f.Any ? f.Texts() : null;
                break;
            case Plays.JackpotGame:
                machine.JackpotMiniGameList = [.. f.Split(0).Texts()];
                break;

            default:
                if (f.Any && !ReadJackpotPlay(type, f, machine))
                    Log.Info($"play: nothing reads type {type}");
                else if (!f.Any)
                    ResetJackpotPlay(type, machine);
                break;
        }
    }

    void StopAutoSpin() => Send(EM_GAMEEVENT.StopAutoSpinOutSide);

    void SetChangedWilds(IEnumerable<int> cells)
    {
        m_ChangeWildIndex.Refill([.. cells.Order()]);
        m_IsChangeWild = m_ChangeWildIndex.Count > 0;       // none, and there is nothing to show
    }
}
