/*
 * Shows popups in a game rig and plays the user: a test opens a window by its style and a
 * parameter or through the menu, presses buttons by text or node name, and waits for texts to come
 * or go. Results are then read from the databases, the settings, the account or an EventLog of
 * what was sent. Where an answer of the server matters, rig.Reply lays it down for one action
 * before the window asks. Each test makes its own rig, so nothing has to be put back at its end.
 */
using Engine.Widgets;
using Game.Core;
using Game.Core.Alerts;
using Game.Data.Players;
using Game.Net.StandIns;
using Tests.Rig;

namespace Tests.Core;

public class PopupTests
{
    /// <summary>
    /// The caret parts title and text of a message box, and a star in an expected text stands for
    /// whatever else is there. For GameSysErr the parameter is the error code in digits.
    /// </summary>
    [Theory]
    [InlineData(EM_AlertStyle.MessageBox, "A title^And a text", "A title", "And a text")]
    [InlineData(EM_AlertStyle.AboutUs, "", "ABOUT US", "Version 1.2*")]
    [InlineData(EM_AlertStyle.ConfireDownLoad, "Pearl Lagoon", "DOWNLOAD", "Download Pearl Lagoon now?")]
    [InlineData(EM_AlertStyle.DownLoadInfo, "1", "ON ITS WAY", "0% of the machine is here*")]
    [InlineData(EM_AlertStyle.NeedUpdateVer, "1", "NEW VERSION", "This machine needs a newer version*")]
    [InlineData(EM_AlertStyle.QuitConfirm, "", "Free Spins: 0*", "Cash Back Earned*")]
    [InlineData(EM_AlertStyle.GameSysErr, "99999", "CONNECTION LOST", "OK")]
    [InlineData(EM_AlertStyle.GameSysErr, "99998", "WELCOME!", "*Here are 5,000 coins for you!")]
    [InlineData(EM_AlertStyle.GameSysErr, "20004", "STILL LOCKED", "Reach level 0*")]
    public void Popups_say_what_they_are_for(EM_AlertStyle popup, string parameter, params string[] texts)
    {
        using var rig = new GameRig();
        rig.Show(popup, parameter);
        // The texts are waited for one after the other, so their order in the table has to allow
        // for texts that go again.
        foreach (string text in texts)
            rig.Player.Until(text, 1);
    }

    [Fact]
    public void A_popup_is_not_seen_before_it_is_filled()
    {
        using var rig = new GameRig();
        Assert.True(rig.Root.m_AlertMgr.F_ShowAlert(EM_AlertStyle.DailyTasks));
        // Looks after each single step, since a wrong text could flash up for just one frame;
        // after 20 steps the real title must be there.
        for (int frame = 0; frame < 20; frame++)
        {
            rig.World.Step();
            Assert.False(rig.Player.Sees("Daily tasks open at level"), $"frame {frame}");
        }
        Assert.True(rig.Player.Sees("DAILY TASKS"));
    }

    [Fact]
    public void No_message_of_the_system_is_blank()
    {
        using var rig = new GameRig();
        rig.LogIn();
        foreach (EM_ErrType code in Enum.GetValues<EM_ErrType>())
        {
            // Goes through all codes of the enum, so a new one without a text is noticed here: it
            // may come out neither empty nor as "str is not find", nor with a brace left from a
            // placeholder.
            rig.Show(EM_AlertStyle.GameSysErr, $"{(int)code}");
            GameSysErr_pre message = rig.World.Find<GameSysErr_pre>("GameSysErr(Clone)")!;
            Assert.All([message.InfoLab.Text, message.BtnLab.Text],
                text => Assert.False(text is "" or "str is not find" || text.Contains('{'), $"{code}: {text}"));
            // Closed before the next code, so that Find doesn't meet the old message again.
            message.Close();
        }
    }

    [Fact]
    public void Edition_900_has_its_own_about_window()
    {
        using var rig = new GameRig(edition: "900");
        rig.Player.Press("Menu/Closed");
        rig.Player.Wait(0.3f);
        rig.Player.Press("ABOUT");
        rig.Player.Until("MIRETHVALE REEL");
        // The node's name proves that another template was opened, and not the usual window with
        // other words.
        Assert.NotNull(rig.World.Find("AboutUs_ValeReel(Clone)"));
    }

