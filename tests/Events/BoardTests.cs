using Desktop.Scripts;
using Game.Classic.Console;
using Game.Core;
using Game.Events;
using Game.Events.Dice;
using Game.Events.Pairs;
using Game.Events.ScratchCards;
using Game.Lobby;
using Server.Events;

namespace Tests.Events;

/// <summary>The four boards, played against the server.</summary>
public sealed class BoardTests
{
    static EventRig Open(string name, TokenEvent board)
    {
        var rig = new EventRig(name);
        board.OpenBoard(fromHall: true);
        rig.Reach("BigAlert");
        rig.Player.Until("Backdrop");
        rig.Player.Wait(1);
        return rig;
    }

    /// <summary>At a machine whose spins bring moves for the board of pairs.</summary>
    /// <param name="news">What each spin's reply tells beside them.</param>
    static EventRig EnterBeforeMoves(string news = "")
    {
        var rig = new EventRig("pairs");
        rig.Game.Enter("PearlPalace");
        rig.Player.Until("MOVES 10");
        rig.Game.Reply("spin", form => rig.Game.Answer("spin", form).Replace("movesCount=\"10\"", "movesCount=\"20\"").Replace("</root>", news + "</root>"));
        return rig;
    }

    /// <summary>Plays on until the board has no token left and says so.</summary>
    static void PlayOut(EventRig rig, Action move, params string[] notices)
    {
        EventBoard board = rig.Get<EventBoard>();
        for (int moves = 0; !rig.Player.Texts.Any(text => text.EndsWith(" LEFT")); moves++)
        {
            Assert.InRange(moves, 0, 600);
            if (notices.FirstOrDefault(rig.Player.Texts.Contains) is { } notice)
                rig.Player.Press(notice);
            else if (!board.mask.ActiveSelf)
                move();
            rig.Player.Wait(0.7f);
        }
        rig.Player.Wait(12);
        rig.AssertCoinsAgree();
    }

    [Fact]
    public void The_dice_board_keeps_step_with_the_server()
    {
        using EventRig rig = Open("dice", TokenEvent.Dice);
        PlayOut(rig, () => rig.Player.Press("ROLL"), "COLLECT", "HOP IN");
        int place = rig.Game.DB.m_SettingDB.forwardStep;
        Assert.InRange(place, 6, 259);

        rig.Player.Back();
        rig.Player.Back();
        rig.Reach("Scence");
        rig.Player.Wait(3);
        Assert.Equal((place, 0), (rig.Game.DB.m_SettingDB.forwardStep, TokenEvent.Dice.Tokens));
    }

    [Fact]
    public void A_ride_to_the_end_pays_the_prize_that_was_shown_and_begins_the_next_lap()
    {
        using EventRig rig = Open("dice", TokenEvent.Dice);
        long coins = rig.Game.DB.m_LvDB.V_GetNowPoint;
        rig.Game.Reply("razizIveze", """<root><result step="3" diceRes="3_2-300,1-77" state="2_5000" /></root>""");
        rig.Press("ROLL");
        rig.Press("HOP IN");
        rig.Press("COLLECT");
        rig.Player.Until("5,000");
        rig.Player.Wait(12);
        Assert.Equal((coins + 300_000, 0), (rig.Game.DB.m_LvDB.V_GetNowPoint, rig.Game.DB.m_SettingDB.forwardStep));
        Assert.InRange(rig.Get<RazizIveze_Map_pre>().pointMarkOjb.WorldPosition.X, -640, 0);
    }

    [Fact]
    public void A_finished_page_stays_until_both_boxes_are_claimed()
    {
        using EventRig rig = Open("pairs", TokenEvent.Pairs);
        long coins = rig.Game.Account.Coins;
        List<int> cards = rig.Game.DB.m_SettingDB.vezazevOdeviData.GetPageInfo(1)!.OrderBy(card => card.Value[0]).Select(card => card.Key).ToList();
        foreach (int card in (int[])[cards[0], cards[2], .. cards])       // a miss first
        {
            rig.Press($"Big{card}");
            rig.Player.Wait(1.5f);
            if (card == cards[3])
                rig.Press("COLLECT");
        }
        Assert.Equal("1/4", rig.Get<VezazevOdevi_pre>().pageNumber.Text);
        rig.Press("COLLECT");
        rig.Player.Until("2/4");
        Assert.Distinct(rig.Get<VezazevOdevi_pre>().pageBig.Children.Select(card => card.Position));
        rig.Player.Wait(12);
        Assert.Equal((coins + 45_000, 0), (rig.Game.Account.Coins, TokenEvent.Pairs.Tokens));
        rig.AssertCoinsAgree();
    }

