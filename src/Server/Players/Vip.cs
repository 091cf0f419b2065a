using System.Xml.Linq;

namespace Server.Players;

/// <summary>VIP points come from stakes and purchases; each VIP level multiplies what is given away.</summary>
sealed class Vip(GameServer server)
{
    const long StakeOfOnePoint = 20_000;

    /// <summary>From this level on machines open some levels earlier.</summary>
    const int EarlyAccessFrom = 3, LevelsEarlier = 3;

    /// <summary>A level's points and factors.</summary>
    public sealed record Level(int Points, double HourlyBonus, double DailyBonus, double CashBack, double Purchase, double LevelUp, double Tournament);

    public static readonly Level[] Levels =
    [
        new(0, 1, 1, 1, 1, 1, 1),
        new(200, 1.1, 1.2, 1.2, 1.05, 1.1, 1.1),
        new(1000, 1.2, 1.5, 1.5, 1.1, 1.25, 1.2),
        new(5000, 1.4, 2, 2, 1.2, 1.5, 1.3),
        new(20_000, 1.7, 2.5, 2.5, 1.3, 2, 1.5),
        new(80_000, 2, 3, 3, 1.5, 2.5, 2),
        new(300_000, 3, 5, 4, 2, 3, 3),
    ];

    /// <summary>What grows within a level grows on the last one, too, up to here.</summary>
    static readonly Level s_end = Levels[^1] with { Points = 1_000_000, Purchase = 2.5, Tournament = 3.5 };

    /// <summary>Stakes that don't make a whole point yet.</summary>
    public sealed class Stakes
    {
        public long Rest;
    }

    public static int LevelOf(Account account) => Array.FindLastIndex(Levels, level => account.VipPoints >= level.Points);

    public static Level Of(Player player) => Levels[LevelOf(player.Account)];

    /// <summary>A factor that grows with the points, from what the first level brings on: up to that of the next one.</summary>
    public static double Grown(Account account, Func<Level, double> factor)
    {
        int number = LevelOf(account);
        Level level = Levels[number], next = number + 1 < Levels.Length ? Levels[number + 1] : s_end;
        double way = number == 0 ? 0 : Math.Min(1, (account.VipPoints - level.Points) / (double)(next.Points - level.Points));
        return factor(level) + (factor(next) - factor(level)) * way;
    }

    /// <summary>So many levels before others he may enter a machine.</summary>
    public static int HeadStartOf(Account account) => LevelOf(account) >= EarlyAccessFrom ? LevelsEarlier : 0;

    /// <summary>Adds points, and to the reply what they have led to. A promotion and the quest of the day may make more of them.</summary>
    public long Add(Request request, long points)
    {
        Account account = request.Player.Account;
        int before = LevelOf(account);
        points *= server.Desk<Commerce.Promotions>().Factor(request.Player, Commerce.Promotions.VipPoints)
            * (server.Desk<Quests>().DoublesVipPoints(request) ? 2 : 1);
        account.VipPoints += points;
        XElement news = request.Element("vipUp");
        long already = (long?)news.Attribute("vpAdd") ?? 0;
        news.SetAttributeValue("from", (int?)news.Attribute("from") ?? before);
        news.SetAttributeValue("vipid", LevelOf(account));
        news.SetAttributeValue("vpAdd", already + points);
        news.SetAttributeValue("vp", account.VipPoints);
        return points;
    }

    /// <summary>The reply that told these points may have been lost.</summary>
    public static void TellAgain(Request request, long points)
    {
        int level = LevelOf(request.Player.Account);
        request.Add("vipUp", ("from", level), ("vipid", level), ("vpAdd", points), ("vp", request.Player.Account.VipPoints));
    }

    [AddsTo(Shared.Spin)]
    void Count(Request request)
    {
        if (request.Spin is not { } spin)
            return;
        Stakes stakes = request.Player.Get<Stakes>();
        (long points, stakes.Rest) = Math.DivRem(stakes.Rest + spin.Bet, StakeOfOnePoint);
        if (points > 0)
            Add(request, points);
    }

    [AddsTo(Shared.Handshake)]
    void List(Request request)
    {
        Account account = request.Player.Account;
        request.Add("vipLvls", ("lvl", LevelOf(account)), ("vp", account.VipPoints)).With(Levels.Select((level, number) => Xml.Element("vipLvl",
            ("lvl", number),
            ("vp", level.Points),
            ("hourlyBonus", level.HourlyBonus),
            ("dailyBonus", level.DailyBonus),
            ("cashBack", level.CashBack),
            ("purchase", level.Purchase),
            ("lvlupBonus", level.LevelUp),
            ("tournamentPrize", level.Tournament),
            ("earlyAccess", number >= EarlyAccessFrom ? "yes" : "no"),
            ("hourlyCocktail", "yes"))));
    }
}
