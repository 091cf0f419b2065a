using Engine;
using Engine.Scripting;
using Engine.Widgets;
using Game.Core;
using Game.Data.Machines;
using Game.MiniGames.Scenes;
using Tests.Rig;

namespace Tests.MiniGames;

/// <summary>The pick games in scenes of their own, from the bonus symbols back to the machine.</summary>
public class PickSceneTests
{
    static MachineTable Enter(string machine, string scene)
    {
        var table = new MachineTable(machine, machine is "CherrySpring" or "MagicLeprechaun" ? 5 : 1);
        table.Press(table.Slots.V_AllIconCount == 20 ? "12,1,2,3,4,5,6,7,12,8,9,10,4,5,6,7,12,1,2,3" : "12,1,2,4,5,6,12,8,9,4,5,6,12,1,2");
        table.PlayUntil(() => table.World.SceneName == scene && !table.Game.DB.V_IfChangeing);
        table.Player.Wait(1);
        return table;
    }

    /// <summary>Touches box after box, as long as one opens.</summary>
    static int PickAll(Pilot player, string box, float pause = 1.2f)
    {
        int picks = 0;
        player.Until(box + "0");
        for (player.Wait(0.5f); player.World.Find(box + picks)?.Get<TouchArea>() is { Enabled: true }; player.Wait(pause))
            player.Press(box + picks++);
        return picks;
    }

    static string Shown(MachineTable table, string path) => table.World.Find("GameBox")!.Find<Label>(path)!.Text;

    static void Return(MachineTable table, string button)
    {
        table.Player.Wait(1);
        table.Player.Press(button);
        table.Player.Until(() => table.World.SceneName == "Game" && !table.Game.DB.V_IfChangeing, () => "the machine doesn't come back");
        table.PlayUntil(() =>
        {
            if (table.Player.Sees("COLLECT"))
                table.World.Find("BigWinNew(Clone)")?.Send("OnClickClose");
            return table.IsReady && !table.Game.Root.m_AlertMgr.F_IsHasAlert();
        });
        table.Settle();
        Assert.Equal(table.Game.Account.Coins, table.Coins);
    }

    [Fact]
    public void Who_leaves_in_its_middle_is_told_its_prize_at_the_next_start()
    {
        using MachineTable table = Enter("PearlPalace", "Redouble");
        long before = table.Game.Account.Coins;
        table.Player.Press("START");
        table.Player.Wait(1);
        Assert.Equal($"WELCOME BACK!^Your last spin on PEARL PALACE has brought you {table.Game.Account.Coins - before:n0} coins.", UnseenPrize.Take());
    }

