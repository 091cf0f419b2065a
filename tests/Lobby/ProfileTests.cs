using Engine.Widgets;
using Game.Core;
using Game.Data.Players;
using Game.Lobby.Profile;
using Server.Players;

namespace Tests.Lobby;

public sealed class ProfileTests : IDisposable
{
    readonly LobbyRig m_lobby = new();

    public void Dispose() => m_lobby.Dispose();

    VipShowInfo_pre Window => m_lobby.Get<VipShowInfo_pre>();

    [Fact]
    public void A_picture_of_the_second_page_is_chosen_for_good()
    {
        m_lobby.Game.Show(EM_AlertStyle.VipShowInfo);
        Window.OnClickChangeIcon();
        Window.OnClickNextIcon();
        Window.OnClickIcon(3);
        Window.OnClickChangeIconClose();

        Assert.Equal("13", m_lobby.Last("updateAvatar").Form["avatar"]);
        Assert.Equal("13", m_lobby.Game.World.Settings.Text("PlayIconNum"));
        m_lobby.View.SyncMissionAndPay(false);
        m_lobby.Game.Player.Wait(1);
        Assert.Equal("13", m_lobby.Game.DB.m_LvDB.InfoAvatar);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_leaves_the_chooser_keeps_his_picture_and_the_window(bool byCross)
    {
        m_lobby.Game.Show(EM_AlertStyle.VipShowInfo);
        Window.OnClickChangeIcon();
        Window.OnClickIcon(3);
        if (byCross)
            m_lobby.Game.Player.Press("Chooser/Window/Close");
        else
            m_lobby.Game.Player.Back();
        m_lobby.Game.Player.UntilGone("CHOOSE YOUR PICTURE");
        Assert.Equal((0, false), (m_lobby.Count("updateAvatar"), Window.ChangeIconObj.ActiveSelf));
    }

    [Fact]
    public void The_pictures_follow_the_finger_page_by_page()
    {
        m_lobby.Game.Show(EM_AlertStyle.VipShowInfo);
        Window.OnClickChangeIcon();
        foreach ((float way, string page) in new[] { (-200f, "2/3"), (-200, "3/3"), (200, "2/3") })
        {
            m_lobby.Game.Player.Drag("Chooser/Window", new(way, 0));
            m_lobby.Game.Player.Until(page);
        }
    }

    [Fact]
    public void Closing_the_chooser_without_a_choice_asks_for_nothing()
    {
        m_lobby.Game.Show(EM_AlertStyle.VipShowInfo);
        Window.OnClickChangeIcon();
        Window.OnClickIcon(3);
        Window.OnClickNextIcon();
        Window.OnClickChangeIconClose();
        Assert.Equal(0, m_lobby.Count("updateAvatar"));
    }

    /// <summary>The account stays the one that he had as a guest.</summary>
    [Fact]
    public void Who_logs_in_with_Facebook_later_has_his_picture_from_there()
    {
        m_lobby.Game.Account.Facebook = "42";
        m_lobby.View.SyncMissionAndPay(false);
        m_lobby.Game.Player.Until(() => m_lobby.Game.DB.m_LvDB.InformationFBID == "42", () => "the server doesn't tell whose picture it is");
    }

    /// <summary>Whoever has had the coins for his first login may play on as a guest.</summary>
    [Theory]
    [InlineData(false, "50,000")]
    [InlineData(true, "Gifts")]
    public void Coins_for_a_login_with_Facebook_are_offered_once(bool hadThem, string text)
    {
        m_lobby.Game.OnServer!.Get<Greeting>().HasFacebookBonus = hadThem;
        m_lobby.Game.LogIn();
        m_lobby.Game.Player.Wait(1);
        m_lobby.Game.Show(EM_AlertStyle.VipShowInfo);
        Assert.Equal(text, Window.FBCoins.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_newcomers_welcome_tells_of_his_coins_from_Facebook_too(bool isNew)
    {
        m_lobby.Game.Account.Facebook = "42";
        m_lobby.Game.OnServer!.Get<Greeting>().Done = !isNew;
        m_lobby.Game.DB.m_VipDB.V_VipInfo.VipAddExp = "5";      // of the last level
        long before = m_lobby.Game.Account.Coins;
        m_lobby.Game.LogIn();
        m_lobby.Game.Player.Wait(1);
        Assert.Equal("0", m_lobby.Game.DB.m_VipDB.V_VipInfo.VipAddExp);
        Assert.Equal(before + Greeting.FacebookBonus(m_lobby.Game.OnServer!), m_lobby.Game.Account.Coins);
        Assert.Equal(isNew, m_lobby.Game.DB.m_LvDB.V_isNew);
        Assert.Equal(!isNew, m_lobby.Game.DB.m_LvDB.V_IsFBFirstLogin);
    }

    /// <summary>Purchases and tournaments are told as a range up to the next level, all other benefits as they are.</summary>
    [Theory]
    [InlineData("Label3_1", "1.4x")]
    [InlineData("Label3_4", "1.2~1.3x")]
    [InlineData("Label6_6", "3x +")]
    [InlineData("Label0_4", "1x")]
    public void The_table_tells_what_a_level_brings(string cell, string text)
    {
        m_lobby.Game.Show(EM_AlertStyle.VipShowInfo);
        Assert.Equal(text, m_lobby.Game.World.Find<Label>(cell)!.Text);
    }

    [Fact]
    public void Each_badge_pays_once()
    {
        LevelDB player = m_lobby.Game.DB.m_LvDB;
        player.BadgesBonusList = [new() { type = 1, lvl = 1, bonus = 1000 }, new() { type = 5, lvl = 2, bonus = 500 }];
        m_lobby.Game.Show(EM_AlertStyle.BadgeGet);
        Assert.Contains("High Leveler (LV1)", m_lobby.Game.Player.Texts);
        m_lobby.Game.Player.Press("ALL BADGES");
        m_lobby.Game.Player.Until(() => m_lobby.Game.World.Find("VipShowInfo(Clone)") != null, () => "the badges wait behind the reward");
        m_lobby.Game.Player.Back();
        m_lobby.Game.Player.Until(() => m_lobby.Game.World.Find("BadgeGet(Clone)")?.Active == true, () => "the reward doesn't return");
        m_lobby.Game.Player.Press("COLLECT");
        m_lobby.Game.Player.Until(() => !m_lobby.Game.Root.m_AlertMgr.F_IsHasAlert(), () => "it stays");
        Assert.Equal(5, Assert.Single(player.BadgesBonusList).type);
    }
}
