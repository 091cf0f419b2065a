using Game.Core;
using Tests.Lobby;
using Tests.Rig;

namespace Tests.Quests;

public sealed class RewardTests
{
    [Fact]
    public void ANewPlayerIsWelcomedWithHisFirstCoins()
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
    public void ANewPlayerIsWelcomedBeforeHeCanTapAnything()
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
    public void AMilestoneShowsItsBadgeAndItsCoinsOnce(int level, string badge)
    {
        using var rig = new GameRig();
        var heard = new EventLog(rig, EM_GAMEEVENT.OnlyAddCoinAdmin);
        (rig.DB.m_LvDB.m_level, rig.DB.m_LvDB.V_LevelspecialLvBonus) = (level, "5000");
        rig.Show(EM_AlertStyle.SpecialLvBonus, "LevelUp");
        rig.Player.Wait(1);
        Assert.True(rig.Player.Sees(badge) && rig.Player.Sees("5,000"));
        rig.Player.Press("COLLECT");
        Assert.Equal(["OnlyAddCoinAdmin 5000 true"], heard.Lines);
        Assert.Equal("0", rig.DB.m_LvDB.V_LevelspecialLvBonus);
    }

    [Fact]
    public void TheInstantRewardShowsWhatWasMissedAndCountsWhatTheServerPays()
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
    public void TheInstantRewardPromisesNothingWhenTheServerCannotBeReached()
    {
        using var lobby = new LobbyRig();
        lobby.Game.Reply("getInstantReward", "<root></root>");
        lobby.Game.Show(EM_AlertStyle.InstantReward);
        lobby.Game.Player.Until("CONNECTION LOST", 2);
        lobby.Game.Player.UntilGone("InstantReward(Clone)");
    }

    [Fact]
    public void AFullLevelOfTheCollectionIsCollectedAndTheListComesBack()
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
    }

    [Fact]
    public void AWonSpinMissionOpensItsPanelAndIsCollected()
    {
        using var table = new MachineTable();
        table.Press("1,1,1,1,1,1,1,1,1,2,3,4,5,6,7");
        table.PlayUntil(() => table.Game.DB.m_SettingDB.SpinMission_canCollect == "true");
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
    public void FreeSpinsTakeNoneOfTheSpinsOfAMission()
    {
        using var table = new MachineTable(level: 9);
        table.Play("free");
        Assert.Equal(1, table.Game.DB.m_SettingDB.SpinMission_spinCount);
    }
}
