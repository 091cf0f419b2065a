using Game.Features;
using Game.Net;

namespace Game.Data.Machines;

/// <summary>Reads wins, coins and free spins out of a spin's result.</summary>
public partial class SlotsMachineDB
{
    const int Scatter = (int)EM_SoltsIconInfo.icon_scattee, Bonus = (int)EM_SoltsIconInfo.icon_bonus;

    /// <summary>
    /// Wins joined by "|": line,symbol,count[,coins], or for a scatter 0,symbol,cells joined by "_",coins[,text].
    /// </summary>
    void ReadLines(Reply result)
    {
        Fields wins = result.Split("line", '|');
        foreach (Fields win in wins.Each(','))
        {
            int line = win.Int(0);
            string[] cells = line == 0 ? win[2].Split('_') : [];
            m_winLine.Add(line);
            m_winPoint.Add(win.Int(1));
            m_winNum.Add(line == 0 ? cells.Length : win.Int(2));
            m_winLineBonus.Add(win.Count > 3 ? win[3] : "0");
            m_winLineList.Add(string.Join(',', cells));
            m_winLineInfos.Add(line == 0 && win.Count > 4 ? win[4] : "");
            foreach (string cell in line == 0 ? [] : DB.m_RuleConfig.F_GetRuleInfoById(line).Split(','))
                if (!AllWinPos.Contains(cell))
                    AllWinPos.Add(cell);
        }
        if (wins.Any)
            m_SlotsResult = wins.Count == 1 ? EM_RewardStyle.goldReward : EM_RewardStyle.multiGoldReward;
    }

    /// <summary>At most two special wins; the one that starts a pick game is shown first.</summary>
    void ReadSpecials(Reply result)
    {
        Fields specials = result.Split("special", '|');
        if (!specials.Any)
            return;
        Log.Info("发现特殊中奖，特殊中奖为：" + specials.Text);
        if (specials.Count == 1)
        {
            m_NowMission.OldFreespinAnim = specials[0];
            SplitSpecWinStr(specials[0]);
        }
        else
        {
            bool inOrder = specials.Split(0).Int(1) == Bonus;
            SplitSpecWinStr(specials[inOrder ? 0 : 1]);
            SplitSpecWinStr(specials[inOrder ? 1 : 0]);
        }
        ShowSpecial();
    }

    /// <summary>Features of the machine add special wins of their own, always under the scatter's symbol.</summary>
    void AddSpecial(IEnumerable<int> cells)
    {
        SplitSpecWinStr($"0,{Scatter},{string.Join('_', cells)}");
        ShowSpecial();
    }

    void ShowSpecial()
    {
        m_Speconce = true;
        RaiseResult();
    }

    /// <summary>The result has something special, beside its lines if there are any.</summary>
    void RaiseResult() => m_SlotsResult =
        m_SlotsResult == EM_RewardStyle.noReward ? EM_RewardStyle.SpecialReward : EM_RewardStyle.goldAndSpecial;

    void ReadFiveOfAKind(Reply result)
    {
        if (!result.IsTrue("five"))
            return;
        int lastReel = m_AddIconEachRow[m_RowCount - 1];
        for (int i = 0; i < m_winLine.Count; i++)
        {
            bool reachesEnd = m_winLine[i] == 0
                ? new Fields(m_winLineList[i], ',', "five").Ints().Exists(cell => cell >= lastReel)
                : m_winNum[i] == 5;
            m_IsMaxNumIconShow |= reachesEnd;
        }
    }

    void ReadWinAndBoosters(Reply result)
    {
        if (result.Read("win", out long win))
        {
            m_lastWin = win;
            Phone.AllSpinWin += win;
        }

        // boosters used by this spin
        m_IfWildProp = false;
        m_UseWildResult.Clear();
        m_UseDoubleCoinResult = 0;
        foreach (Fields booster in result.Split("props", ';').Each(':'))
        {
            int id = booster.Int(0);
            Player.F_SetmPropNum(id, -1);
            if (id == 1002)
                m_UseDoubleCoinResult = booster.Int(1);
            if (id != 1001)
                continue;
            m_IfWildProp = true;
            m_UseWildResult.AddRange(booster.Split(1).Ints());
        }

        // what it dropped
        Fields drop = result.Split("drop_props", '*');
        m_IfStartAddProp = drop.Any;
        m_IfGuidProp = drop.Any && result.Text("guide") == "1";
        (m_AddPropType, m_AddPropValue) = (drop.Int(0), drop.Int(1));

        DailyBar_CallBack(result.Text("task"), result.Has("task") ? m_xmlDoc : null);
    }

    void ReadBalance(Reply result)
    {
        // the tutorial plays with coins that don't exist
        if (Settings.V_NoviceTips != 1)
            return;
        Player.TakeBalance(result);
        UnseenPrize.Note(result);
        if (result.Has("isLvlUp"))
            Player.F_GetUserCanLevelUp();
        else if (result.Read("exp", out decimal all) && result.Read("cutexp", out decimal inLevel))
            Player.F_SetPlayerExp(all, inLevel);
    }

