using System.Xml.Linq;

namespace Server.Players;

/// <summary>Friends, and the boards of the best: of the week, of the month, of all time.</summary>
sealed class Boards(GameServer server)
{
    const int Places = 30;

    /// <summary>What the boards count, by tab from 1, for one player and three spans of time.</summary>
    public sealed class Scores
    {
        public string Week = "", Month = "";
        public Dictionary<int, long> OfWeek = [], OfMonth = [], Ever = [];
    }

    /// <summary>Tabs of the boards.</summary>
    public const int Tournament = 1, Level = 2, FreeSpins = 3, FiveOfAKind = 4, BigWin = 5;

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

    DateTime WeekStart => server.Now.Date.AddDays(-(((int)server.Now.DayOfWeek + 6) % 7));
    DateTime MonthStart => new(server.Now.Year, server.Now.Month, 1);

    Scores Current(Player player)
    {
        Scores scores = player.Get<Scores>();
        if (scores.Week != $"{WeekStart:yyyy-MM-dd}")
            (scores.Week, scores.OfWeek) = ($"{WeekStart:yyyy-MM-dd}", []);
        if (scores.Month != $"{MonthStart:yyyy-MM}")
            (scores.Month, scores.OfMonth) = ($"{MonthStart:yyyy-MM}", []);
        return scores;
    }

    [Answers("ranking")]
    void ShowBoards(Request request)
    {
        int tab = (int)request.Number("type", BigWin);
        Scores scores = Current(request.Player);
        DateTime nextWeek = WeekStart.AddDays(7), nextMonth = MonthStart.AddMonths(1);
        request.Add("all").With(Board(request.Player, tab, scores.Ever, "ever", 60));
        request.Add("month", ("leftTime", server.SecondsUntil(nextMonth)))
            .With(Board(request.Player, tab, scores.OfMonth, scores.Month, (server.Now - MonthStart).TotalDays));
        request.Add("week", ("leftTime", server.SecondsUntil(nextWeek)), ("type", tab))
            .With(Board(request.Player, tab, scores.OfWeek, scores.Week, (server.Now - WeekStart).TotalDays));
    }

    /// <param name="days">For so long the others have been playing.</param>
    IEnumerable<XElement> Board(Player player, int tab, Dictionary<int, long> own, string period, double days)
    {
        var lines = server.Desk<People>().All
            .Select(person => (person.Name, person.FacebookId, Score: ScoreOf(person, tab, period, days), IsSelf: false))
            .Append((NameOf(player), "0", own.GetValueOrDefault(tab), true))
            .OrderByDescending(line => line.Item3).ToList();
        return lines.Select((line, place) => (line, place)).Where(entry => entry.place < Places || entry.line.Item4)
            .Select(entry => Xml.Element("r",
                ("rank", entry.place + 1),
                ("fb", entry.line.Item2),
                ("score", entry.line.Item3),
                ("p_name", entry.line.Item1),
                ("bonus", entry.place < 3 ? (3 - entry.place) * 100_000 : null),
                ("myself", entry.line.Item4 ? 1 : null)));
    }

    static long ScoreOf(Person person, int tab, string period, double days)
    {
        double luck = person.Luck($"{tab}/{period}");
        return tab switch
        {
            Level => person.Level,
            BigWin => (long)(luck * luck * 2_000_000 * Math.Min(days, 10)),
            Tournament => (long)(luck * 12 * days),
            _ => (long)(luck * 40 * days),
        };
    }

    public static string NameOf(Player player) => player.Account.Name == "" ? $"Guest {player.Id}" : player.Account.Name;
}
