using Desktop.Scripts;
using Game.Events.Trip;
using Server.Commerce;
using Server.Events;
using Tests.Rig;

namespace Tests.Events;

public sealed class TripTests : IDisposable
{
    readonly EventRig m_rig = new("trip");

    public TripTests()
    {
        m_rig.Tap("Trip", "OnClickOpen");
        m_rig.Player.Until("400,000 Coins");
    }

    public void Dispose() => m_rig.Dispose();

    Voyage Voyage => m_rig.OnServer.Get<Voyage>();

    [Fact]
    public void A_stage_leads_through_its_machine_to_the_next()
    {
        m_rig.Press("Trip1/Play");
        m_rig.Press("Medium/Choose");
        m_rig.Player.Until("Spin 16 times", 60);
        m_rig.Press("SET SAIL");
        Assert.Equal(Voyage.Machines[0], m_rig.Game.DB.m_slotsDB.V_NowMission.Id);

        Voyage.Progress = [15, 99, 99_999];
        m_rig.Spin();
        m_rig.Player.Until("STAGE COMPLETE!", 40);
        m_rig.Press("COLLECT");
        m_rig.Player.Back();        // pays nothing more
        m_rig.Player.Until("Trip1/Done");
        Assert.Equal((1, 20L), (Voyage.Stage, Voyage.Love));
        m_rig.Player.Wait(3);
        m_rig.AssertCoinsAgree();

        m_rig.Press("Trip2/Play");
        m_rig.Press("Easy/Choose");
        m_rig.Player.Until("Spin 10 times", 60);
        Assert.Equal(Voyage.Machines[1], m_rig.Game.DB.m_slotsDB.V_NowMission.Id);
    }

    /// <summary>The stage's last spin brings three of these symbols.</summary>
    global::Server.Machines.Machine FinishStage(int symbol)
    {
        m_rig.Press("Trip1/Play", "Easy/Choose", "SET SAIL");
        m_rig.Player.Wait(3);
        Voyage.Progress = [99, 99, 999_999];
        var machine = m_rig.Game.Server.Desk<global::Server.Machines.Catalogue>().Find(Voyage.Machines[0])!;
        m_rig.Game.Root.m_PhoneHelper.AdminTestValue = MachineTable.Icons(machine, symbol, [0, 4, 8]);
        m_rig.Spin();
        m_rig.Player.Wait(1);
        return machine;
    }

    [Fact]
    public void The_end_of_a_stage_waits_for_the_free_spins_that_its_last_spin_has_won()
    {
        var machine = FinishStage(13);
        Assert.False(m_rig.Get<TripTask>().done.ActiveSelf);        // the reels turn yet
        new PatientPlayer(m_rig.Player).Until(() => m_rig.Player.Sees("STAGE COMPLETE!"));
        Assert.Equal((false, 0), (m_rig.OnServer.Get<global::Server.Machines.MachineStates>().Of(machine).IsNextFree, m_rig.Game.DB.m_slotsDB.V_FreeSpinNum));
        Assert.Equal(9, m_rig.Game.Requests.Count(request => request.Action == "spin"));
    }

    [Fact]
    public void It_also_waits_for_a_pick_game_that_may_get_lost()
    {
        Assert.True(m_rig.OnServer.Get<global::Server.Machines.MachineStates>().Of(FinishStage(12)).HasPickGame);
        Assert.Equal(0, m_rig.Game.DB.m_SettingDB.VuderEzar_receive);
    }

    [Fact]
    public void The_last_stage_pays_the_final_bonus_also_on_a_configurable_machine()
    {
        const int CosmicFortune = 31;
        Voyage.Machines = [CosmicFortune];
        m_rig.Game.GoTo("Scence");
        m_rig.Player.Wait(5);
        m_rig.Tap("Trip", "OnClickOpen");
        m_rig.Press("Trip1/Play", "Easy/Choose", "SET SAIL");
        m_rig.Spin();
        m_rig.Player.Until("1/8", 20);

        Voyage.Progress = [99, 99, 99_999];
        m_rig.Player.Wait(5);
        m_rig.Spin();
        m_rig.Player.Until("VOYAGE COMPLETE!", 40);
        Assert.True(m_rig.Player.Sees("415,000"));
        m_rig.Press("COLLECT", "Home");
        m_rig.Reach("Scence");
        m_rig.AssertCoinsAgree();
    }

    [Fact]
    public void The_last_stage_brings_its_cards_also_when_the_week_is_over()
    {
        m_rig.Game.Account.Level = 9;
        (Voyage.Stage, Voyage.Factor, Voyage.Progress) = (6, 1, [99, 99, 99_999_999]);
        Func<DateTime> clock = m_rig.Game.World.WallClock;
        m_rig.Game.World.WallClock = () => clock() + TimeSpan.FromDays(7);
        Dictionary<string, string> form = new(m_rig.Game.Requests.Last(request => request.Action == "getSlotDynamicInfo").Form);
        m_rig.Game.Answer("getSlotDynamicInfo", form);
        form["bid"] = $"{m_rig.OnServer.Get<Inbox.Box>().Gifts.Single(gift => gift.Text.Contains("stage")).Id}";
        Assert.Contains("<gainCard", m_rig.Game.Answer("getCollectGift", form));
    }

    [Fact]
    public void A_machine_is_on_the_trip_only_while_its_tasks_count()
    {
        m_rig.Press("Trip1/Play", "Easy/Choose", "SET SAIL");
        m_rig.Player.Wait(3);
        Assert.True(ComesBackToTheTrip());

        Func<DateTime> clock = m_rig.Game.World.WallClock;
        m_rig.Game.World.WallClock = () => clock() + TimeSpan.FromDays(7);
        m_rig.Spin();
        m_rig.Player.UntilGone("0/8", 20);
        Assert.False(ComesBackToTheTrip());

        bool ComesBackToTheTrip()       // as from the album
        {
            m_rig.Game.DB.F_ChangeScence("Game");
            m_rig.Player.Wait(5);
            return m_rig.Game.DB.IsInVuderEzarModel;
        }
    }

    [Fact]
    public void A_choice_that_does_not_arrive_is_offered_again()
    {
        m_rig.Fail("tripHard");
        m_rig.Press("Trip1/Play");
        m_rig.Press("Hard/Choose");
        m_rig.Player.Until("CONNECTION LOST");
        m_rig.Press("OK");
        m_rig.Player.Wait(3);
        Assert.Equal("Scence", m_rig.Game.World.SceneName);
        Assert.True(m_rig.Player.Sees("DIFFICULT"));
    }

    [Fact]
    public void The_ranking_shows_its_last_reply_only()
    {
        Voyage.Love = 5000;
        for (int i = 0; i < 2; i++)
        {
            m_rig.Press("Ranks");
            m_rig.Player.Until("+5000");
            m_rig.Player.Wait(1);
            m_rig.Player.Back();
        }
        Assert.Equal(21, m_rig.Game.World.Root.GetAllInChildren<VuderEzar_Race_P_pre>().Count);
    }

    [Theory]
    [InlineData(172_810, "3 Days Left")]
    [InlineData(172_790, "2 Days Left")]
    public void The_map_tells_the_time_left_and_closes_at_its_end(long seconds, string text)
    {
        m_rig.Game.DB.m_SettingDB.VuderEzar_leftTime = seconds;
        m_rig.Player.Until(text);
        m_rig.Game.DB.m_SettingDB.VuderEzar_leftTime = 2;
        m_rig.Player.UntilGone("400,000 Coins");
    }
}