    [Theory]
    [InlineData("PearlPalace", "12,1,2,4,5,6,12,8,9,4,5,6,12,1,2")]
    [InlineData("CosmicFortune", "picks")]
    [InlineData("PhoenixFlame", "12,1,2,4,5,6,12,8,9,4,5,6,12,1,2")]
    public void Who_has_ended_one_finds_his_coins_at_the_next_start_and_no_word_of_it(string machine, string picks)
    {
        using var table = new MachineTable(machine, 40);
        table.Play(picks);
        Assert.Contains(table.Game.Requests, request => request.Action == "speacial");
        long coins = table.Game.Account.Coins;
        table.Game.LogIn();
        table.Player.Wait(1);
        Assert.Equal((coins, null), (table.Game.Account.Coins, UnseenPrize.Take()));
    }

    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("PhoenixFlame")]
    [InlineData("LanternFestival")]
    public void Free_spins_that_come_with_one_are_told_after_it(string machine)
    {
        using var table = new MachineTable(machine, 40);
        table.Press("13,12,3,12,13,6,12,8,13,1,2,3,4,5,6");
        table.PlayUntil(() => table.Shows(EM_AlertStyle.FreeSpinStart) || table.Spins > 1);
        Assert.Equal((1, false), (table.Spins, table.State.HasPickGame));
        table.PlayOut();
        table.AssertPaid();
    }

    [Theory]
    [InlineData("PearlPalace", "Redouble", "START", "selBox_", "Score/Value")]
    [InlineData("CherrySpring", "SameDouble", "START", "selSame_", null)]
    [InlineData("FrontierGold", "PicksDouble", "new_1", "selBox_", "Score/Value")]
    [InlineData("DragonTemple", "PicksMutli", "START", "selBox_", "Score/Value")]
    [InlineData("MagicLeprechaun", "MiniGame", "START", "ClickBox_", "AllScore/Value")]
    public void A_game_is_played_and_paid(string machine, string scene, string start, string box, string? score)
    {
        using MachineTable table = Enter(machine, scene);
        long before = table.Game.Account.Coins;
        table.Player.Press(start);
        Assert.InRange(PickAll(table.Player, box), 3, 11);
        table.Player.Until("COLLECT");

        string win = $"{table.Game.Account.Coins - before:n0}";
        Assert.NotEqual("0", win);
        Assert.Equal(win, table.World.Find("EndBox")!.GetAllInChildren<Label>().Single(label => label.Node.Name == "Win").Text);
        if (score != null)
            Assert.Equal(win, Shown(table, score));
        else
            Assert.Equal(4, table.Player.Texts.Count(text => text == win));
        Return(table, "COLLECT");
    }

    /// <summary>Also when the next box is touched while one still trembles.</summary>
    [Theory]
    [InlineData("PearlPalace", "Redouble", "START")]
    [InlineData("FrontierGold", "PicksDouble", "new_1")]
    [InlineData("DragonTemple", "PicksMutli", "START")]
    public void The_score_knows_nothing_of_closed_boxes(string machine, string scene, string start)
    {
        using MachineTable table = Enter(machine, scene);
        table.Player.Press(start);
        table.Player.Until("selBox_0");
        Label[] found = [.. table.World.Find("GameBox")!.GetAllInChildren<CoveredBox>().Select(box => box.ScoreNum)];
        table.Game.Watch = () => Assert.Equal(Shown(table, "Score/Value"),
            $"{found.Sum(label => label.Node.Active && long.TryParse(label.Text.Replace(",", ""), out long coins) ? coins : 0):n0}");

        Assert.InRange(PickAll(table.Player, "selBox_", 0.2f), 3, 12);
    }

    [Fact]
    public void Equal_values_are_heard_when_their_boxes_are_open()
    {
        using MachineTable table = Enter("CherrySpring", "SameDouble");
        table.Game.Reply("speacial", "<result num='100,200,100,100,5,5,5,5,5,5,5,5' endFlag='3' win='100' />");
        table.Player.Press("START");
        table.Player.Until("selSame_0");
        CoveredBox[] boxes = [.. table.World.Find("GameBox")!.GetAllInChildren<CoveredBox>()];
        var heard = new Dictionary<PlayingSound, string>();
        table.Game.Watch = () =>
        {
            foreach (PlayingSound sound in table.World.Sounds.Playing.Where(sound => sound.Clip.Name is "AlightPicks" or "matchSuccess"))
                heard.TryAdd(sound, $"{sound.Clip.Name} {boxes.Count(box => box.ScoreNum.Node.Active)}");
        };
        PickAll(table.Player, "selSame_", 0.2f);

        Assert.Equal(["AlightPicks 3", "matchSuccess 4"], heard.Values);
    }

    [Fact]
    public void Spotlights_swing_over_the_board()
    {
        using MachineTable table = Enter("CherrySpring", "SameDouble");
        table.Player.Press("START");
        float[] angles = [.. Enumerable.Range(0, 30).Select(_ =>
        {
            table.Player.Wait(1);
            return table.World.Find("LightLeft")!.Tilt;
        })];
        Assert.InRange(angles.Min(), -31, -20);
        Assert.InRange(angles.Max(), 40, 51);
    }

    [Fact]
    public void WIN_keeps_the_coins_of_a_game_that_came_with_a_line()
    {
        using var table = new MachineTable("FrontierGold", 5);
        table.Press("12,6,9,8,7,9,12,9,10,8,6,10,12,6,9");
        table.PlayUntil(() => table.World.SceneName == "PicksDouble" && !table.Game.DB.V_IfChangeing);
        long before = table.Game.Account.Coins;
        table.PlayUntil(() => table.World.SceneName == "Game" && table.IsReady);
        table.Settle();
        Assert.True(table.Slots.V_LastWin > 0);
        Assert.Equal($"{table.Game.Account.Coins - before:n0}", table.Win);
    }

    [Theory]
    [InlineData("DragonTemple", "PicksMutli", "selBox_", "num='100,M_3,P_4,200,300,7,7,7,7,7,7,7,7,7,7' endFlag='2'", "Score", "Multiplier", "PicksLeft")]
    [InlineData("MagicLeprechaun", "MiniGame", "ClickBox_", "num='abc|100,M_3,P_2,200,300,7,M_9,7,7,7' endFlag='4' numFlag='3'", "AllScore",
        "AddMutil", "LastStep")]
    public void More_picks_found_with_the_last_one_go_on_with_the_game(string machine, string scene, string box, string game, string score,
        string times, string left)
    {
        using MachineTable table = Enter(machine, scene);
        table.Game.Reply("speacial", $"<result {game} win='1800' />");
        table.Player.Press("START");

        Assert.Equal(5, PickAll(table.Player, box));
        Assert.Equal(["600", "x3", "0"], new[] { score, times, left }.Select(label => Shown(table, label + "/Value")));
        table.Player.Until("COLLECT");
        Assert.Equal("1,800", Shown(table, score + "/Value"));
    }

    /// <summary>What the server says lies before the first box, or beyond the last one.</summary>
    [Theory]
    [InlineData("PearlPalace", "Redouble", "selBox_", -3, 1)]
    [InlineData("PearlPalace", "Redouble", "selBox_", 99, 12)]
    [InlineData("MagicLeprechaun", "MiniGame", "ClickBox_", 99, 10)]
    public void A_game_ends_with_its_boxes(string machine, string scene, string box, int lastPick, int picks)
    {
        using MachineTable table = Enter(machine, scene);
        table.Game.Reply("speacial", $"<result num='100,200' endFlag='{lastPick}' numFlag='{lastPick}' win='300' />");
        table.Player.Press("START");

        Assert.Equal(picks, PickAll(table.Player, box));
        table.Player.Until("COLLECT");
    }

    [Theory]
    [InlineData("<root><error id='0' /></root>")]
    [InlineData("<root><other /></root>")]
    public void Without_an_outcome_the_player_gets_back_to_the_machine(string reply)
    {
        using MachineTable table = Enter("PearlPalace", "Redouble");
        table.Game.Reply("speacial", reply);
        table.Player.Press("START");
        Return(table, "OK");
    }
}
