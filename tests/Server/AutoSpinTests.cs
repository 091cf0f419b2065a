using System.Xml.Linq;
using Server;
using Server.Cards;
using Server.Commerce;
using Server.Players;
using Tests.Rig;

namespace Tests.Server;

/// <summary>What the server keeps back while a player lets his machine spin by itself.</summary>
public sealed class AutoSpinTests : IDisposable
{
    const string NoWin = "1,2,3,4,5,6,7,8,9,10,1,2,3,4,5", FreeSpins = "13,2,3,13,5,6,13,8,9,10,1,2,3,4,5";

    static readonly string[] s_offers = ["ract", "premiuact", "boostme", "luckysticker", "highroller", "freeProp", "rate"];

    readonly string m_folder = Directory.CreateTempSubdirectory().FullName;
    GameServer m_server;
    DateTime m_now = new(2026, 7, 1, 18, 0, 0);

    public AutoSpinTests()
    {
        m_server = Start();
        Ask("getSlotDynamicInfo");
        (Account.Level, Account.Coins) = (9, 1_000_000_000);
        Account.Experience = Levels.Reached(9);
        m_now = m_now.AddDays(1);
    }

    public void Dispose()
    {
        m_server.Dispose();
        Directory.Delete(m_folder, recursive: true);
    }

    GameServer Start() => new(new()
    {
        Content = GameRig.Content, Packages = GameRig.Packages, Folder = m_folder, Clock = () => m_now, Random = new(2), TakesOrders = true,
    });

    Player Player => m_server.Players.Single();

    Account Account => Player.Account;

    XElement Ask(string action, params KeyValuePair<string, string>[] fields) =>
        XElement.Parse(m_server.Answer(action, [.. fields, new("uuid", "device"), new("id", "0")]));

    /// <summary>A spin and, when it has led to a new level, its news.</summary>
    XElement Spin(bool isAutomatic, string icons = NoWin)
    {
        m_now = m_now.AddSeconds(4);
        XElement reply = Ask("spin", new("sid", "1"), new("line", "25"), new("bet", "200"), new("auto", $"{isAutomatic}"), new("icons", icons));
        if (reply.Element("result")!.Attribute("isLvlUp") != null)
            reply.Add(Ask("getSlotLvlUp").Elements());
        return reply;
    }

    static int Cards(XElement reply) => reply.Elements("gainCard").Sum(pack => pack.Attribute("card")!.Value.Split(',').Length);

    static int Offers(XElement reply) =>
        s_offers.Count(name => reply.Element(name) != null) + reply.Elements("specialmall").Count(offer => (int)offer.Attribute("pop")! == 1);

    [Fact]
    public void Cards_and_offers_wait_until_automatic_spins_end()
    {
        for (int spin = 0; spin < 1500; spin++)
        {
            XElement reply = Spin(isAutomatic: true);
            Assert.Equal((0, 0), (Cards(reply), Offers(reply)));
            Assert.DoesNotContain(reply.Elements("player"), player => player.Attribute("mall") != null);
        }
        int owed = Player.Get<CardCollection>().Owed;
        Assert.True(owed > 24 && Account.Level == 20, "levels 10, 14 and 18 bring 8 each, and the spins some");

        m_server.Dispose();
        m_server = Start();
        XElement byHand = Spin(isAutomatic: false);
        Assert.Equal((owed, 1), (Cards(byHand), Offers(byHand)));
        Assert.Equal(owed, Player.Get<CardCollection>().Copies.Values.Sum());
        Assert.Equal((0, 0), (Player.Get<CardCollection>().Owed, Offers(Spin(isAutomatic: false))));

        Assert.Equal(0, m_server.Desk<Shop>().SaleFor(Player));
        Ask("getSlotDynamicInfo");
        Assert.Equal(1.5m, m_server.Desk<Shop>().SaleFor(Player));
    }

    [Fact]
    public void Nothing_that_is_owed_stands_before_the_total_of_free_spins()
    {
        Player.Get<CardCollection>().Owed = 7;
        XElement reply = Spin(isAutomatic: false, FreeSpins);
        for (; reply.Element("result")!.Attribute("free") is { Value: not "0" }; reply = Spin(isAutomatic: false))
            Assert.Equal((0, 0), (Cards(reply), Offers(reply)));
        Assert.Equal((0, 0), (Cards(reply), Offers(reply)));
        reply = Spin(isAutomatic: false);
        Assert.Equal((7, 1), (Cards(reply), Offers(reply)));
    }
}
