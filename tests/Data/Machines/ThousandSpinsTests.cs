using System.Xml.Linq;
using Game.Data.Machines;
using Server.Machines;
using Server.Players;
using Tests.Rig;
using Tests.Whole;

namespace Tests.Data.Machines;

public class ThousandSpinsTests
{
    /// <summary>What the game reads adds up: wins, lines and free spins say what the balance gains, spin after spin.</summary>
    [Theory]
    [MemberData(nameof(EveryMachineTests.Machines), MemberType = typeof(EveryMachineTests))]
    public void Game_and_server_agree_after_every_spin(string name)
    {
        using var rig = new MachineRig();
        rig.DB.m_MissionDB.SlotsInfo_CallBack(rig.Ask("getSlotDynamicInfo"), null, false);
        MissionDB.MissionInfo machine = rig.EnterForReal(rig.DB.m_MissionDB.m_MissionDic.Values.Single(machine => machine.name == name));
        if (rig.Slots.SlotFrameworkType != "default")
            return;     // the configurable framework reads its results itself: see Tests.Framework
        int spins = SpinsOf(machine), free = Play(rig, machine, spins);
        Assert.True(free > 0 || spins < 1000, "no free spins");
    }

    /// <summary>A machine that takes all its rules from another one needn't show them again at length.</summary>
    static int SpinsOf(MissionDB.MissionInfo machine) =>
        XElement.Load(Path.Combine(GameRig.Content, "machines", machine.name, "machine.xml")).HasElements ? 1000 : 100;

    /// <returns>How many of the spins were free.</returns>
    static int Play(MachineRig rig, MissionDB.MissionInfo machine, int spins)
    {
        SlotsMachineDB slots = rig.Slots;
        var player = rig.Server.Players.Single();
        player.Account.Level = 100;
        player.Account.Coins = 1_000_000_000;
        slots.F_SetPlayerBet(10);
        int free = 0;
        Machine rules = rig.Server.Desk<Catalogue>().Find(machine.Id)!;
        rules.Admit(player.Account);
        bool hasRounds = rules.Rounds.Count > 0 || rules.Text("bars") != null;      // features pay beside the lines
        for (int spin = 0; spin < spins || machine.FreeTime > 0; spin++)
        {
            long before = player.Account.Coins, gifts = Gifts();
            if (slots.V_IsSellectFreeSpin)
                slots.SetSellectFreeSpin(spin % machine.m_SellectFreeSpinNumOne.Count);
            int choice = slots.V_IsSellectFreeSpin ? machine.m_SellectFreeSpinIndexOne[slots.m_SendFreeSpinSelect] : 0;
            bool isFree = machine.FreeTime > 0 || machine.RespinSpinNumNow > 0 || slots.V_RespinNum > 0;
            rig.ReadSpin(rig.Ask("spin", ("sid", machine.Id), ("line", slots.V_SelectRuleNum), ("bet", 10), ("selFree", choice)));

            string where = $"{machine.name}, spin {spin}";
            Assert.False(slots.V_NotEnoughMoney, where);
            long respins = machine.RespinBonus;
            long balance = before - (isFree ? 0 : 10 * slots.V_SelectRuleNum) + slots.V_LastWin + TakeJackpots(slots, machine) + TakeBarPrizes(slots, machine)
                + TakeGamePrizes(slots, machine);
            Assert.True(rig.DB.m_LvDB.V_GetNowPoint == player.Account.Coins, where);
            Assert.True(player.Account.Coins == balance + Gifts() - gifts, where);
            long told = slots.m_winLineBonus.Sum(long.Parse) + respins;
            Assert.True(slots.V_LastWin == told || hasRounds && slots.V_LastWin > told, where);
            Assert.True(slots.V_WinRuleNum == 0 == (told == respins), where);
            if (!hasRounds && rules.Text("feature") != "blocks")     // they may turn symbols into wilds, or show one in pieces
                AssertLinesShowTheirSymbols(rig, where);
            free += isFree ? 1 : 0;

            if (slots.TakeMiniGame())
                PickAll(rig, machine, where);
        }
        return free;

        // what tasks and badges pay beside the machine
        long Gifts() => player.Get<Earnings>().Coins.Values.Sum();
    }

