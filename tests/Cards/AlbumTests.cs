using Game.Cards;
using Game.Core;
using Server.Cards;
using Tests.Events;
using Tests.Rig;

namespace Tests.Cards;

/// <summary>The album of a player who has all of the first theme, a wild card and some spares.</summary>
public sealed class AlbumTests : IDisposable
{
    const string Plus = "Body/Trade/Add";

    readonly EventRig m_rig = new("album");

    public void Dispose() => m_rig.Dispose();

    CardCollection Cards => m_rig.OnServer.Get<CardCollection>();

    void Press(params string[] things) => m_rig.Press(things);

    void OpenAlbum()
    {
        Assert.True(m_rig.Get<AmazingCards_Enter_pre>().EnterObj.Active);
        m_rig.Tap("Cards", "OnClickEnter");
        m_rig.Player.Until("COLLECTED");
    }

    void Own(params (int Card, int Copies)[] cards)
    {
        Cards.Copies = cards.ToDictionary();
        Cards.Spins.Clear();
    }

    [Fact]
    public void The_back_key_asks_nothing_while_the_album_opens()
    {
        m_rig.Tap("Cards", "OnClickEnter");
        m_rig.Player.Until(() =>
        {
            m_rig.Player.Back();
            return m_rig.Game.Root.m_AlertMgr.FrontPopup != null;
        }, () => "the album doesn't open");
        Assert.Equal("AmazingCards_Main(Clone)", m_rig.Game.Root.m_AlertMgr.FrontPopup!.Name);
    }

    [Fact]
    public void It_opens_from_a_slow_disk_too()
    {
        using var disk = new ManualResetEventSlim();
        m_rig.Game.World.WorksAside = true;
        m_rig.Game.World.Aside(disk.Wait);
        m_rig.Tap("Cards", "OnClickEnter");
        m_rig.Player.Wait(8);
        disk.Set();
        m_rig.Game.World.FinishAside();
        m_rig.Player.Until("COLLECTED");
    }

    [Fact]
    public void Complete_themes_and_the_season_are_paid_once_each()
    {
        Own([.. Enumerable.Range(0, 150).Select(card => ((card / 10 + 1) * 100 + card % 10 + 1, 1))]);
        Cards.PaidThemes = [.. Enumerable.Range(3, 13)];
        long coins = m_rig.Game.Account.Coins;
        m_rig.Tap("Cards", "OnClickEnter");
        m_rig.Player.Until("SEASON COMPLETE!");
        Press("COLLECT", "OPEN", "Theme14");
        m_rig.Player.Until("150,000");
        Press("COLLECT");
        m_rig.Player.Until("Pirate Bay");
        Press("COLLECT");
        m_rig.Player.Until("Empress");
        Assert.True(m_rig.Player.Sees("You have won its prize"));       // what it was isn't known any more
        Assert.False(m_rig.Player.Sees("ThemeCards/Right"));

        Press("ThemeCards/Left", "BACK", "BACK");
        m_rig.Player.Until("150/150");
        m_rig.Player.Back();
        m_rig.Reach("Scence");
        Assert.Equal(coins + 10_350_000, m_rig.Game.Account.Coins);
        m_rig.AssertCoinsAgree();
    }

    [Fact]
    public void A_season_is_followed_by_the_next_and_stays_open()
    {
        Own((101, 11));
        Cards.HasSeasonPrize = true;
        AmazingCards_Enter_pre entrance = m_rig.Game.World.Find("Cards")!.Get<AmazingCards_Enter_pre>()!;
        entrance.HandleEventMsg(EM_GAMEEVENT.AmazingCardRefresh, null, null);
        m_rig.Player.Until(() => Cards.Season == 2, () => "the season stays");
        m_rig.Player.Until(() => !entrance.EnterObj.Active, () => "the new season's pictures aren't fetched");
        m_rig.Player.Until(() => entrance.EnterObj.Active, () => "the album stays closed");
        Cards.Copies[10101] = 1;
        OpenAlbum();
        m_rig.Player.Until("1/150");
        Press("OPEN");
        m_rig.Player.Until("Fairy Wood");
        Press("BACK", "Season1", "OPEN", "Theme0");
        m_rig.Player.Until("+10");

        Press("Trader/Go", "Tier1/Go", Plus);       // of the first season, as the second has nothing to spare
        m_rig.Player.Back();
        m_rig.Player.Until("WIN UP TO");
        m_rig.Player.Back();
        m_rig.Player.Until("+10");
    }

