using System.Globalization;
using System.Text;
using System.Xml.Linq;

namespace Server.Players;

/// <summary>Experience is what a player has staked. It leads to levels, and levels open higher bets and machines.</summary>
public sealed class Levels(GameServer server)
{
    public const int TasksFrom = 3, TournamentsFrom = 4;
    const int VipPointsOfLevel = 5, LongestName = 20;

    /// <summary>So many units of a stake count.</summary>
    const int MostUnits = 16;

    static readonly (long Bet, int Level)[] s_bets =
    [
        (10, 1), (20, 1), (50, 1), (100, 1), (200, 1), (500, 1), (1000, 5), (2000, 10), (5000, 20), (10_000, 30), (20_000, 40), (50_000, 50), (100_000, 60),
    ];

    /// <summary>Lines of most machines.</summary>
    const int UsualLines = 25;

    /// <summary>All experience that a level takes: twelve spins at the usual bet for the first, and two more for each that follows.</summary>
    public static decimal Reached(int level)
    {
        decimal experience = 0;
        for (int each = 1; each < level; each++)
            experience += (10 + 2 * each) * UsualLines * UsualBet(each);
        return experience;
    }

    /// <summary>What reaching a level pays: the price of some spins.</summary>
    static long BonusAt(int level) => 3 * UsualLines * UsualBet(level);

    /// <summary>The VIP level makes more of it; as the game reckons.</summary>
    static long WithVip(Player player, long bonus) => (long)((float)bonus * (float)Vip.Of(player).LevelUp);

    /// <summary>Bets for each line.</summary>
    public static IEnumerable<long> Bets(int level) => s_bets.Where(bet => bet.Level <= level).Select(bet => bet.Bet);

    /// <summary>The bet that a machine begins with.</summary>
    public static long UsualBet(int level) => Bets(level).Last(bet => 5 * bet <= Purse.UnitAt(level));

    /// <summary>What a stake is worth for levels and teams. The highest ones help more, but decide nothing at once.</summary>
    public static long Counted(Player player, long stake) => Math.Min(stake, MostUnits * player.Unit());

    /// <summary>A name stands in the others' lists and news: it must hold none of their signs, and be no longer than there is room.</summary>
    static string Plain(string name) => string.Concat(name.EnumerateRunes().Take(LongestName).Select(sign => IsSpecial(sign) ? " " : $"{sign}")).Trim();

    static bool IsSpecial(Rune sign) => ",|[]".Contains($"{sign}") || Rune.GetUnicodeCategory(sign)
        is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator;

    [AddsTo(Shared.Handshake)]
    void Introduce(Request request)
    {
        Account account = request.Player.Account;
        Greeting greeting = request.Player.Get<Greeting>();
        bool isNew = !greeting.Done, isFacebook = account.Facebook != "" && !greeting.HasFacebookBonus;
        greeting.HasFacebookBonus |= isFacebook;
        account.Experience = Math.Max(account.Experience, Reached(account.Level));      // levels once took less
        if (request.Text("acc") is { Length: > 1 } name)
            account.Name = Plain(name);
        if (isFacebook)
            request.Player.Pay(Greeting.FacebookBonus(request.Player), "Facebook login");

        XElement player = request.Add("player",
            ("id", request.Player.Id),
            ("gold", account.Coins),
            ("isRate", greeting.HasRated ? "1" : "0"),
            ("isnew", isNew ? "1" : null),
            ("wb", isNew ? account.Coins : null),
            ("wbd", isNew ? 1 : null),
            ("isfb", isFacebook && !isNew ? 1 : 0),       // a newcomer's welcome tells of them, too
            ("fbBonus", Greeting.FacebookBonus(request.Player)),
            ("fblogincoin", HasHadFacebookBonus(request.Text("uuid")) ? 0 : Greeting.FacebookBonus(request.Player)),
            ("megaVip", string.Join(';', Vip.Levels.Select((level, number) => $"VIP {number}:{level.HourlyBonus}"))));
        Describe(account, player);
    }

    /// <summary>Who logs in with Facebook on this device finds an account that has been paid for that.</summary>
    bool HasHadFacebookBonus(string device) =>
        server.Players.Any(player => player.Get<Greeting>().HasFacebookBonus && player.Account.Devices.Contains(device));

    /// <summary>The greeting may get lost: it has arrived when the player is in the lobby.</summary>
    [AddsTo(Shared.Lobby)]
    void EndGreeting(Request request) => request.Player.Get<Greeting>().Done = true;

