using System.Xml.Linq;
using Server;
using Server.Events;
using Tests.Rig;

namespace Tests.Events;

/// <summary>The server's side of the events.</summary>
public sealed class CalendarTests
{
    readonly GameServer m_server;
    DateTime m_now = new(2026, 7, 1, 12, 0, 0);     // a Wednesday

    public CalendarTests()
    {
        m_server = new(new()
        {
            Content = GameRig.Content, Packages = GameRig.Packages, Clock = () => m_now, Random = new(1), Log = Assert.Fail, TakesOrders = true,
        });
        Ask("loading2");
    }

    Account Account => m_server.Players.Single().Account;

    XElement Ask(string action, params (string Name, object Value)[] fields) =>
        XElement.Parse(m_server.Answer(action, [new("uuid", "me"), .. fields.Select(field => KeyValuePair.Create(field.Name, $"{field.Value}"))]));

    [Theory]
    [InlineData(1, 0, "razizIveze")]
    [InlineData(1, 3, "razizIveze")]
    [InlineData(3, 1, "razizIveze vuderEzar")]
    [InlineData(4, 2, "vezazevOdevi vuderEzar")]
    [InlineData(4, 4, "santaGift scratchRich vuderEzar")]
    [InlineData(4, 6, "razizIveze vuderEzar")]
    public void One_board_always_runs(int level, int day, string running)
    {
        (Account.Level, m_now) = (level, m_now.AddDays(day));
        XElement lobby = Ask("getSlotDynamicInfo");
        string[] events = ["razizIveze", "vezazevOdevi", "santaGift", "scratchRich", "vuderEzar"];
        Assert.Equal(running, string.Join(' ', events.Where(name => lobby.Element(name)?.Attribute("http") != null)));
    }

    [Theory]
    [InlineData(0, "razizIveze", 0, "raziziveze1")]
    [InlineData(6, "razizIveze", 1, "raziziveze2")]
    [InlineData(10, "santaGift", 1, "thanksgivingday2")]
    [InlineData(12, "razizIveze", 0, "raziziveze1")]
    public void Every_other_time_a_board_wears_its_second_theme(int day, string running, int theme, string module)
    {
        (Account.Level, m_now) = (2, m_now.AddDays(day));
        XElement board = Ask("getSlotDynamicInfo").Element(running)!;
        Assert.Equal((theme, $"{module}.ab"), ((int)board.Attribute("type")!, board.Attribute("http")!.Value.Split('/')[^1]));
    }

    [Fact]
    public void Spins_earn_tokens_up_to_the_cap()
    {
        (Account.Level, Account.Coins) = (2, 100_000_000);
        Ask("getSlotDynamicInfo");
        int[] dice = [.. Enumerable.Range(0, 1000)
            .Select(_ => (int)Ask("spin", ("sid", 3), ("line", 20), ("bet", 500)).Element("beachProgress")!.Attribute("diceCount")!)];
        Assert.Equal([6, 12, 18, 20], dice.Distinct());
    }

    [Theory]
    [InlineData("pairs", "getMatchReward", 0)]
    [InlineData("pairs", "santaPick", 0)]
    [InlineData("gifts", "razizIveze", 0)]
    [InlineData("trip", "tripBonus", 0)]
    public void What_is_not_due_is_refused(string running, string action, int index)
    {
        Ask("rehearse", ("event", running));
        Ask("getSlotDynamicInfo");
        Ask("flipCard", ("index", 0));
        long coins = Account.Coins;
        Assert.NotNull(Ask(action, ("index", index)).Element("error"));
        Assert.Equal(coins, Account.Coins);
    }

    [Fact]
    public void A_stage_done_before_the_week_ends_is_paid_into_the_inbox()
    {
        Ask("rehearse", ("event", "trip"));
        Ask("getSlotDynamicInfo");
        Voyage voyage = m_server.Players.Single().Get<Voyage>();
        (voyage.Factor, voyage.Progress) = (2, [1000, 1000, 1_000_000]);
        m_now = m_now.AddDays(7);
        Account.Level = 3;
        Ask("getSlotDynamicInfo");
        Assert.Contains(Ask("getGiftList").Elements("bag"), gift => (string?)gift.Attribute("coins") == "30000");
    }

    [Fact]
    public void The_big_gift_pays_what_it_has_promised_also_after_a_new_level()
    {
        Ask("rehearse", ("event", "gifts"));
        long promised = (long)Ask("getSlotDynamicInfo").Element("santaGift")!.Attribute("stepBonus")!;
        Account.Level = 20;
        string prize = Enumerable.Range(0, 4).Select(gift => (string)Ask("santaPick", ("index", gift)).Element("result")!.Attribute("pickRes")!)
            .First(result => result.StartsWith('3'));
        Assert.Equal($"3-{promised}", prize);
    }
}