    [Fact]
    public void A_box_left_on_a_finished_page_comes_first_at_the_next_visit()
    {
        using EventRig rig = Open("pairs", TokenEvent.Pairs);
        rig.OnServer.Get<PairsBoard.PairsDeal>().Page = 1;
        rig.OnServer.Get<PairsBoard.PairsDeal>().Claimed = [0];
        rig.Player.Back();
        rig.Reach("Scence");
        TokenEvent.Pairs.OpenBoard(fromHall: true);
        rig.Reach("BigAlert");
        rig.Press("COLLECT");
        Assert.Equal("1/4", rig.Get<VezazevOdevi_pre>().pageNumber.Text);
        rig.Player.Until("2/4");
        rig.Player.Wait(12);
        rig.AssertCoinsAgree();
    }

    [Fact]
    public void Gifts_pay_what_the_server_pays()
    {
        using EventRig rig = Open("gifts", TokenEvent.Gifts);
        PlayOut(rig, () => rig.Player.Press("Gift(Clone)"), "COLLECT", "GO ON");
        Assert.InRange(rig.Game.DB.m_SettingDB.thanksgivingData.step, 2, 5);
    }

    [Fact]
    public void The_last_level_pays_the_final_prize_on_top()
    {
        using EventRig rig = Open("gifts", TokenEvent.Gifts);
        long coins = rig.Game.DB.m_LvDB.V_GetNowPoint;
        rig.Game.Reply("santaPick",
            """<root><result pickRes="3-700" finalBonus="9000" /><santaGift step="2" pickNum="3" opState="0,1,0" stepBonus="1234" /></root>""");
        rig.Press("pos1");
        rig.Press("COLLECT");
        rig.Player.Until("FINAL PRIZE!");
        rig.Press("COLLECT");
        rig.Player.Until("1,234");
        rig.Player.Wait(12);
        Assert.Equal(coins + 9700, rig.Game.DB.m_LvDB.V_GetNowPoint);
        Assert.Equal(2, rig.Game.World.Root.GetAllInChildren<Game.Events.Gifts.ThanksgivingDay_Item_pre>().Count);
    }

    [Fact]
    public void The_last_scratch_card_ends_the_visit()
    {
        using EventRig rig = Open("scratch", TokenEvent.Scratch);
        PlayOut(rig, () =>
        {
            if (TokenEvent.Scratch.Tokens > 0 && rig.Player.Sees("SCRATCH"))
                rig.Player.Press("SCRATCH");
        }, "COLLECT", "SPIN NOW", "SPIN");
        rig.Press("OK");
        rig.Reach("Scence");
    }

    [Theory]
    [InlineData(3)]
    [InlineData(7)]
    [InlineData(11)]
    public void The_small_slot_pays_once_whenever_the_player_leaves_it(float seconds)
    {
        using EventRig rig = Open("scratch", TokenEvent.Scratch);
        long coins = rig.Game.DB.m_LvDB.V_GetNowPoint;
        rig.Game.Reply("scratchResult", """<root><result scratchRes="3-100,2000000,50000-1" /></root>""");
        rig.Press("SCRATCH", "SPIN NOW", "SPIN");
        rig.Player.Wait(seconds);
        ScratchSlot slot = rig.Get<ScratchSlot>();
        if (seconds > 4)
            Assert.Equal(("yingtao", "mei", "linmen"), (slot.row0[2].SpriteName, slot.row1[2].SpriteName, slot.row2[2].SpriteName));
        rig.Player.Back();
        rig.Player.Wait(25);
        Assert.True(rig.Player.Sees("SCRATCH"));
        Assert.Equal(coins + 2_000_000, rig.Game.DB.m_LvDB.V_GetNowPoint);
    }

