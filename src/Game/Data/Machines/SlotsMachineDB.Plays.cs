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
                m_ChangeWildIndex2.Refill(f.Any ? [.. m_ChangeWildIndex2.Concat(f.Split(0).Ints()).Order()] : []);
                break;
            case 35:
                (m_IsBigRankWild, m_BigRankWildIcon) = (f.Any, f.Int(1));
                m_BigRankWildIndex.Refill(f.Split(0).Ints().Order());
                break;
            case 46:
                m_ScattarExtraPos.Refill(f.Split(0).Texts());
                m_ScattarExtraNum.Clear();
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
                if (f.Any)
                    machine.CollectWildSameMultPos = f.Array(0);
                machine.CollectWildSameMult = f.Any ? f.Int(1) : 1;
                break;
            case 70 or 71:
                ReadCirclingWilds(f.By('|'));
                (V_IsNeedCircleWild, V_IsNeedCircleWildLock) = (f.Any, f.Any && type == 71);
                break;
            case 72:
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
                MutilNum = f.Any ? f.Int(0) : 1;
                break;
            case 92:
                changeMultWildFreePosDic.Clear();
                foreach (Fields wild in f.By('|').Each('_'))
                    changeMultWildFreePosDic[wild[1]] = wild.Array(0)!;
                break;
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
                machine.MoveLongWild = [.. f.Split(0).Texts().Order(StringComparer.Ordinal)];
                Send(EM_GAMEEVENT.HasMoveLongWild);
                break;
            case 117 when f.Any:
                BigIconFlySuccess = f.Has(1) && f[1] == "false" ? "false" : "true";
                BigIconFlyPos.Refill([f[0]]);
                break;
            case 118:
                machine.DiamondMiniGameAll = f.Any ? f.Texts() : null;
                if (f.Any && f[0] == "1" && f.Has(2))
                    foreach (Fields diamond in f.Split(2).Each('-'))
                        if (diamond[2] is "2" or "3" or "5")
                            F_SetIconIntByIndex(diamond.Int(1), diamond[2] switch { "2" => 14, "3" => 15, _ => 16 });
                break;
            case 120:
                if (f.Any)
                    machine.RagingBuffaloData = f.Texts();
                SetChangedWilds(f.Any, f.Any ? [.. m_ChangeWildIndex, .. f.Split(2).Ints()] : []);
                break;
            case 121 when f.Any:
                machine.RagingBuffaloDataFreeSpin = f.Texts();
                foreach (int cell in f.Split(1).Ints())
                    F_SetIconIntByIndex(cell, f.Int(2));
                StopSpinTime = 4;
                if (m_lastWin >= 1)
                    V_MutilNum2 = "1_" + f[3];
                break;
            case 204:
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
                if (f.Any && m_RespinNum <= 1)
                    Send(EM_GAMEEVENT.Respin, "2");
                break;
            case 31:
                m_PositionBonusPos.Refill(f.Split(0).Ints());
                m_IfPositionBonusOnce = m_PositionBonusPos.Count > 0;
                m_PositionBonusBonus = m_IfPositionBonusOnce ? f.Long(1) : 0;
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
                machine.ReadLockRespin(f);
                if (machine.HasRezezoRespin)
                    StopAutoSpin();
                break;
            case 96:
                if (f.Any)
                    Log.Info("海神玩法调试:" + f[0]);
                machine.runRowEffArr = f.Array(0);
                machine.ExpandingRowArr = f.Count > 1 ? f.Array(1) : null;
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
                if (f.Any && !ReadJackpotPlay(type, f, machine))
                    Log.Info($"play: nothing reads type {type}");
                else if (!f.Any)
                    ResetJackpotPlay(type, machine);
                break;
        }
    }

    void StopAutoSpin() => Send(EM_GAMEEVENT.StopAutoSpinOutSide);

    void SetChangedWilds(bool changes, List<int> cells)
    {
        m_IsChangeWild = changes;
        m_ChangeWildIndex.Refill(cells);
    }
}
