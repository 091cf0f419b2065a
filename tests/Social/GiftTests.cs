using Engine;
using Engine.Scripting;
using Game.Core;
using Game.Lobby;
using Game.Net.StandIns;
using Server.Commerce;
using Tests.Lobby;
using Tests.Rig;

namespace Tests.Social;

public sealed class GiftTests : IDisposable
{
    readonly LobbyRig m_lobby = new();

    GameRig Game => m_lobby.Game;
    Pilot Player => Game.Player;

    public void Dispose() => m_lobby.Dispose();

    void Open(EM_AlertStyle popup, string parameter = "")
    {
        Game.Show(popup, parameter);
        Player.Wait(1);
    }

    void LogInWithFacebook()
    {
        SandboxFacebook.LogIn(() => { });
        Player.Press("LOG IN");
        Game.DB.m_LvDB.V_IsFbLogin = true;
    }

    [Fact]
    public void A_gift_is_collected_and_leaves_the_list()
    {
        Open(EM_AlertStyle.GiftSystem);
        Assert.True(Player.Sees("bag_FC") && Player.Sees("bag_0"));
        Assert.Equal(0, m_lobby.Count("friends"));

        Node row = Game.World.Find("bag_0")!;
        Player.Press("bag_0/Collect");
        Player.Until(() => row.X > 900, () => "it doesn't slide out");
        Player.UntilGone("bag_0");
        Assert.Equal((1_015_000, 1_015_000), (Game.Account.Coins, Game.DB.m_LvDB.V_GetNowPoint));
    }

    [Fact]
    public void A_gift_pays_what_its_row_names_also_when_the_promotion_is_over()
    {
        Game.Server.Desk<Promotions>().Start(Game.Server.Players.Single(), Promotions.Gifts);
        Open(EM_AlertStyle.GiftSystem);
        Func<DateTime> clock = Game.World.WallClock;
        Game.World.WallClock = () => clock().AddMinutes(16);
        Player.Press("bag_0/Collect");
        Player.UntilGone("bag_0");
        Assert.Equal(1_030_000, Game.Account.Coins);
    }

    [Fact]
    public void A_request_can_be_declined_and_an_unknown_kind_has_no_button()
    {
        Game.Reply("getGiftList", """
            <root><bag bid="5" type="7" aid="0" btn="Sure" btn2="No thanks" /><bag bid="6" type="15" aid="0" btn="odd" />
            <pay pid="coins.199" value="5000" price="1.99" vippo="20" leftTime="3661" /></root>
            """);
        Game.Show(EM_AlertStyle.GiftSystem);
        Player.Until("01:01:00");
        Assert.False(Player.Sees("ODD"));
        Player.Press("No thanks");
        Player.Wait(0.1f);
        Assert.Equal(("5", "1"), (m_lobby.Last("getCollectGift").Form["bid"], m_lobby.Last("getCollectGift").Form["op"]));
    }

    [Fact]
    public void A_gift_that_cannot_be_fetched_stays_and_can_be_collected_again()
    {
        Game.Reply("getGiftList", """<root><bag bid="5" type="7" aid="0" btn="Sure" btn2="No thanks" /></root>""");
        Game.Reply("getCollectGift", "<root></root>");
        Game.Show(EM_AlertStyle.GiftSystem);
        for (int i = 0; i < 2; i++)
        {
            Player.Press("No thanks");
            Player.Until("CONNECTION LOST");
            Player.Press("OK");
        }
        Assert.Equal(2, Game.Requests.Count(request => request.Action == "getCollectGift"));
    }

    [Fact]
    public void Gifts_of_friends_that_nobody_collects_dont_pile_up()
    {
        Inbox.Box box = Game.Server.Players.Single().Get<Inbox.Box>();
        Func<DateTime> clock = Game.World.WallClock;
        int day = 0;
        Game.World.WallClock = () => clock().AddDays(day);
        for (; day < 30; day++)
            Game.Answer("getGiftList", m_lobby.Last("getSlotDynamicInfo").Form);
        Assert.Equal(20, box.Gifts.Count(gift => gift is { Coins: > 0, FacebookId: not "0" }));
        box.Gifts.Clear();
        Game.Answer("getGiftList", m_lobby.Last("getSlotDynamicInfo").Form);
        Assert.NotEmpty(box.Gifts);
    }

