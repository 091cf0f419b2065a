using Engine;
using Game.Core;
using Game.Data;
using Game.Net;
using Tests.Rig;

namespace Tests.Net;

/// <summary>The game's side of the phone's services.</summary>
public sealed class PhoneTests : IDisposable
{
    readonly GameRig m_game = new();

    public PhoneTests() => m_game.LogIn();

    PhoneHelper Phone => m_game.Root.m_PhoneHelper;
    FBHelper Facebook => m_game.Root.m_FbHelper;

    public void Dispose() => m_game.Dispose();

    void LogInWithFacebook()
    {
        Facebook.FB_CallFBLogin((_, _) => { });
        m_game.Player.Press("LOG IN");
        m_game.Player.Wait(1);
    }

    [Fact]
    public void A_failed_look_at_the_version_doesnt_hold_the_lobby_back()
    {
        m_game.Reply("getVersion", Reply.Failed);
        Phone.F_GetVersion();
        Assert.True(Phone.CheckingVersion);
        m_game.Player.Wait(0.5f);
        Assert.False(Phone.CheckingVersion);
    }

    [Fact]
    public void The_server_learns_by_which_token_the_device_is_reached()
    {
        m_game.Player.Until(() => m_game.Root.m_WebHelper.IsIdle, () => "the questions have no end");
        Assert.Equal(m_game.DB.m_SDKCtrl.V_FireBaseHelper.RegistrationToken,
            m_game.Requests.Single(request => request.Action == "getGcmRegist").Form["regId"]);
    }

    /// <summary>Of two answers the older could come last, and with it an old balance.</summary>
    [Fact]
    public void A_greeting_lets_no_question_overtake_another()
    {
        m_game.Player.Until(() => m_game.Root.m_WebHelper.IsIdle, () => "the questions have no end");
        m_game.HoldBack("getVersion");
        Phone.F_GetVersion();
        m_game.DB.m_LvDB.AskBalance();
        Phone.F_CheckNewVersion();
        m_game.Player.Wait(1);
        Assert.DoesNotContain(m_game.Requests, request => request.Action == "getSlotClaim");
        m_game.LetGo("getVersion");
        m_game.Player.Until(() => m_game.Requests.Any(request => request.Action == "getSlotClaim"), () => "it is never asked");
    }

    [Fact]
    public void Campaigns_hear_of_an_install_once_and_of_each_start()
    {
        Assert.Equal(["Session tracked successfully!"], Heard());
        World.Current.Settings.Set("AttributionId", "");
        Assert.Equal(["Event tracked successfully!", "Attribution changed!", "Deferred deeplink reported!\nDeeplink URL is null!",
            "Session tracked successfully!"], Heard());

        List<string> Heard()
        {
            List<string> lines = [];
            void Note(string text, string trace, LogLevel level) => lines.Add(text);
            Log.Received += Note;
            m_game.DB.m_SDKCtrl.V_AdjustHelper.Init();
            Log.Received -= Note;
            lines.RemoveAll(line => !line.EndsWith('!'));
            return lines;
        }
    }

    [Fact]
    public void Earlier_questions_to_Facebook_take_no_time_from_later_ones()
    {
        LogInWithFacebook();
        var heard = new EventLog(m_game, EM_GAMEEVENT.GetFBFriendOK, EM_GAMEEVENT.GetFBFriendNotOK);
        for (int i = 0; i < 30; i++)
        {
            Facebook.FB_GetUserFriend();
            m_game.Player.Wait(0.5f);
        }
        Assert.Equal((30, 0), (heard.Count(EM_GAMEEVENT.GetFBFriendOK), heard.Count(EM_GAMEEVENT.GetFBFriendNotOK)));
    }

    [Fact]
    public void A_like_of_the_fan_page_is_thanked_for()
    {
        LogInWithFacebook();
        Facebook.F_CheckIsLike();
        m_game.Player.Wait(1);
        Assert.DoesNotContain(m_game.Requests, request => request.Action == "getPlayerFBLike");

        Phone.F_LikeUs();
        Facebook.F_CheckIsLike();
        m_game.Player.Until("THANK YOU!");
        Assert.Single(m_game.Requests, request => request.Action == "getPlayerFBLike");
    }

    [Fact]
    public void Coming_back_from_a_page_outside_ends_the_leave()
    {
        Phone.F_SupportUser();
        Startup.Pause(true);
        Assert.False(Phone.canReLoad);
        Startup.Pause(false);
        Assert.True(Phone.canReLoad);
    }

