using System.Globalization;
using System.Xml.Linq;

namespace Server.Players;

/// <summary>Friends, and the boards of the best: of the week, of the month, of all time.</summary>
sealed class Boards(GameServer server)
{
    const int Places = 100, PaidPlaces = 3, Best = 10;
    const string AllTime = "ever";

    /// <summary>A newcomer isn't told of boards.</summary>
    const int FromSpins = 100;

    /// <summary>What the boards count, by tab from 1, for one player and three spans of time.</summary>
    public sealed class Scores
    {
        public string Week = "", Month = "";
        public Dictionary<int, long> OfWeek = [], OfMonth = [], Ever = [];

        /// <summary>Boards that the player has been told he is on: this week, and at any time.</summary>
        public List<int> Entered = [];
        public bool HasEverEntered;
    }

    /// <summary>Tabs of the boards.</summary>
    public const int Level = 1, Tournament = 2, FreeSpins = 3, FiveOfAKind = 4, BigWin = 5;

    [Answers("getFriendsList")]
    void ListFriends(Request request)
    {
        foreach (Person friend in server.Desk<People>().FriendsOf(request.Player))
            request.Add("player", ("sort", friend.Number), ("vipid", friend.VipLevel), ("aid", friend.FacebookId), ("lvl", friend.Level),
                ("exp", Levels.Reached(friend.Level)), ("acc", friend.Name));
    }

    /// <summary>Adds to a player's scores, or keeps the highest.</summary>
    public void Count(Player player, int tab, long points, bool isRecord = false)
    {
        Scores scores = Current(player);
        foreach (Dictionary<int, long> board in new[] { scores.OfWeek, scores.OfMonth, scores.Ever })
            board[tab] = isRecord ? Math.Max(points, board.GetValueOrDefault(tab)) : board.GetValueOrDefault(tab) + points;
    }

    DateTime MonthStart => server.Today.AddDays(1 - server.Today.Day);

    Scores Current(Player player)
    {
        Scores scores = player.Get<Scores>();
        if (scores.Week != $"{server.WeekStart:yyyy-MM-dd}")
        {
            Reward(player, scores.OfWeek, scores.Week, 7);
            (scores.Week, scores.OfWeek, scores.Entered) = ($"{server.WeekStart:yyyy-MM-dd}", [], []);
        }
        if (scores.Month != $"{MonthStart:yyyy-MM}")
        {
            _ = DateTime.TryParse(scores.Month, CultureInfo.InvariantCulture, out DateTime over);
            Reward(player, scores.OfMonth, scores.Month, DateTime.DaysInMonth(over.Year, over.Month));
            (scores.Month, scores.OfMonth) = ($"{MonthStart:yyyy-MM}", []);
        }
        return scores;
    }

    static long? PrizeOf(Player player, int rank) => rank <= PaidPlaces ? (PaidPlaces + 1 - rank) * 20 * player.Unit() : null;

    /// <summary>A period is over: its prizes go into the inbox.</summary>
    void Reward(Player player, Dictionary<int, long> own, string period, double days)
    {
        foreach ((int tab, long score) in own)
            if (PrizeOf(player, RankOf(score, tab, period, days)) is { } prize)
                server.Desk<Commerce.Inbox>().Present(player, "Your prize for a place among the best three!", prize);
    }

    /// <summary>A tie goes to the others.</summary>
    int RankOf(long score, int tab, string period, double days) =>
        1 + server.Desk<People>().Crowd.Count(person => ScoreOf(person, tab, period, days) >= score);

    bool IsAmong(int places, Scores scores, int tab) =>
        scores.OfWeek.GetValueOrDefault(tab) is > 0 and long score && RankOf(score, tab, scores.Week, server.DaysSince(server.WeekStart)) <= places;