    [Fact]
    public void An_accepted_request_makes_a_friend()
    {
        Game.Account.Level = 3;
        Game.Server.Players.Single().Get<global::Server.Commerce.Inbox.Box>().FriendsDay = default;     // a new day
        int CountFriends() => Game.Answer("friends", m_lobby.Last("getGiftList").Form).Split("<player ").Length;

        Open(EM_AlertStyle.GiftSystem);
        int before = CountFriends();
        Player.Press("ACCEPT");
        Player.UntilGone("ACCEPT");
        Assert.Equal(before + 1, CountFriends());
    }

    [Fact]
    public void No_more_friends_are_chosen_than_there_are_gifts_left()
    {
        LogInWithFacebook();
        string friends =
            string.Concat("ABCD".Select(name => $"""<player id="{name}" aid="0" acc="Friend {name}" isSend="{(name == 'A' ? "true" : "false")}" />"""));
        Game.Reply("friends", $"""<root><friends all="5" has="3">{friends}</friends><gift gid="9" /></root>""");
        Open(EM_AlertStyle.GiftSystem, "1");
        m_lobby.Send(EM_GAMEEVENT.GetSendGiftsOK);      // a second list doesn't double the first
        Player.Press("CHOOSE FRIENDS");

        Player.Press("Invite_3/Add");       // one too many
        Player.Press("Invite_1/Yes");
        Assert.False(Player.Sees("All/Mark"));
        Player.Press("Invite_3/Add");
        Assert.True(Player.Sees("All/Mark"));
        Player.Press("SEND GIFTS");
        Player.Until("*on their way*");
        Assert.Equal(("C,D", "9"), (m_lobby.Last("getSendGift").Form["friend"], m_lobby.Last("getSendGift").Form["gid"]));

        Player.Press("OK");
        Player.Until("SEND GIFTS");
    }

    [Fact]
    public void A_message_leaves_the_tab_open_that_the_player_has_chosen()
    {
        LogInWithFacebook();
        Open(EM_AlertStyle.GiftSystem);
        Player.Press("SEND");
        Game.Reply("getSendGift", "<root></root>");
        Player.Press("SEND GIFTS");
        Player.Until("CONNECTION LOST");
        Player.Press("OK");
        Player.Until("CHOOSE FRIENDS");
    }

    [Fact]
    public void News_count_as_read_once_their_tab_has_shown()
    {
        Open(EM_AlertStyle.GiftSystem);
        Assert.True(Player.Sees("Unread"));
        Player.Press("NEWS");
        Player.Until("Welcome aboard!");
        Assert.False(Player.Sees("Unread") || Game.DB.m_SettingDB.F_IsHasNewsInToday());
    }

    [Fact]
    public void Invitations_go_to_the_friends_who_stay_chosen()
    {
        LogInWithFacebook();
        Open(EM_AlertStyle.InviteSystem);
        Player.Until("Marina Bell");
        Player.Press("INVITE FRIENDS");
        Player.Press("Invite_1/Yes");
        Player.Press("Select all");     // all again
        Player.Press("Select all");
        Player.Press("Invite_1/Add");
        Player.Press("Invite_0/Add");
        Player.Press("INVITE");
        Player.Until("*on their way*");
        Player.Until(() => m_lobby.Count("getInviteFriend") > 0, () => "the server isn't told");
        Assert.Equal("700501,700500", m_lobby.Last("getInviteFriend").Form["invite"]);
        Assert.Contains("Thank you for inviting", Game.Answer("getGiftList", m_lobby.Last("getInviteFriend").Form));
        Player.Back();
        Player.UntilGone("*on their way*");
    }

    [Fact]
    public void The_bonus_of_a_post_is_paid_once()
    {
        Game.Root.m_PhoneHelper.F_LikeUs();
        Player.Press("BACK TO THE GAME");
        Player.Until("$15,000");
        Player.Press("Offer/Btn_Facebook");
        Player.Wait(2);
        Assert.False(m_lobby.Get<ScenceAddCoins_pre>().IsSmall, "the balance makes way for a window that has gone");
        Player.Until("1,015,000");
        Player.Until(() => !Game.Root.m_AlertMgr.F_IsHasAlert(), () => "the popup stays");

        Game.Root.m_PhoneHelper.F_LikeUs();
        Player.Press("BACK TO THE GAME");
        Player.Until("You have this gift already*");
        Assert.Equal(1_015_000, Game.Account.Coins);
    }
}
