using Game.Core;
using Tests.Lobby;
using Tests.Rig;

namespace Tests.Quests;

public sealed class RewardTests
{
    [Fact]
    public void A_new_player_is_welcomed_with_his_first_coins()
    {
        using var rig = new GameRig();
        rig.LogIn();
        rig.DB.F_ChangeScence("Scence");
        rig.Player.Until("WELCOME!");
        rig.Player.Wait(1);
        rig.Player.Back();
        rig.Player.Until("1,000,000");
        Assert.False(rig.DB.m_LvDB.V_isNew);
    }

    [Fact]
    public void A_new_player_is_welcomed_before_he_can_tap_anything()
    {
        using var rig = new GameRig(scene: null);
        rig.Player.Until(() =>
        {
            Assert.False(rig.World.SceneName == "Scence" && rig.Player.TryPress("MissionBox_0"));
            return rig.Player.Sees("WELCOME!");
        }, () => "nobody welcomes him", 60);
    }

    [Theory]
    [InlineData(5, "Five")]
    [InlineData(6, "Ten")]
    [InlineData(15, "Fifteen")]
    [InlineData(31, "Twenty")]
    public void A_milestone_shows_its_badge_and_its_coins_once(int level, string badge)
    {
        using var rig = new GameRig();
        var heard = new EventLog(rig, EM_GAMEEVENT.OnlyAddCoinAdmin);
        (rig.DB.m_LvDB.m_level, rig.DB.m_LvDB.V_LevelspecialLvBonus) = (level, "5000");
        rig.Show(EM_AlertStyle.SpecialLvBonus, "LevelUp");
        rig.Root.m_AlertMgr.F_ShowAlert(EM_AlertStyle.MessageBox, "A message^on top of it", priority: true);
        rig.Player.Press("OK");
        rig.Player.Wait(1);
        Assert.True(rig.Player.Sees(badge) && rig.Player.Sees("5,000"));
        rig.Player.Press("COLLECT");
        Assert.Equal(["OnlyAddCoinAdmin 5000 true"], heard.Lines);
        Assert.Equal("0", rig.DB.m_LvDB.V_LevelspecialLvBonus);
    }

    [Fact]
    public void The_instant_reward_shows_what_was_missed_and_counts_what_the_server_pays()
    {
        using var lobby = new LobbyRig();
        lobby.Game.Show(EM_AlertStyle.InstantReward);
        lobby.Game.Player.Press("B");
        lobby.Game.Player.Until("YOU WIN");
        Assert.Subset(lobby.Game.Player.Texts.ToHashSet(), new HashSet<string> { "15,000", "25,000", "50,000", "100%" });

        lobby.Game.Player.Press("Collect");
        Assert.True(lobby.Game.Account.Coins > 1_000_000);
        lobby.Game.Player.Until($"{lobby.Game.Account.Coins:n0}");
    }

    [Fact]
    public void The_instant_reward_promises_nothing_when_the_server_cannot_be_reached()
    {
        using var lobby = new LobbyRig();
        lobby.Game.Reply("getInstantReward", "<root></root>");
        lobby.Game.Show(EM_AlertStyle.InstantReward);
        lobby.Game.Player.Until("CONNECTION LOST", 2);
        lobby.Game.Player.UntilGone("InstantReward(Clone)");
    }

    [Fact]
    public void A_full_level_of_the_collection_is_collected_and_the_list_comes_back()
    {
        using var rig = new GameRig();
        string things = string.Concat(Enumerable.Repeat("""<icon id="pearl" bonus="11" />""", 7));
        string Box(int collected) => $"""
            <root><icons>{things}</icons><levels><level id="a" iscollect="{collected}" extrabonus="500" /><level id="b" extrabonus="900" /></levels></root>
            """;
        rig.Reply("box", Box(0));
        rig.Reply("collectBox", """<root><result bonus="500" /></root>""");
        rig.Show(EM_AlertStyle.CollectMission);
        rig.Player.Until("900");
        Assert.Equal(7, rig.Player.Texts.Count(text => text == "11"));

        rig.Reply("box", Box(1));
        rig.Player.Press("collect");
        rig.Player.Until("COLLECTED");
        Assert.Equal("a", rig.Requests.Single(request => request.Action == "collectBox").Form["level"]);

        rig.Reply("box", Box(0));
        rig.Player.Back();
        rig.Show(EM_AlertStyle.CollectMission);
        rig.Reply("collectBox", Game.Data.Reply.Failed);
        rig.Player.Press("collect");
        rig.Player.Until("CONNECTION LOST");
        rig.Player.UntilGone("CollectMission(Clone)");
    }

    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CosmicFortune")]
    public void A_full_row_of_the_collection_is_told_until_it_is_collected(string machine)
    {
        using var table = new MachineTable(machine, 9);
        global::Server.Player player = table.Game.OnServer!;
        player.Get<global::Server.Players.Statistics.Counts>().Spins = 1000;
        player.Get<global::Server.Players.Collection.Opened>().Boxes = [0, 1, 2, 3];
        table.Play(table.Blank);
        Assert.Contains("A SEA TREASURE!", table.Seen);
        table.ComeBack();
        table.Player.Press("FULL ROW: COLLECT!");
        table.Player.Press("collect");
        table.Player.UntilGone("FULL ROW: COLLECT!");

        player.Get<global::Server.Players.Statistics.Counts>().Spins = 0;       // as for another account on this device
        player.Get<global::Server.Players.Collection.Opened>().Boxes = [];
        table.ComeBack();
        Assert.False(table.Player.Sees("FULL ROW: COLLECT!"));
    }