    [Fact]
    public void An_older_season_can_still_be_won()
    {
        Own([.. Enumerable.Range(0, 150).Select(card => ((card / 10 + 1) * 100 + card % 10 + 1, 1))]);
        Cards.PaidThemes = [.. Enumerable.Range(1, 15)];
        Cards.SeasonSince = m_rig.Game.Server.Now.AddDays(-29);
        m_rig.Game.World.Find("Cards")!.Get<AmazingCards_Enter_pre>()!.HandleEventMsg(EM_GAMEEVENT.AmazingCardRefresh, null, null);
        m_rig.Player.Until(() => Cards.Season == 2, () => "the season stays");
        long coins = m_rig.Game.Account.Coins;
        var form = new Dictionary<string, string> { ["uuid"] = m_rig.Game.Root.m_PhoneHelper.F_GetUUID() };
        Assert.Contains("""<seasonBonus bonus="10000000" season="1" />""", m_rig.Game.Answer("amazingCards", form));
        Assert.DoesNotContain("seasonBonus", m_rig.Game.Answer("amazingCards", form));
        Assert.Equal(coins + 10_000_000, m_rig.Game.Account.Coins);
    }

    [Fact]
    public void Back_leads_out_the_way_the_player_came()
    {
        Own((201, 4));
        OpenAlbum();
        Press("OPEN", "Theme1");
        m_rig.Player.Until("+3");
        Press("Anchor", "Detail/Right");
        m_rig.Player.Until("2/10");
        m_rig.Player.Back();
        Press("Info", "Guide/Right");
        m_rig.Player.Until("2/5");
        foreach (string page in (string[])["Anchor", "Blast Off", "COLLECTED"])
        {
            m_rig.Player.Back();
            m_rig.Player.Until(page);
        }
    }

    [Fact]
    public void The_trade_machine_takes_spares_and_then_rests()
    {
        Own((101, 5), (110, 2), (209, 1));      // four spares of one star, and a super card of three that counts twice
        OpenAlbum();
        Press("TRADE");
        m_rig.Player.Until("Tier1/Go");
        Assert.False(m_rig.Player.Sees("Tier2/Go"));
        Press("Tier1/Go", $"1/{Plus}", $"0/{Plus}", $"0/{Plus}", $"0/{Plus}");
        m_rig.Player.Until("9/10");
        Assert.False(m_rig.Player.Sees("TRADE"));
        Press($"0/{Plus}", "TRADE", "SPIN");
        m_rig.Player.Until("GOOD TRADE!", 12);
        Assert.Equal("1-1-10-3-3-1,1-1-1-1-1-4", m_rig.Game.Requests.Last(request => request.Action == "changeMachineBonus").Form["card"]);

        Press("COLLECT");
        m_rig.Player.Wait(8);
        Again.Until(() => m_rig.Player.Sees("COLLECTED"), () =>
        {
            m_rig.PressAny("COLLECT", "OK", "LATER");       // a pack may have come with the coins
            m_rig.Player.Wait(2);
        });
        Assert.Contains(m_rig.Player.Texts, text => text.StartsWith("01:59:"));
        m_rig.AssertCoinsAgree();
    }

    [Theory]
    [InlineData("1-1-1-1-1-10", 1)]
    [InlineData("1-1-1-1-1-9,1-1-1-1-1-9", 1)]
    [InlineData("1-1-1-1-5-9", 1)]
    [InlineData("1-1-10-3-3-2,1-1-1-1-1--1", 4)]
    public void The_server_trades_only_what_the_player_can_spare(string cards, int tier)
    {
        Own((101, 10), (110, 3));
        Dictionary<string, string> form = new(m_rig.Game.Requests.Last(request => request.Action == "rehearse").Form)
        {
            ["card"] = cards, ["changeId"] = $"{tier}",
        };
        Assert.Contains("<error", m_rig.Game.Answer("changeMachineBonus", form));
        Assert.Equal(10, Cards.Copies[101]);
    }

    [Fact]
    public void A_wild_card_becomes_a_card_that_its_kind_allows()
    {
        Own();
        OpenAlbum();
        Press("OPEN", "Wild1");
        m_rig.Player.Until("WILD CARD");
        Assert.Contains(m_rig.Game.World.Sounds.Playing, sound => sound is { IsPlaying: true, Clip.Name: "ChangeWildClip" });
        Press("Choice/Right", "Treasure Chest");
        m_rig.Player.Wait(1);
        Assert.False(m_rig.Player.Sees("TAKE IT"));
        Press("Swords", "TAKE IT");
        m_rig.Player.Until("You won 1 Dazozuz Card!");
        Assert.Equal([203], Cards.Copies.Keys);
        Assert.Empty(Cards.Wilds);
    }