    [Fact]
    public void The_sound_switch_sets_both_volumes_and_is_remembered()
    {
        using var rig = new GameRig();
        rig.Show(EM_AlertStyle.SettingGame);

        rig.Player.Press("Sound/Face");
        Assert.Equal((0f, 0f), (rig.Root.m_SoundMgr.V_BGSoundVolume, rig.Root.m_SoundMgr.V_EffSoundVolume));
        // The default of 1 makes the check fail when nothing was stored, as a missing entry would
        // then read as on.
        Assert.Equal((0, 0), (rig.World.Settings.Int("soundOpen", 1), rig.World.Settings.Int("effectOpen", 1)));
        Assert.Equal("switch-off", rig.World.Find<Sprite>("Sound/Face")!.SpriteName);

        rig.Player.Press("Sound/Face");
        Assert.Equal(1, rig.Root.m_SoundMgr.V_EffSoundVolume);
    }

    [Theory]
    [InlineData("NEWS", "Welcome aboard!")]
    [InlineData("SETTINGS", "SETTINGS")]
    [InlineData("SHOP", "DAILY GIFT")]
    [InlineData("LEAVE", "LEAVING ALREADY?")]
    public void The_menu_leads_to(string item, string shown)
    {
        using var rig = new GameRig();
        rig.LogIn();
        rig.Player.Press("Menu/Closed");
        rig.Player.Wait(0.3f);
        rig.Player.Press(item);
        // The menu has to go first: its item "SETTINGS" has the same words as the title that is
        // waited for next.
        rig.Player.UntilGone("Menu/Open");
        rig.Player.Until(shown);
    }

    [Theory]
    [InlineData("FANS", "OUR FAN PAGE")]
    [InlineData("HELP", "Here our help pages would open.")]
    [InlineData("MAIL", "WRITE TO US")]
    public void Our_pages_are_a_button_away(string button, string shown)
    {
        using var rig = new GameRig();
        rig.LogIn();
        rig.Show(EM_AlertStyle.AboutUs);
        rig.Player.Wait(1);
        rig.Player.Press(button);
        rig.Player.Until(shown);
    }

