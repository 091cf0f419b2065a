using System.Xml.Linq;
using Server;
using Server.Commerce;
using Server.Events;
using Server.Machines;
using Server.Players;
using Tests.Rig;

namespace Tests.Server;

/// <summary>The others whom a player meets do what players do.</summary>
public sealed class PeopleTests
{
    DateTime m_now = new(2026, 7, 6, 20, 0, 0);       // a Monday

    readonly GameServer m_server;

    public PeopleTests()
    {
        m_server = Open();
        Lobby();
        Player.Account.Level = 30;
    }

    GameServer Open() => new(new() { Content = GameRig.Content, Packages = GameRig.Packages, Clock = () => m_now, Random = new(1), TakesOrders = true });

    Player Player => m_server.Players.Single();

    XElement Ask(string action, params KeyValuePair<string, string>[] fields) => Ask(m_server, action, fields);

    static XElement Ask(GameServer server, string action, params KeyValuePair<string, string>[] fields) =>
        XElement.Parse(server.Answer(action, [.. fields, new("uuid", "device"), new("id", "0")]));

    XElement Lobby() => Ask("getSlotDynamicInfo");

    [Theory]
    [InlineData(1)]
    [InlineData(400)]
    public void Jackpots_are_won_whether_anybody_looks_or_not(int days)
    {
        DateTime end = m_now.AddDays(days);
        GameServer asked = Open(), left = Open();
        Ask(left, "getJackpot");
        for (; m_now < end; m_now = m_now.AddHours(days))
            Ask(asked, "getJackpot");
        m_now = end;
        string pools = $"{Ask(left, "getJackpot")}";
        Assert.Equal($"{Ask(asked, "getJackpot")}", pools);
        Assert.InRange(XElement.Parse(pools).Elements("notice").Count(), 0, 5);
    }

    [Fact]
    public void Rivals_pass_each_other_and_each_machine_has_its_own()
    {
        var leaders = new HashSet<string>();
        string[] here = [], there = [];
        for (int second = 0; second < 600; second += 30, m_now = m_now.AddSeconds(30))
        {
            (here, there) = (Rivals(1), Rivals(2));
            leaders.Add(here[0]);
        }
        Assert.True(leaders.Count > 2, "the first one stays the first");
        Assert.NotEqual(here.Order(), there.Order());
        int evening = Count();
        m_now = m_now.Date.AddDays(1).AddHours(4);
        Assert.InRange(Count(), 10, evening / 2);

        XElement Tournament(int machine) => Ask("spinr", new KeyValuePair<string, string>("sid", $"{machine}")).Element("tournament")!;
        string[] Rivals(int machine) => [.. Tournament(machine).Attribute("winplayers")!.Value.Split('|').Select(rival => rival.Split(',')[4])];
        int Count() => (int)Tournament(1).Attribute("players")!;
    }

    [Fact]
    public void Friends_reach_new_levels()
    {
        int[] before = Levels();
        m_now = m_now.AddDays(30);
        Assert.All(before.Zip(Levels()), friend => Assert.InRange(friend.Second, friend.First + 1, 120));

        int[] Levels() => [.. Ask("getFriendsList").Elements("player").Select(friend => (int)friend.Attribute("lvl")!)];
    }

    [Fact]
    public void A_great_win_of_others_stays_as_it_is()
    {
        m_now = m_now.AddDays(3);
        string[] before = Scores();
        m_now = m_now.AddMinutes(5);
        Assert.InRange(Scores().Except(before).Count(), 0, 3);

        string[] Scores() => [.. Ask("ranking", new KeyValuePair<string, string>("type", $"{Boards.BigWin}")).Element("week")!.Elements()
            .Select(line => $"{line.Attribute("p_name")!.Value} {line.Attribute("score")!.Value}")];
    }

    /// <summary>Nobody has more points than who has chosen the hardest everywhere, but somebody may have had them before.</summary>
    [Fact]
    public void The_hardest_voyage_wins_in_most_weeks_but_not_in_all()
    {
        var places = new List<int>();
        m_now = m_now.AddDays(2);
        for (int week = 0; week < 30; week++, m_now = m_now.AddDays(4))
        {
            Voyage voyage = m_server.Desk<Trip>().Of(Player)!;
            voyage.Love = Enumerable.Range(0, voyage.Machines.Count).Sum(stage => Voyage.LoveOf(stage, Voyage.Factors[^1])) + Voyage.FinalLove;
            Player.Get<TripRanking.LastLove>().Won = m_now;
            int place = Place();
            m_now = m_now.AddDays(3);
            Assert.Equal(place, Place());       // who comes later stands below
            places.Add(place);
        }
        Assert.InRange(places.Count(place => place == 1), 15, 29);

        int Place() => (int)Ask("tripRank").Element("m")!.Attribute("rank")!;
    }

    [Fact]
    public void A_stake_helps_the_team_as_much_on_every_level()
    {
        Player.Get<Statistics.Counts>().Spins = 100;
        Again.Until(() => Lobby().Element("vsBattle") != null, () => m_now = m_now.AddDays(1));
        Ask("chooseVsTeam", new KeyValuePair<string, string>("teamId", "1"));
        Assert.All([5, 30, 90], level => Assert.InRange(Helps(level), 2000, 5000));

        long Helps(int level)
        {
            Player.Account.Level = level;
            long before = Player.Get<Battles.BattleSide>().Stake;
            Ask("spin", new("sid", "1"), new("line", "25"), new("bet", $"{Levels.UsualBet(level)}"));
            return Player.Get<Battles.BattleSide>().Stake - before;
        }
    }

    [Fact]
    public void The_two_gifts_of_a_day_come_from_two_friends()
    {
        for (int day = 0; day < 15; day++)
        {
            m_now = m_now.AddDays(1);
            List<Inbox.Gift> gifts = Player.Get<Inbox.Box>().Gifts;
            gifts.Clear();
            Lobby();
            Assert.Equal(2, gifts.Where(gift => gift.Text.EndsWith("a gift!")).DistinctBy(gift => gift.From).Count());
        }
    }
}
