using Engine.Scripting;
using Game.Core;
using Game.Data.Players;
using Game.Net.StandIns;
using Game.Quests.Timed;
using Tests.Lobby;

namespace Tests.Quests;

public sealed class QuestViewTests : IDisposable
{
    readonly LobbyRig m_lobby = new();

    Pilot Player => m_lobby.Game.Player;
    LevelDB Record => m_lobby.Game.DB.m_LvDB;

    public void Dispose()
    {
        SandboxStore.Ask = StoreWindow.Open;
        m_lobby.Dispose();
    }

    static string Quest(string element, string more = "", int left = 5000) =>
        $"""<{element} id="7" resource="http://localhost/files/modules/QuestSpins.ab" leftTime="{left}" {more} />""";

    void Tell(params string[] quests)
    {
        Record.QuestInfoAll_CallBack($"<root>{string.Concat(quests)}</root>", null);
        Player.Wait(3);
    }

    [Fact]
    public void Widgets_of_one_slot_take_turns_and_one_whose_time_is_over_makes_way()
    {
        Tell(Quest("earlyAccess", """status="0" target="1000" finish="995" """, left: 25), Quest("vsBattle"));
        Assert.True(Player.Sees("99%") && !Player.Sees("DOGS vs CATS"));

        Player.Until("DOGS vs CATS", 12);
        Player.Until("99%", 12);
        m_lobby.Game.Reply("getSlotDynamicInfo", form => m_lobby.Game.Answer("getSlotDynamicInfo", form).Replace("</root>", Quest("vsBattle") + "</root>"));
        int asked = m_lobby.Count("getSlotDynamicInfo");
        Player.Until(() => Record.QuestInfo_Resource_1 == "", () => "the quest doesn't end", 12);
        Player.Wait(12);
        Assert.True(Player.Sees("DOGS vs CATS"));
        Assert.Equal(asked + 1, m_lobby.Count("getSlotDynamicInfo"));
    }

    /// <summary>The quest of spins has a frame beside it, which slides over it from time to time.</summary>
    [Fact]
    public void A_widget_that_makes_way_leaves_nothing_and_comes_back_as_it_was()
    {
        Tell(Quest("simpleQuest", """target="150" finish="5" """), Quest("doubleVipPoints"));
        var quest = m_lobby.Get<QuestType_2_pre>();
        QuestSlot slot = quest.Node.GetInParent<QuestSlot>()!;
        for (int turn = 0; turn < 6; turn++)
        {
            Player.Until(() => slot.FatherTP.Progress == 1, () => "nobody makes way", 20);
            Assert.False(Player.Sees("SPIN QUEST") || Player.Sees("2x VIP*"));
            Player.Until(() => slot.FatherTP.Progress == 0, () => "nobody comes");
            Assert.False(quest.Node.Active && quest.KuangTP!.Progress > 0);
        }
    }

    /// <summary>Its frame comes every 40 seconds, a turn ends after ten.</summary>
    [Fact]
    public void A_widget_that_takes_turns_still_shows_its_frame()
    {
        Tell(Quest("earlyAccess", """status="0" target="1000" finish="300" """), Quest("vsBattle"));
        Player.Until("SPIN TO UNLOCK", 90);
    }

    [Fact]
    public void A_quest_that_is_bought_runs_at_once()
    {
        SandboxStore.Ask = (_, answer) => answer(StoreAnswer.Bought);
        var day = DateTime.UnixEpoch.AddDays(20_998);       // whose quest it is
        m_lobby.Game.World.WallClock = () => day;
        m_lobby.Game.Account.Level = 5;
        m_lobby.Game.Server.Players.Single().Get<global::Server.Players.Statistics.Counts>().Spins = 60;
        m_lobby.View.SyncMissionAndPay(autoRefresh: true);
        Player.Until("FREE SPINS x2", 20);
        Assert.Equal("0", Record.QuestInfo_Status_FreeSpinWin);

        m_lobby.Game.Root.m_AlertMgr.F_ShowAlert(EM_AlertStyle.QuestAlert_FreeSpinWin, priority: true);       // over the new day's wheel
        Player.Until("MORE PACKS", 20);
        Player.Wait(1);
        Player.Press("$*.99");
        Player.Until(() => Record.QuestInfo_Bonus_FreeSpinWin > 0, () => "the quest doesn't begin", 20);
        Assert.Equal("1", Record.QuestInfo_Status_FreeSpinWin);
        Assert.True(Record.QuestInfo_Purchase_FreeSpinWin > 10_000, "these are the coins bought");
        Assert.InRange(Record.QuestInfo_LeftTime_FreeSpinWin, 3000, 3600);
    }