    /// <summary>Null unless the player has just entered the week's board; then whether it is the first time ever.</summary>
    public bool? Enters(Player player, int tab)
    {
        Scores scores = Current(player);
        if (player.Get<Statistics.Counts>().Spins < FromSpins || scores.Entered.Contains(tab) || !IsAmong(Places, scores, tab))
            return null;
        scores.Entered.Add(tab);
        bool isFirst = !scores.HasEverEntered;
        scores.HasEverEntered = true;
        return isFirst;
    }

    /// <summary>Counts something that a spin has brought, and tells when that puts the player on the board.</summary>
    public void Count(Request request, int tab, long points, bool isRecord = false)
    {
        Count(request.Player, tab, points, isRecord);
        if (Enters(request.Player, tab) is { } isFirst)
            request.Element("achieves").Add(Xml.Element("achieve", ("type", tab), ("isFirst", isFirst ? "true" : "false")));
    }

    /// <summary>The boards on which the player is among the best ten, by the game's tabs: it has the first two the other way round.</summary>
    [AddsTo(Shared.MachineSync)]
    void TellBestTen(Request request)
    {
        Scores scores = Current(request.Player);
        int[] tabs = [.. Enumerable.Range(1, BigWin).Where(tab => IsAmong(Best, scores, tab)).Select(tab => tab <= 2 ? 3 - tab : tab)];
        request.Add("ranking", ("istop10", tabs.Length > 0 ? "true" : "false"), ("type", string.Join(',', tabs)));
    }

    [Answers("ranking")]
    void ShowBoards(Request request)
    {
        int tab = request.Int("type", BigWin);
        Scores scores = Current(request.Player);
        DateTime nextWeek = server.WeekStart.AddDays(7), nextMonth = MonthStart.AddMonths(1);
        request.Add("all").With(Board(request.Player, tab, scores.Ever, AllTime, 60));
        request.Add("month", ("leftTime", server.SecondsUntil(server.StartOf(nextMonth))))
            .With(Board(request.Player, tab, scores.OfMonth, scores.Month, server.DaysSince(MonthStart)));
        request.Add("week", ("leftTime", server.SecondsUntil(server.StartOf(nextWeek))), ("type", tab))
            .With(Board(request.Player, tab, scores.OfWeek, scores.Week, server.DaysSince(server.WeekStart)));
    }

    /// <summary>The places, and behind them the player's own line once more.</summary>
    /// <param name="days">For so long the others have been playing.</param>
    IEnumerable<XElement> Board(Player player, int tab, Dictionary<int, long> own, string period, double days)
    {
        long score = tab == Level ? player.Account.Level : own.GetValueOrDefault(tab);
        (string Name, long Avatar, long Score) self = (NameOf(player), AvatarOf(player), score);
        return server.Desk<People>().Crowd.Select(person => (person.Name, person.Avatar, Score: ScoreOf(person, tab, period, days)))
            .Append(self).OrderByDescending(line => line.Score).Take(Places).Select((line, place) => Write(line, place + 1))
            .Append(Write(self, RankOf(score, tab, period, days))
                .Set(("myself", 1), ("desc", period == AllTime ? "Here it is all for the glory." : "The best three win a prize.")));

        XElement Write((string Name, long Avatar, long Score) line, int rank) => Xml.Element("r",
            ("rank", rank), ("fb", "0"), ("avatar", line.Avatar), ("score", line.Score), ("p_name", line.Name),
            ("bonus", period == AllTime ? null : PrizeOf(player, rank)));
    }

    static long ScoreOf(Person person, int tab, string period, double days)
    {
        double luck = person.Luck($"{tab}/{period}");
        double zeal = 0.2 / Math.Sqrt(1.01 - luck);        // a few are far ahead of all others
        return tab switch
        {
            Level => person.Level,
            BigWin => (long)(luck * luck * 2_000_000 * Math.Min(days, 10)),
            Tournament => (long)(zeal * 12 * days),
            _ => (long)(zeal * 40 * days),
        };
    }

    public static long AvatarOf(Player player) => player.Get<Statistics.Face>().Avatar ?? 0;

    public static string NameOf(Player player) => player.Account.Name == "" ? $"Guest {player.Id}" : player.Account.Name;
}