    /// <summary>A server may sell cards that pay every day; ours doesn't.</summary>
    [Fact]
    public void A_coin_card_is_bought_with_gems_and_collected()
    {
        using var rig = new GameRig();
        LevelDB player = rig.DB.m_LvDB;
        // The player has 100 gems and owns card 1002. Card 1001 is below that and can't be bought,
        // 1003 costs 900 and is too dear, and 1002 costs 10 and can be bought once more.
        for (int card = 1001; card <= 1003; card++)
        {
            player.m_CardIndexList.Add(card);
            player.m_CardDic[card] = new() { CardIndex = card, Cardbonus = 5000, CardDiam = card == 1003 ? 900 : 10, Cardduration = 7 };
        }
        (player.m_NowDaim, player.m_BuyCardId) = (100, 1002);

        rig.Show(EM_AlertStyle.CardInfo, "0");
        Answer("2");
        Assert.False(rig.Player.TryPress("One/Button"));        // the player has a better one
        rig.Player.Press("Three/Button");
        rig.Player.Until("NOT ENOUGH GEMS");
        rig.Player.Press("OK");
        // After this press the days left and the right to collect are set by hand, before the
        // answer on which the window offers the 5,000 coins.
        rig.Player.Press("Two/Button");
        (player.m_BuyCardDuration, player.m_IfCanCollectCard) = (7, true);
        Answer("2");
        rig.Player.Until("5,000");
        rig.Player.Press("COLLECT");
        Answer("1");
        rig.Player.Wait(0.5f);
        Assert.False(rig.Root.m_AlertMgr.F_IsHasAlert());

        // Plays the server's part: "2" is sent when the data of the cards is ready, "1" once the
        // coins are collected.
        void Answer(string result) => rig.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.GetCardResultt, result);
    }

    [Fact]
    public void A_present_of_coins_is_collected()
    {
        using var rig = new GameRig();
        rig.LogIn();
        long before = rig.Account.Coins;
        rig.Root.m_WebHelper.V_SendCoinStr = "5000,2,7";
        rig.Show(EM_AlertStyle.SendCoins);
        rig.Player.Wait(1);
        rig.Player.Press("COLLECT");
        rig.Player.Wait(5);
        // The payment must reach the account and the player's own data alike, so neither may be
        // changed without the other.
        Assert.True(rig.Account.Coins > before);
        Assert.Equal(rig.Account.Coins, rig.DB.m_LvDB.V_GetNowPoint);
    }

    [Fact]
    public void The_end_of_a_tournament_is_told_and_leads_to_the_lobby()
    {
        using var rig = new GameRig();
        rig.LogIn();
        rig.Show(EM_AlertStyle.RaceEndOnly);
        rig.Player.Press("Always show the results");
        rig.Player.Press("LOBBY");
        rig.Player.Until(() => rig.DB.IsInHallScene, () => "the lobby doesn't come");
        // The choice made in the window must still be in the race data after the change to the
        // lobby.
        Assert.True(rig.DB.m_RaceDB.V_IfSendMeResule);
    }

    [Fact]
    public void The_menu_closes_behind_what_it_opens()
    {
        using var rig = new GameRig();
        rig.Player.Press("Menu/Closed");
        rig.Player.Wait(0.3f);      // it grows open
        rig.Player.Press("ABOUT");
        rig.Player.Until("ABOUT US");
        rig.Player.UntilGone("Menu/Open");
        rig.Player.Back();
        // Opening it a second time shows that closing by itself hasn't left the menu stuck.
        rig.Player.Press("Menu/Closed");
        rig.Player.Until("LEAVE");
    }

    [Fact]
    public void The_back_button_closes_what_shows_and_otherwise_asks_to_leave()
    {
        using var rig = new GameRig();
        rig.Show(EM_AlertStyle.SettingGame);
        rig.Player.Back();
        rig.Player.UntilGone("SETTINGS");
        // With nothing left to close, the same key asks to leave. After PLAY ON it has to ask
        // again instead of quitting, and QuitAsked turns true with LEAVE alone.
        rig.Player.Back();
        rig.Player.Until("LEAVING ALREADY?");
        rig.Player.Press("PLAY ON");
        rig.Player.UntilGone("LEAVING ALREADY?");
        rig.Player.Back();
        Assert.False(rig.World.QuitAsked);
        rig.Player.Press("LEAVE");
        Assert.True(rig.World.QuitAsked);
    }

    [Fact]
    public void Closing_the_message_of_a_lost_connection_tries_again()
    {
        using var rig = new GameRig();
        var heard = new EventLog(rig, EM_GAMEEVENT.NetWorkError, EM_GAMEEVENT.NetConnectAgain);

        rig.Show(EM_AlertStyle.GameSysErr, "99999");
        rig.Player.Press("OK");
        rig.Player.Wait(0.2f);

        // The log holds both kinds of event in the order they were sent, so a new attempt ahead of
        // the report of the loss would fail too.
        Assert.Equal(["NetWorkError", "NetConnectAgain"], heard.Lines);
    }

    [Fact]
    public void The_back_button_doesnt_close_the_offer_of_an_update_which_the_login_waits_for()
    {
        using var rig = new GameRig();
        var heard = new EventLog(rig, EM_GAMEEVENT.CheckVerOk);
        rig.Root.m_PhoneHelper.m_UpdateMsg = "Short notes_- ten machines\n- a bigger wheel";

        rig.Show(EM_AlertStyle.NeedUpdateVer, "0");
        // Waits for the last line of the notes, which shows that a text of several lines arrives
        // whole.
        rig.Player.Until("*a bigger wheel");
        rig.Player.Back();
        rig.Player.Wait(0.3f);
        Assert.True(rig.Root.m_AlertMgr.F_IsHasAlert());
        rig.Player.Press("No");
        rig.Player.Wait(0.3f);

        // A single line means that Back sent nothing and that "No" alone lets the login go on.
        Assert.Equal(["CheckVerOk"], heard.Lines);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Rating_the_game_is_paid_once_the_server_says_so_however_the_player_leaves(bool collects)
    {
        using var rig = new GameRig();
        var heard = new EventLog(rig, EM_GAMEEVENT.OnlyAddCoinAdmin);
        rig.Root.m_PhoneHelper.m_GooglePlayAdd = "";
        rig.DB.m_SettingDB.V_RateCoins = 2000;
        // The first answer has no bonus in it, so the window reports a lost connection and must
        // stay usable for a second try; the reply is then replaced by one that pays 2,000.
        rig.Reply("getRateBonus", "<root></root>");

        rig.Show(EM_AlertStyle.GoToRate);
        rig.Player.Until("2,000");
        rig.Player.Press("RATE NOW");
        rig.Player.Until("CONNECTION LOST");
        rig.Player.Press("OK");
        rig.Reply("getRateBonus", """<root><ad bonus="2000"/></root>""");
        rig.Player.Press("RATE NOW");
        rig.Player.Until("COLLECT");
        if (collects)
            rig.Player.Press("COLLECT");
        else
            rig.Player.Back();

        // Exactly one line, whichever way the window is left: Back must pay as COLLECT does, and
        // the failed first try must not have paid.
        Assert.Equal(["OnlyAddCoinAdmin 2000 true"], heard.Lines);
        rig.Player.Wait(0.4f);
        Assert.False(rig.Root.m_AlertMgr.F_IsHasAlert());
    }

    [Theory]
    [InlineData(EM_AlertStyle.FaceBookBonus, "fb")]
    [InlineData(EM_AlertStyle.AmazingSlot, "getAmazingSlot")]
    [InlineData(EM_AlertStyle.AmazingCards_Main, "amazingCards")]
    [InlineData(EM_AlertStyle.AmazingCards_Super, "superCardBonus", "1,1,1,3,1,1")]
    [InlineData(EM_AlertStyle.AmazingCards_Wild, "wildChange", "1,1")]
    [InlineData(EM_AlertStyle.DailyTasks, "taskList")]
    [InlineData(EM_AlertStyle.InviteSystem, "getFriendsList")]
    [InlineData(EM_AlertStyle.Top100, "ranking")]
    public void A_window_that_gets_no_answer_says_so_and_keeps_nobody_waiting(EM_AlertStyle window, string action, string parameter = "")
    {
        using var rig = new GameRig();
        rig.LogIn();
        rig.Account.Level = 20;
        // An empty root is an answer without content, which each of these windows has to treat
        // like a lost connection. The action is the name under which the window asks.
        rig.Reply(action, "<root></root>");
        rig.Show(window, parameter);
        rig.Player.Until("CONNECTION LOST");
        rig.Player.Press("OK");
        rig.Player.Wait(1);
        // Closing the message must take the window behind it along, or the player would be left
        // with one that waits for ever.
        Assert.False(rig.Root.m_AlertMgr.F_IsHasAlert());
    }

    [Fact]
    public void A_machine_is_deleted_by_name_and_nothing_beyond_its_folder()
    {
        using var rig = new GameRig();
        string packages = Path.Combine(rig.DB.V_ResPath, "ms3");
        Directory.CreateDirectory(packages);
        // Empty files are enough, as only their presence is checked. The machine is called
        // WinterMagic below, while its file in ms3 is written in lower case.
        File.WriteAllText(Path.Combine(packages, "wintermagic.ab"), "");
        File.WriteAllText(Path.Combine(rig.DB.V_ResPath, "keep.ab"), "");

        rig.Show(EM_AlertStyle.DeleteConfirm, "WinterMagic");
        rig.Player.Press("REMOVE");
        rig.Player.Until("Delete success.");
        rig.Player.Press("OK");
        // Seen from the folder ms3 this name leads up to keep.ab, so the file must survive and the
        // player be told that nothing was deleted.
        rig.Show(EM_AlertStyle.DeleteConfirm, "../keep");
        rig.Player.Press("REMOVE");
        rig.Player.Until("Delete unsuccessful");

        Assert.Empty(Directory.GetFiles(packages));
        Assert.True(File.Exists(Path.Combine(rig.DB.V_ResPath, "keep.ab")));
    }

    [Fact]
    public void A_window_of_a_game_that_has_ended_leaves_the_back_key_to_the_next_one()
    {
        // The first game is disposed at the end of this statement, with its login window still
        // open, before the second one starts. SandboxFacebook is called statically and not through
        // a rig, so it could hold on to the window of the ended game.
        using (new GameRig())
            SandboxFacebook.LogIn(() => { });
        using var rig = new GameRig();
        SandboxFacebook.LogIn(() => { });
        // Closes the login window of the second game, so that the message box is what Back has to
        // reach.
        rig.Player.Press("LOG IN");
        rig.Show(EM_AlertStyle.MessageBox, "Hello^you");
        rig.Player.Until("you");
        rig.Player.Back();
        rig.Player.UntilGone("you");
    }
}