    /// <summary>What the popups of the machines' jackpots will pay, beside the win.</summary>
    static long TakeJackpots(SlotsMachineDB slots, MissionDB.MissionInfo machine)
    {
        long sum = machine.AllJackPotBonus + machine.OnceRewardNum + machine.SurpriseJackpotBonus + slots.V_OneJackPotBonusValue
            + (long)slots.m_JackPotData.Values.Sum(jackpot => jackpot.JackPotBonus) + long.Parse(machine.CollectIconBonusNow ?? "0");
        machine.AllJackPotBonus = machine.OnceRewardNum = machine.SurpriseJackpotBonus = machine.RespinBonus = 0;
        sum += (long)slots.V_HotSymbolBonus + slots.V_PositionBonusBonus + machine.FredsMisJackpotBonus.Sum();
        machine.FredsMisJackpotBonus.Clear();
        slots.Put(("m_OneJackPotBonusValue", 0), ("m_HotSymbolBonus", 0), ("m_PositionBonusBonus", 0));
        slots.m_JackPotData.Clear();
        machine.CollectIconBonusNow = null;
        return sum;
    }

    /// <summary>What the feature bars and their popups will pay.</summary>
    static long TakeBarPrizes(SlotsMachineDB slots, MissionDB.MissionInfo machine)
    {
        long sum = (slots.V_IfGetDiamondBonus ? slots.V_IconColl : 0) + slots.RewardCoins + long.Parse(machine.RezezoGameBouns ?? "0")
            + (machine.ComJackpotIndex == "-1" ? 0 : machine.ComJackpotBonus)
            + (machine.DedozEvezevaData is [_, "1", _, var thunder] ? long.Parse(thunder) : 0)
            + (machine.DiamondMiniGameAll is ["1", _, _, var diamonds] ? long.Parse(diamonds) : 0)
            + (machine.CuddlyPlayAllDate is [_, _, _, _, _, not "-1" and var tier, _]
                ? machine.GetPrize(JackpotTier.Minor + int.Parse(tier), Stake(slots))
                : 0);
        machine.DedozEvezevaData = machine.DiamondMiniGameAll = machine.CuddlyPlayAllDate = null;
        (machine.RezezoGameBouns, machine.ComJackpotIndex) = (null, "-1");
        return sum;
    }

    /// <summary>What wheels and pick games in popups will pay.</summary>
    static long TakeGamePrizes(SlotsMachineDB slots, MissionDB.MissionInfo machine)
    {
        string?[] prizes = [machine.VevoDivoTurntableAll?[5], machine.IceTurntableBonus, machine.CoinsMiniGameBonus, machine.MinersTurntableAllWin,
            machine.AllPoseidonMiniGame?[6], machine.GloriousPlayMiniGameAll?[9]];
        long sum = prizes.Sum(prize => string.IsNullOrEmpty(prize) ? 0 : long.Parse(prize)) + slots.V_TimeBarBonusAll + (long)slots.V_DragonsBonus
            + long.Parse(machine.RovodovAzoriMiniGame?[3] ?? "0") * Stake(slots);
        machine.VevoDivoTurntableAll = machine.AllPoseidonMiniGame = machine.GloriousPlayMiniGameAll = machine.RovodovAzoriMiniGame = null;
        machine.MinersTurntableAllWin = "0";
        slots.TakeTimeBarBonus();
        slots.TakeDragonsBonus();
        return sum;
    }

    static long Stake(SlotsMachineDB slots) => 10 * slots.V_SelectRuleNum;

    static void AssertLinesShowTheirSymbols(MachineRig rig, string where)
    {
        SlotsMachineDB slots = rig.Slots;
        for (int win = 0; win < slots.V_WinRuleNum; win++)
        {
            string cells = slots.m_winLine[win] == 0 ? slots.m_winLineList[win] : rig.DB.m_RuleConfig.F_GetRuleInfoById(slots.m_winLine[win]);
            foreach (string cell in cells.Split(',').Take(slots.m_winNum[win]))
            {
                int icon = slots.F_GetIconIntByIndex(int.Parse(cell));
                Assert.True(icon == slots.m_winPoint[win] || icon == (int)EM_SoltsIconInfo.icon_wild, $"{where}: line {slots.m_winLine[win]}");
            }
        }
    }

    /// <summary>Opens as many boxes as the game lets the player open.</summary>
    static void PickAll(MachineRig rig, MissionDB.MissionInfo machine, string where)
    {
        RedoubleDB picks = rig.DB.m_RedoubleDB;
        picks.ResetGameInfo();
        picks.MiniInfo_CallBack(rig.Ask("speacial", ("sid", machine.Id)), null);
        Assert.True(picks.V_GetAllReward > 0, where);
        if (machine.GameType == EM_MiniGameType.Selectlimit)
        {
            for (int pick = 0; pick <= picks.V_StopGameStepNum; pick++)
                picks.F_GetShowScore();
            Assert.True(picks.V_SelectReward == picks.V_GetAllReward, where);
        }
    }
}