    [Fact]
    public void A_window_without_its_picture_closes_at_once()
    {
        (Record.QuestInfo_Resource_VIP, Record.QuestInfo_LeftTime_VIP) = ("http://localhost/files/none.png", 100);
        m_lobby.Game.Root.m_AlertMgr.F_ShowAlert(EM_AlertStyle.QuestAlert_VIP);
        Player.Wait(0.5f);
        Assert.False(m_lobby.Game.Root.m_AlertMgr.F_IsHasAlert());
    }

    [Fact]
    public void The_battles_widget_offers_the_choice_and_then_the_standings()
    {
        m_lobby.Game.Reply("chooseVsTeam", $"<root>{Quest("vsBattle", """status="1" team="1" teamA="300" teamB="1200" """)}</root>");
        Tell(Quest("vsBattle"));
        Player.Press("DOGS vs CATS");
        Player.Wait(1);
        Player.Back();
        Player.Press("DOGS vs CATS");
        Player.Press("CATS");
        Player.Wait(1);
        Assert.Equal(("7", "1"), (m_lobby.Last("chooseVsTeam").Form["activityId"], m_lobby.Last("chooseVsTeam").Form["teamId"]));

        Player.Press("DOGS vs CATS");
        Player.Until("1,200");
        Assert.Equal(0.25f, m_lobby.Get<Game.Quests.Timed.QuestAlert2_Battle_pre>().DogTeamProgress.Value);
    }

    [Theory]
    [InlineData("matchUpHighestFreespin", """status="2" reward="2500" """, EM_AlertStyle.QuestBonus_FreeSpinWin, "getMHFBonus",
        "Your best free spins, once more:")]
    [InlineData("matchUpHighestWin", """status="1" reward="2500" """, EM_AlertStyle.QuestBonus_MathUpWin, "getMHWBonus", "Your best win, once more:")]
    [InlineData("vsBattle", """status="1" team="1" teamA="5" teamB="5" bonus="2500" """, EM_AlertStyle.QuestBonus_Battle, "getVBBonus",
        "Your team has lost, but it fought well.")]
    public void A_reward_is_counted_up_and_told_to_the_server(string element, string state, EM_AlertStyle popup, string action, string words)
    {
        Tell(Quest("doubleVipPoints"));     // brings the picture
        Tell(Quest(element, state));
        m_lobby.Game.Show(popup);
        Player.Wait(1);
        Assert.True(Player.Sees("2,500") && Player.Sees(words));

        m_lobby.Game.Reply(action, "<root><result /></root>");
        Player.Press("Collect");
        Player.Until("1,002,500");
        Assert.Equal(1, m_lobby.Count(action));
        Assert.Equal(0, Record.QuestInfo_Bonus_FreeSpinWin + Record.QuestInfo_Bonus_MathUpWin + Record.QuestInfo_Bonus_Battle);
    }

    [Fact]
    public void Buying_the_offer_begins_the_quest()
    {
        m_lobby.Game.DB.m_SettingDB.m_aPurchases = [new() { pid = "coins.199", price = 1.99f, value = 100_000, vippo = 20 }];
        Tell(Quest("matchUpHighestWin", """status="-1" """, left: 5_000_000));
        Player.Press("WIN IT TWICE");
        Player.Wait(1);
        Player.Press("ONLY $1.99");
        m_lobby.Send(EM_GAMEEVENT.CheckPay, "True");
        Assert.Equal("1", Record.QuestInfo_Status_MathUpWin);
        Assert.False(Player.Sees("ONLY $1.99"));
    }
}