    void ReadFreeSpins(Reply result)
    {
        MissionDB.MissionInfo machine = m_NowMission;
        bool savesRound = m_ALLTopCollectName.Contains("SoaringEagle") && m_spePoint.Contains(Scatter);     // for after the running one

        if (!result.Has("free") && machine.FreeTime != 0)
        {
            machine.FreeTime = 0;
            m_IsEndFreeSpin = false;
            Send(EM_GAMEEVENT.EndFreeSpin, "1");
        }
        machine.FreeTime = Math.Max(0, result.Int("free"));
        m_IsStartFreeSpin = machine.FreeTime > 0;

        ReadDoubleGame(result, m_lastWin);

        m_FreeNewNum = result.Int("newfree");
        SetNewFreeSpin(result.Has("newfree") || savesRound);
        if (m_IsNewFreeSpin)
        {
            machine.FreeAll = m_FreeNewNum;
            machine.FreeBonusAll = result.Has("newfree") ? m_lastWin : 0;       // the spin that has won the run is paid with it
            Log.Info("freespin弹窗已经准备好了");
            RaiseResult();
            if (result.Has("newfree") && m_AlightName is "Phoenix" or "Phoenix2" && machine.FreeAll - machine.FreeTime != 1)
                m_SlotsResult = EM_RewardStyle.multiGoldReward;
        }

        ReadFreeSpinChoice(result);
        if (m_IsSellectFreeSpin)
            SetNewFreeSpin(true);

        m_FreeBet = result.Int("freebet");
        m_Multiply = result.Int("multiply");
        AutoAddMoney = result.IsTrue("freeBigwin");
        breakingNews = result.IsTrue("breakingNews");

        if (result.Has("freerst"))
            ReadRunTotals(result.Split("freerst"), savesRound);
        m_InFreeSpin = m_IsEndFreeSpin
            || (m_IsNewFreeSpin ? machine.FreeTime >= m_FreeNewNum : machine.FreeTime > 0);
        if (m_IsSellectFreeSpin)
            machine.FreeBonusAll = m_lastWin;

        if (result.Read("game", out int game))
        {
            m_IsStartMiniGame = true;
            machine.MiniGame = game;
            Achieve(AmazonHelper.EM_AchievementsId.bonusGame10);
        }
    }

    /// <summary>What the reply has won is what the server stakes, whatever the machine still shows.</summary>
    void ReadDoubleGame(Reply result, long win)
    {
        m_IfDoubleGame = result.Has("wm");
        m_DoubleGameValue = win;
        if (result.Has("poker"))
            m_DoubleGameOld.Refill(result.Split("poker").Ints());
    }

    public void NoteFiveOfAKind() => m_IsMaxNumIconShow = true;

    void SetNewFreeSpin(bool isNew)
    {
        m_IsNewFreeSpin = m_IsNewFreeSpin2 = isNew;
        if (isNew)
            MachineArt.ExpectSheets();
    }

    /// <summary>Options joined by ",": number_bonus_spins. Four of them come with a fifth, whose spins are sent elsewhere.</summary>
    void ReadFreeSpinChoice(Reply result)
    {
        m_IsSellectFreeSpin = result.Has("selfree");
        if (m_IsSellectFreeSpin)
            m_NowMission.AddFreeSpinChoice(result.Split("selfree"));
        else
            m_NowMission.ClearFreeSpinChoice();
    }

    /// <summary>Spins and coins of the run so far, or of the whole run once no spin is left.</summary>
    void ReadRunTotals(Fields totals, bool savesRound)
    {
        bool hasEnded = m_NowMission.FreeTime == 0;
        if (hasEnded)
        {
            m_IsEndFreeSpin = m_IsEndFreeSpin2 = true;
            m_IsStartFreeSpin = false;
            if (savesRound)
                RespinAndFreeSpinEnd = true;
            else
                SetNewFreeSpin(false);
        }
        m_FreeEndAllNum = m_NowMission.FreeAll = totals.Int(0);
        m_FreeEndWin = m_NowMission.FreeBonusAll = totals.Long(1);
        if (hasEnded)
        {
            CleanAllLockWild();
            CleanAllLockIcon();
        }
        Achieve(AmazonHelper.EM_AchievementsId.freeSpin10);
    }

    /// <summary>The same on machines of the configurable framework.</summary>
    public void ReadFreeSpinsOfFramework(Reply result)
    {
        MissionDB.MissionInfo machine = m_NowMission;
        ReadDoubleGame(result, result.Long("win"));

        if (!result.Has("free") && machine.FreeTime != 0)
        {
            (machine.FreeTime, machine.FreeAll) = (0, 0);       // their end was in a reply that got lost
            m_IsEndFreeSpin = false;
            Send(EM_GAMEEVENT.EndFreeSpin, "1");
        }
        machine.FreeTime = Math.Max(0, result.Int("free"));
        m_IsStartFreeSpin = machine.FreeTime > 0;

        m_FreeNewNum = result.Int("newfree");
        SetNewFreeSpin(result.Has("newfree"));
        if (result.Has("newfree"))
            (machine.FreeAll, machine.FreeBonusAll) = (m_FreeNewNum, result.Long("win"));       // the spin that has won the run is paid with it
        m_FreeBet = result.Int("freebet");
        m_Multiply = result.Int("multiply");
        AutoAddMoney = result.IsTrue("freeBigwin");
        breakingNews = result.IsTrue("breakingNews");
        if (result.Split("freerst") is { Any: true } run)
            ReadFrameworkRun(run, machine);
    }

    void ReadFrameworkRun(Fields run, MissionDB.MissionInfo machine)
    {
        if (machine.FreeTime == 0)
        {
            m_IsEndFreeSpin = m_IsEndFreeSpin2 = true;
            SetNewFreeSpin(false);
        }
        m_FreeEndAllNum = machine.FreeAll = run.Int(0);
        m_FreeEndWin = run.Long(1);
        bool isNewRun = m_IsNewFreeSpin2 && machine.FreeTime < m_FreeNewNum;
        machine.FreeBonusAll = isNewRun ? 0 : m_FreeEndWin;
    }
}
