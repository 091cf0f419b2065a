using System.Xml.Linq;
using Game.Core;
using Game.Data.Players;
using Server.Machines;
using Tests.Rig;

namespace Tests.Data.Players;

/// <summary>Playing leads somewhere: levels, tasks, tournaments.</summary>
public sealed class ProgressTests : IDisposable
{
    readonly GameRig m_rig = new();
    readonly global::Server.Machines.Machine m_machine;

    public ProgressTests()
    {
        m_rig.LogIn();
        m_machine = m_rig.Server.Desk<Catalogue>().Machines.First(machine => machine.Level <= 1);
        DB.m_slotsDB.m_NowMission = new() { Id = m_machine.Id, name = m_machine.Name };
    }

    DBManager DB => m_rig.DB;

    public void Dispose() => m_rig.Dispose();

    XElement Spin(long bet = 10) => XElement.Parse(m_rig.Answer("spin", new Dictionary<string, string>
    {
        ["sid"] = $"{m_machine.Id}",
        ["line"] = $"{m_machine.Lines.Count}",
        ["bet"] = $"{bet}",
        ["uuid"] = m_rig.Root.m_PhoneHelper.F_GetUUID(),
        ["id"] = DB.m_LvDB.V_UserId,
    }));

    EventLog Ask(EM_GAMEEVENT answer, Action ask)
    {
        var heard = new EventLog(m_rig, answer);
        ask();
        m_rig.Player.Until(() => heard.Events.Count > 0, () => $"{answer} doesn't come");
        return heard;
    }

    [Fact]
    public void A_level_comes_with_the_experience_for_it_and_pays_once()
    {
        LevelDB player = DB.m_LvDB;
        player.F_GetUserCanLevelUp();
        m_rig.Player.Wait(1);
        Assert.Equal((1, false), (player.V_Level, player.V_IsLvUped));

        m_rig.Account.Experience = global::Server.Players.Levels.Reached(2) - 1000;
        int spins = 1;
        Again.Until(() => Spin().Element("result")!.Attribute("isLvlUp") != null, () => spins++);
        Assert.True(spins > 1);

        long before = m_rig.Account.Coins;
        Ask(EM_GAMEEVENT.slotsInfoChange, player.F_GetUserCanLevelUp);
        Assert.Equal((2, true, before + player.V_LvUpGetBonus), (player.V_Level, player.V_IsLvUped, m_rig.Account.Coins));
        Assert.True(player.V_LvUpGetBonus > 0 && player.V_NeedExpNum > player.V_ExpNum);

        player.F_GetUserCanLevelUp();
        m_rig.Player.Wait(1);
        Assert.Equal(before + player.V_LvUpGetBonus, m_rig.Account.Coins);
    }

    /// <summary>The game shows one of them, and both have something to tell.</summary>
    [Fact]
    public void A_milestone_comes_with_the_spin_after_its_level()
    {
        LevelDB player = DB.m_LvDB;
        (m_rig.Account.Level, m_rig.Account.Experience) = (4, global::Server.Players.Levels.Reached(5));
        Ask(EM_GAMEEVENT.slotsInfoChange, player.F_GetUserCanLevelUp);
        Assert.Equal((5, "0"), (player.V_Level, player.V_LevelspecialLvBonus));
        Assert.True(player.V_LvUpGetBonus > 0);

        Assert.NotNull(Spin().Element("result")!.Attribute("isLvlUp"));
        player.F_GetUserCanLevelUp();
        m_rig.Player.Wait(1);
        Assert.True(long.Parse(player.V_LevelspecialLvBonus) > 0);
        Assert.Null(Spin().Element("result")!.Attribute("isLvlUp"));
    }

    [Fact]
    public void A_machine_with_its_own_bets_keeps_them_at_a_level_up()
    {
        DB.m_slotsDB.m_NowMission.NewBet = "25,75";
        DB.m_slotsDB.SetMissionBet();
        m_rig.Account.Experience = global::Server.Players.Levels.Reached(2);
        Ask(EM_GAMEEVENT.slotsInfoChange, DB.m_LvDB.F_GetUserCanLevelUp);
        Assert.Equal([25, 75], DB.m_LvDB.m_Multiple);
    }

    [Fact]
    public void A_task_is_done_by_spinning_and_pays_once()
    {
        SettingDB tasks = DB.m_SettingDB;
        for (int spin = 0; spin < 20; spin++)
            Spin();
        tasks.F_InfoDailyTasks(tasks.DailyTasks_CallBack);
        m_rig.Player.Until(() => tasks.DailyTasksDic.Count > 0, () => "no tasks");
        Assert.Equal(("true", "0"), (tasks.DailyTasksDic[0].isFinishTask, tasks.DailyTasksDic[1].status));

        long before = m_rig.Account.Coins;
        for (int time = 0; time < 2; time++)
        {
            tasks.F_GetDailyTasks(0);
            tasks.F_GetDailyTasks(1);       // not finished
            m_rig.Player.Wait(1);
        }
        Assert.Equal(before + tasks.DailyTasksDic[0].bonusTask, m_rig.Account.Coins);
        Assert.Equal("true", tasks.DailyTasksDic[0].isCollectTask);
    }

    [Fact]
    public void A_tournament_has_others_who_score_and_an_end_that_pays()
    {
        m_rig.Account.Level = 4;
        Spin();
        Ask(EM_GAMEEVENT.RaceInfoChange, () => DB.m_RaceDB.F_SpinR(null));
        Assert.True(DB.m_RaceDB.V_IsOpenRace);
        Assert.InRange(DB.m_RaceDB.V_GetRaceInfo.m_PopNum, 13, 41);
        Assert.Equal(10, DB.m_RaceDB.V_GetReawardNum);
        Assert.InRange(DB.m_RaceDB.F_GetSelfRankIndex(), 0, 4);
        string leader = DB.m_RaceDB.F_GetAllRankInfoByIndex(0)!.pts;

        m_rig.Player.Wait(60);
        Ask(EM_GAMEEVENT.RaceInfoChange, () => DB.m_RaceDB.F_SpinR(null));
        Assert.True(long.Parse(DB.m_RaceDB.F_GetAllRankInfoByIndex(0)!.pts) > long.Parse(leader));

        m_rig.Server.Players.Single().Get<global::Server.Commerce.Tournaments.Entry>().Points = 10_000_000;
        DateTime now = m_rig.World.WallClock();
        m_rig.World.WallClock = () => now.AddMinutes(10);
        long before = m_rig.Account.Coins;
        Ask(EM_GAMEEVENT.ScenceViewRace, () => DB.m_RaceDB.F_SpinR(null));

        var result = DB.m_RaceDB.V_GetRaceEndInfo!;
        Assert.Equal((1, m_machine.Name, "tournament.wheel.199"), (result.Rank, result.RaceMissionName, result.TurntablePid));
        Assert.Equal(before + long.Parse(result.Reward) + long.Parse(result.VipMore), m_rig.Account.Coins);
        Ask(EM_GAMEEVENT.RaceInfoChange, () => DB.m_RaceDB.F_SpinR(null));
        Assert.Single(DB.m_RaceDB.m_raceEndInfo);
    }
}