    [Fact]
    public void A_lost_connection_is_told_once_and_the_wild_card_can_be_used_when_it_is_back()
    {
        Own();
        OpenAlbum();
        Press("OPEN", "Wild1");
        m_rig.Player.Until("1/15");
        m_rig.Fail("wildChange");
        Press("Choice/Right", "OK");
        m_rig.Player.Wait(2);
        Assert.True(m_rig.Player.Sees("1/15") && !m_rig.Player.Sees("CONNECTION LOST"));
        m_rig.Game.Restore("wildChange");
        Press("Choice/Right", "Swords", "TAKE IT");
        m_rig.Player.Until("You won 1 Dazozuz Card!");
    }

    [Theory]
    [InlineData(30)]
    [InlineData(-20)]       // by the server's clock: the game still shows it
    public void A_wild_card_whose_window_was_opened_in_time_is_taken_after_it(int left)
    {
        Own();
        OpenAlbum();
        Press("OPEN");
        Cards.Wilds = [Cards.Wilds[0] with { Until = m_rig.Game.Server.Now.AddSeconds(left) }];
        Press("Wild1");
        m_rig.Player.Until("00:00:00", 40);
        m_rig.Player.Wait(5);
        Press("Choice/Right", "Swords", "TAKE IT");
        m_rig.Player.Until("You won 1 Dazozuz Card!");
        Assert.Equal([203], Cards.Copies.Keys);
        Assert.Null(Cards.Open);
    }

    [Fact]
    public void Who_collects_a_wild_card_is_asked_whether_he_uses_it_now()
    {
        m_rig.Game.DB.m_LvDB.AmazingCard_CardBox_CallBack(
            """<root><gainCard showType="1" card="1-0-1-1-0-1-1" wildTime="1,1-5000" /></root>""", null, false);
        m_rig.Game.Show(EM_AlertStyle.AmazingCards_CardBox);
        Press("COLLECT", "USE NOW");
        m_rig.Player.Until("Choose the card that you want");
    }

    [Fact]
    public void A_super_card_spins_again_until_its_wheel_is_done()
    {
        Own((310, 1));
        Cards.Spins[3] = 1;
        long coins = m_rig.Game.DB.m_LvDB.V_GetNowPoint;
        int stop = 2;
        m_rig.Game.Reply("superCardBonus", _ => $"""<root><result options="5,1,2,3,4,1" pos="{stop--}" bonus="700" /></root>""");
        OpenAlbum();
        Press("OPEN", "Theme2", "Hot Sevens");
        foreach (int segment in (int[])[2, 1])
        {
            Press("SPIN");
            m_rig.Player.Until("YOU WIN!", 12);
            Assert.Equal(segment, m_rig.Get<Game.Wheels.FortuneWheel>().Pointed);
            Press("COLLECT");
        }
        m_rig.Player.Until("COLLECTED");
        m_rig.Player.Wait(8);
        Assert.Equal(coins + 1400, m_rig.Game.DB.m_LvDB.V_GetNowPoint);

        IReadOnlyDictionary<string, string> spin = m_rig.Game.Requests.Last(sent => sent.Action == "superCardBonus").Form;
        Assert.Contains(Enumerable.Range(0, 20), _ => m_rig.Game.Answer("superCardBonus", spin).Contains("<error"));      // the server's own wheel ends, too
    }

    [Fact]
    public void A_pack_shows_its_cards_in_the_lobby_and_leads_to_the_album()
    {
        foreach (string news in (string[])["""<gainCard showType="2" card="1-1-1-1-1-1-1" superPro="3-5-100" />""",
            """<gainCard showType="2" cardBag="2" card="1-2-10-3-3-1-0" />""", "<player />"])
            m_rig.Game.DB.m_LvDB.AmazingCard_CardBox_CallBack($"<root>{news}</root>", null, false);
        m_rig.Game.Show(EM_AlertStyle.AmazingCards_CardBox, "from purchasing");
        m_rig.Player.Until("A super pack from purchasing");
        m_rig.Player.Until("You won 2 Dazozuz Cards from purchasing!");
        m_rig.Player.Until("Captain");
        Press("Ways/Buttons/Collect");
        m_rig.Player.Until("3/5");
        Press("OK");
        m_rig.Player.Until("COLLECTED");
        Assert.Empty(m_rig.Game.DB.m_LvDB.AmazingCards_CardBox_card);
    }
}