    /// <summary>Every button that leads out of the game shows something, and the way back is no reason to begin anew.</summary>
    [Fact]
    public void Pages_without_an_address_have_a_window()
    {
        foreach ((Action leave, string title) in new (Action, string)[]
            { (Phone.F_GotoPlayLike, "RATE US"), (Phone.F_LikeUs, "OUR FAN PAGE"), (Phone.F_SupportUser, "HELP"), (Phone.SendEmailJar, "WRITE TO US") })
        {
            leave();
            m_game.Player.Until(title);
            m_game.Player.Press("BACK TO THE GAME");
            m_game.Player.UntilGone(title, 1);
            Assert.True(Phone.canReLoad);
        }
    }

    /// <summary>An advertisement promises nothing.</summary>
    [Fact]
    public void An_ad_between_scenes_can_only_be_closed()
    {
        (Phone.interstitialUnitId, Phone.ClickAdType, long coins) = ("unit", PhoneHelper.AdType_lobbyinterstitial_17, m_game.Account.Coins);
        m_game.DB.m_SDKCtrl.ShowInterstitialVideo(false);
        m_game.Player.Until("ADVERTISEMENT");
        m_game.Player.Wait(5.5f);
        Assert.DoesNotContain(m_game.Player.Texts, text => text.Contains("COINS"));
        m_game.Player.Press("Done");
        m_game.Player.UntilGone("ADVERTISEMENT", 1);
        Assert.Equal(coins, m_game.Account.Coins);
    }

    [Fact]
    public void The_log_keeps_its_latest_lines_even_when_somebody_deletes_it()
    {
        string file = Path.Combine(m_game.World.DataFolder, "outLog.txt");
        for (int i = 0; i < 1000; i++)
        {
            if (i == 500)
                File.Delete(file);
            Log.Info($"line {i}\nand more");
            m_game.World.Step();
            Assert.InRange(File.ReadLines(file).Count(), 0, 710);
        }
        string[] lines = File.ReadAllLines(file);
        Assert.InRange(lines.Length, 350, 710);
        Assert.Equal("line 999", lines[^2]);
    }

    /// <summary>The server gets the latest lines of the log, once, and the game keeps none after that.</summary>
    [Fact]
    public void An_exception_is_reported()
    {
        string file = Path.Combine(m_game.World.DataFolder, "outLog.txt");
        m_game.Player.Wait(0.1f);
        Assert.True(File.Exists(file));
        m_game.World.Post(() => throw new InvalidOperationException("A wheel fell off"));
        m_game.Player.Until(() => m_game.Requests.Any(request => request.Action == "debug"), () => "nobody is told");
        m_game.Player.Wait(1);
        Assert.Contains("A wheel fell off", Uri.UnescapeDataString(m_game.Requests.Single(request => request.Action == "debug").Form["log"]));
        Assert.False(File.Exists(file));
        m_game.Forgive("A wheel fell off");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_video_is_paid_when_the_server_answers_and_closes_only_its_own_popup(bool isLate)
    {
        Phone.InitVungle("");
        (Phone.AdUnitId, m_game.DB.m_LvDB.V_AdCoins) = ("unit", "700");
        var heard = new EventLog(m_game, EM_GAMEEVENT.OnlyAddCoinAdmin2, EM_GAMEEVENT.AllAlertClosed);
        m_game.Show(EM_AlertStyle.MoneyNotEnoughAd, "1");

        Phone.AdUnitId = null;
        m_game.Root.OnMBEResultReceived("CLOSE_FINISHED");
        if (isLate)
        {
            Phone.GetVideo777InfoLate();
            m_game.Player.Wait(5);
            m_game.Player.Back();
            Assert.Empty(heard.Lines);
        }
        m_game.DB.m_BagDB.GetADCoins_CallBack("""<root><ad bonus="700" /></root>""", null);
        Phone.GetVideo777InfoLate();
        m_game.Player.Wait(0.1f);

        Assert.Equal(["OnlyAddCoinAdmin2 700 true", "AllAlertClosed"], heard.Lines);
    }

    [Fact]
    public void A_promotion_may_pay_billions()
    {
        long before = m_game.DB.m_LvDB.V_GetNowPoint;
        m_game.DB.m_LvDB.GoogleCoins_CallBack("""<root><result bonus="5000000000" /></root>""", null);
        m_game.Player.Until("*5,000,000,000*");
        m_game.Player.Back();
        m_game.Player.Wait(0.1f);
        Assert.Equal(before + 5_000_000_000, m_game.DB.m_LvDB.V_GetNowPoint);
    }
}