    [Theory]
    [InlineData("dice", "razizIveze", "ROLL")]
    [InlineData("pairs", "flipCard", "Big0")]
    [InlineData("gifts", "santaPick", "pos0")]
    [InlineData("scratch", "scratchResult", "SCRATCH")]
    public void A_failed_move_costs_nothing_and_can_be_made_again(string name, string action, string button)
    {
        TokenEvent board = name switch { "dice" => TokenEvent.Dice, "pairs" => TokenEvent.Pairs, "gifts" => TokenEvent.Gifts, _ => TokenEvent.Scratch };
        using EventRig rig = Open(name, board);
        int tokens = board.Tokens;
        rig.Fail(action);
        for (int i = 0; i < 2; i++)
        {
            rig.Press(button);
            rig.Player.Until("CONNECTION LOST");
            rig.Press("OK");
        }
        Assert.Equal((2, tokens), (rig.Game.Requests.Count(request => request.Action == action), board.Tokens));
    }

    [Theory]
    [InlineData("pairs", "flipCard", "Big0")]
    [InlineData("gifts", "santaPick", "pos0")]
    public void A_move_whose_answer_was_lost_is_found_on_the_board(string name, string action, string button)
    {
        TokenEvent board = name == "pairs" ? TokenEvent.Pairs : TokenEvent.Gifts;
        using EventRig rig = Open(name, board);
        int tokens = board.Tokens;
        rig.Game.Reply(action, form =>
        {
            rig.Game.Answer(action, form);
            rig.Game.Restore(action);
            return "<root></root>";
        });
        rig.Press(button);
        rig.Player.Until("CONNECTION LOST");
        rig.Press("OK", button);
        rig.Player.Wait(1);
        Assert.False(rig.Player.Sees("EVENT OVER"));
        Assert.False(rig.Get<EventBoard>().mask.ActiveSelf);
        Assert.Equal(tokens - 1, board.Tokens);
    }

    [Fact]
    public void A_roll_begins_where_the_server_has_the_marker()
    {
        using EventRig rig = Open("dice", TokenEvent.Dice);
        DiceBoard.DiceLap lap = rig.OnServer.Get<DiceBoard.DiceLap>();
        lap.Place = 11;     // no ride lies within a throw of it
        rig.Press("ROLL");
        rig.Player.Until(() => rig.Game.DB.m_SettingDB.forwardStep is > 11 and var place && place == lap.Place, () => "the marker isn't there", 10);
    }

    [Fact]
    public void A_board_whose_event_has_ended_says_so_and_closes()
    {
        using EventRig rig = Open("gifts", TokenEvent.Gifts);
        Func<DateTime> clock = rig.Game.World.WallClock;
        rig.Game.World.WallClock = () => clock() + TimeSpan.FromHours(13);
        rig.Press("pos0");
        rig.Player.Until("EVENT OVER");
        rig.Press("OK");
        rig.Reach("Scence");
    }

    [Fact]
    public void An_event_that_ends_while_the_player_spins_takes_its_widget_along()
    {
        using var rig = new EventRig("pairs");
        rig.Game.Enter("PearlPalace");
        rig.Player.Until("PairsWidget", 30);
        rig.Game.DB.m_SettingDB.vezazevOdeviData.leftTime = 0;
        rig.Spin();
        rig.Player.UntilGone("PairsWidget", 1);
    }

    /// <summary>It would lie over the reels, and takes no tap so long.</summary>
    [Fact]
    public void An_unfolded_widget_folds_when_the_machine_plays_by_itself_and_stays_so()
    {
        using var rig = new EventRig("pairs");
        rig.Game.Enter("PearlPalace");
        rig.Press("PairsWidget/Root/Small/More");
        rig.Player.Until("PairsWidget/Root/Big");
        rig.Game.World.Find<GameConsole_pre>("GameConsole")!.StartAutoSpin(3);
        rig.Player.UntilGone("PairsWidget/Root/Big", 1);
        rig.Press("PairsWidget/Root/Small/More");
        rig.Player.Wait(0.5f);
        Assert.Null(rig.Game.World.Find("PairsWidget/Root/Big"));
    }