    static void Describe(Account account, XElement player)
    {
        decimal from = Reached(account.Level), next = Reached(account.Level + 1);
        player.SetAttributeValue("lv", account.Level);
        player.SetAttributeValue("exp", account.Experience);
        player.SetAttributeValue("cutexp", account.Experience - from);
        player.SetAttributeValue("expup", next);
        player.SetAttributeValue("cutexpup", next - from);
        player.SetAttributeValue("bet", string.Join(',', Bets(account.Level)));
    }

    /// <summary>The game asks for the level itself when a spin's reply says that there is one.</summary>
    [AddsTo(Shared.Spin)]
    void Count(Request request)
    {
        if (request.Spin is not { } spin)
            return;
        Account account = request.Player.Account;
        account.Experience += Counted(request.Player, spin.Bet)
            * (server.Desk<Commerce.Boosters>().Runs(request.Player, Commerce.Booster.DoubleExperience) ? 2 : 1)
            * server.Desk<Commerce.Promotions>().Factor(request.Player, Commerce.Promotions.Experience);
        XElement result = request.Element("result");
        if (Milestones.Follows(request.Player) || account.Experience >= Reached(account.Level + 1))
            result.SetAttributeValue("isLvlUp", 1);
        result.SetAttributeValue("exp", account.Experience);
        result.SetAttributeValue("cutexp", account.Experience - Reached(account.Level));
    }

    [Answers(Shared.LevelUp)]
    void RaiseLevel(Request request)
    {
        Player player = request.Player;
        Account account = player.Account;
        int before = account.Level;
        if (Milestones.IsDue(player))
            Milestones.Reward(request);     // a further level waits for the next spin
        else
            while (account.Experience >= Reached(account.Level + 1))
                Milestones.Reach(player, ++account.Level);

        double vipFactor = Vip.Of(player).LevelUp;
        long bonus = (account.Level - before) * BonusAt(account.Level);
        if (server.Desk<Commerce.Boosters>().Runs(player, Commerce.Booster.LevelBoost))
            bonus *= account.Level % 10 == 0 ? 30 : 2;
        long paid = WithVip(player, bonus);
        player.Pay(paid, "Level bonus");
        Ads.Offer(player, "lvlup", paid);

        long points = account.Level > before ? server.Desk<Vip>().Add(request, VipPointsOfLevel) : 0;
        XElement reply = request.Add("player",
            ("vipMul", vipFactor),
            ("lvbonus", bonus),
            ("openLevel", server.Desk<Machines.Catalogue>().Machines.FirstOrDefault(IsNew)?.Name ?? ""),
            ("taskOpen", Opens(TasksFrom) ? "true" : null),
            ("tournamenOpen", Opens(TournamentsFrom) ? "true" : null),
            ("addVp", points));
        Describe(account, reply);

        bool Opens(int level) => before < level && account.Level >= level;
        bool IsNew(Machines.Machine machine) => Opens(machine.OpensAt(account)) && machine.Welcomes(account);
    }

    /// <summary>The road to the next machine, and what the next level brings.</summary>
    [Answers("getSelfLog")]
    void ShowRoad(Request request)
    {
        Account account = request.Player.Account;
        int next = account.Level + 1;
        Machines.Machine[] machines =
            [.. server.Desk<Machines.Catalogue>().Machines.Where(machine => machine.Welcomes(account)).OrderBy(machine => machine.Level)];
        Machines.Machine? last = machines.LastOrDefault(machine => machine.OpensAt(account) < next),
            goal = machines.FirstOrDefault(machine => machine.OpensAt(account) >= next);
        request.Add("road",
            ("lv", account.Level),
            ("left", goal is null ? account.Level : last?.OpensAt(account) ?? 0),
            ("right", goal?.OpensAt(account) ?? next),
            ("leftName", last?.Name),
            ("rightName", goal?.Name),
            ("exp", Reached(next) - account.Experience),
            ("bonus", WithVip(request.Player, BonusAt(next))),
            ("bet", Bets(next).Last()));
    }

    [AddsTo(Shared.Lobby, Shared.Spin, Shared.LevelUp)]
    void TellWhatOpens(Request request) => request.Add("dailyTasksOpenLvl", ("lvl", TasksFrom), ("tournaments", TournamentsFrom));
}