    [Fact]
    public void The_way_to_the_collection_goes_when_all_its_rows_are_collected()
    {
        using var table = new MachineTable(level: 9);
        var button = table.World.Root.GetInChildren<global::Game.Quests.Collecting.CollectionButton>()!;
        Assert.True(button.Main.Active);

        table.Game.OnServer!.Get<global::Server.Players.Collection.Opened>().Boxes = [0, 1, 2, 3, 4, 5];
        table.ComeBack();

        button = table.World.Root.GetInChildren<global::Game.Quests.Collecting.CollectionButton>()!;
        Assert.False(button.Main.Active);

        table.Game.OnServer!.Get<global::Server.Players.Statistics.Counts>().Spins = 1240;
        table.Play(table.Blank);        // finds the first thing of the next collection
        Assert.True(button.Main.Active);
    }

    [Fact]
    public void A_won_spin_mission_opens_its_panel_and_is_collected()
    {
        using var table = new MachineTable();
        table.Press("1,1,1,1,1,1,1,1,1,2,3,4,5,6,7");
        table.PlayUntil(() => table.Game.DB.m_SettingDB.SpinMission_canCollect == "true");
        Assert.Equal($"Win another {table.Game.DB.m_SettingDB.SpinMission_targetWin:n0} to add {table.Game.DB.m_SettingDB.SpinMission_bonus:n0} to your prize",
            table.World.Root.GetInChildren<global::Game.Quests.Collecting.SpinMission_pre>()!.Details.Text);       // the reels don't show it yet
        table.PlayUntil(() =>
        {
            table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);       // the big win
            return table.IsReady;
        });
        long before = table.Game.Account.Coins, bonus = table.Game.DB.m_SettingDB.SpinMission_bonus;
        table.Player.Wait(0.5f);
        Assert.True(table.Player.Sees("DONE! COLLECT"));
        table.Player.Press("CollectMission");
        table.Player.Wait(1);
        Assert.Equal(before + bonus, table.Game.Account.Coins);
        Assert.False(table.Player.Sees("DONE! COLLECT") || table.Player.Sees("SPINS"));
    }

    [Fact]
    public void A_mission_won_by_free_spins_or_a_pick_game_can_be_collected_before_the_next_spin()
    {
        using var table = new MachineTable("CosmicFortune", 9);
        var mission = table.Game.OnServer!.Get<global::Server.Players.SpinMission.Mission>();
        void Set(long target) => (mission.Done, mission.Win, mission.Target, mission.Bonus) = (5, 0, target, 4000);
        Set(1);
        table.Play(table.Scatters);
        Assert.True(table.Player.Sees("DONE! COLLECT"));

        Set(999_999_999);
        table.Game.Reply("speacial", form =>
        {
            Set(1);
            return table.Game.Answer("speacial", form);
        });
        table.Play("picks");
        Assert.True(table.Player.Sees("DONE! COLLECT"));
    }

    [Fact]
    public void The_bar_of_a_mission_shows_no_win_before_the_reels_do()
    {
        using var table = new MachineTable("CosmicFortune", 30);
        var mission = table.Game.OnServer!.Get<global::Server.Players.SpinMission.Mission>();
        (mission.Done, mission.Win, mission.Target, mission.Bonus) = (5, 18_000, 120_000, 4000);
        foreach (float before in new[] { 0, 0.25f })
        {
            table.Heard.Clear();
            table.Press(table.Icons(9, [1, 4, 7]));
            table.PlayUntil(() => table.Heard.Count(EM_GAMEEVENT.SpinEnd) > 0);
            Assert.InRange(table.One<global::Game.Quests.Collecting.SpinMission_pre>().sliderObj.Value, before, before + 0.02f);
            table.PlayUntil(() => table.IsReady);
            mission.Win = 100_000;
        }
    }

    [Fact]
    public void A_mission_goes_on_where_it_was_when_the_game_begins_anew()
    {
        using var table = new MachineTable("CosmicFortune", 30);
        var mission = table.Game.OnServer!.Get<global::Server.Players.SpinMission.Mission>();
        (mission.Done, mission.Win, mission.Target, mission.Bonus) = (5, 60_000, 120_000, 4000);
        table.Game.DB.m_SettingDB.SpinMission_targetWin = 0;        // the machine's first answer tells it
        table.Game.GoTo("Game");
        table.Player.Wait(5);
        Assert.Equal(0.51f, table.One<global::Game.Quests.Collecting.SpinMission_pre>().sliderObj.Value, 0.001f);
    }

    [Fact]
    public void Free_spins_take_none_of_the_spins_of_a_mission()
    {
        using var table = new MachineTable(level: 9);
        table.Play("free");
        Assert.Equal(1, table.Game.DB.m_SettingDB.SpinMission_spinCount);
    }
}