    [Fact]
    public void Spins_fill_the_widget_and_the_notice_leads_to_the_board_and_back()
    {
        using EventRig rig = EnterBeforeMoves();
        rig.Spin();
        rig.Player.Press("PairsWidget");
        Assert.Contains(rig.Game.World.Sounds.Playing, sound => sound.Clip.Name == "error");     // the reels turn
        rig.Player.Until("MORE MOVES!", 40);
        rig.Press("Notify");
        rig.Press("LET'S GO!");
        rig.Reach("BigAlert");
        Assert.Equal("False", rig.Game.World.Settings.Text(GlobalDB.VezazevOdevi_GetDice_Notify));

        rig.Player.Until("Backdrop");
        rig.Player.Back();
        rig.Reach("Game");
        rig.Player.Until("MAX");
        rig.Player.Wait(2);
        rig.Press("PairsWidget");
        rig.Reach("BigAlert");
    }

    /// <param name="results">The bar after each spin; after a full one it begins anew.</param>
    [Theory]
    [InlineData(new[] { 20f, 20 }, 1, "20%")]
    [InlineData(new[] { 20f, 35, 35 }, 2, "35%")]
    [InlineData(new[] { 80f, 100, 0 }, 2, "0%")]
    [InlineData(new[] { 100f, 15 }, 2, "15%")]
    public void Tokens_fly_once_however_soon_the_next_result_comes(float[] results, int flights, string bar)
    {
        using EventRig rig = EnterBeforeMoves();
        rig.Player.Wait(1);
        TokenWidget widget = rig.Get<VezazevOdeviState_pre>();
        foreach (float result in results)
        {
            TokenEvent.Pairs.Progress = result;
            widget.RefreshView(isInit: false);
            rig.Player.Wait(0.5f);
        }
        Assert.Equal(flights, widget.Node.Children.Count(child => child.Name.StartsWith("FlyingToken")));
        rig.Player.Wait(5);
        Assert.Equal(bar, widget.Node.Get<TokenMeter>()!.txt_slider_small.Text);
    }

    [Fact]
    public void Win_keeps_the_coins_of_a_game_that_had_to_wait_for_the_board()
    {
        using EventRig rig = EnterBeforeMoves("""<medalBonus><mb lvl="1" type="1" bonus="0" vp="0" /></medalBonus>""");
        rig.Game.Root.m_PhoneHelper.AdminTestValue = "12,7,3,5,7,4,12,7,8,6,1,8,12,9,10";
        rig.Spin();
        rig.Press("LET'S GO!");
        rig.Reach("BigAlert");
        rig.Player.Until("Backdrop");
        rig.Player.Back();
        rig.Reach("Game");
        long before = rig.Game.Account.Coins;
        new PatientPlayer(rig.Player).Finish();
        rig.Player.Wait(8);
        Assert.Equal($"{rig.Game.Account.Coins - before:n0}", rig.Game.World.Find<GameConsole_pre>("GameConsole")!.WinNum.Text);
    }

    [Fact]
    public void The_coins_of_a_badge_wait_for_its_window_also_at_the_board()
    {
        using EventRig rig = EnterBeforeMoves();
        rig.Game.Account.Level = 9;
        rig.Game.Root.m_PhoneHelper.AdminTestValue = "1,2,3,4,5,6,7,8,9,10,1,2,3,4,5";
        rig.Spin();
        rig.Press("LET'S GO!");
        rig.Reach("BigAlert");
        rig.Player.Until("Backdrop");
        long badge = rig.Game.DB.m_LvDB.BadgesBonusList[0].bonus;
        Assert.True(badge > 0);
        Assert.Equal($"{rig.Game.Account.Coins - badge:n0}", rig.Game.World.Root.GetInChildren<GoldGiftsFriendBox_pre>()!.GoldNum.Text);
        rig.Player.Back();
        rig.Reach("Game");
        rig.Player.Until("NEW BADGE");
        Assert.Equal($"{rig.Game.Account.Coins - badge:n0}", rig.Game.World.Find<GameConsole_pre>("GameConsole")!.GoldNum.Text);
        rig.Press("COLLECT");
        rig.Player.Wait(8);
        Assert.Equal($"{rig.Game.Account.Coins:n0}", rig.Game.World.Find<GameConsole_pre>("GameConsole")!.GoldNum.Text);
    }
}
