using System.Globalization;
using System.Xml.Linq;

namespace Server.Players;

/// <summary>Friends, and the boards of the best: of the week, of the month, of all time.</summary>
sealed class Boards(GameServer server)
{
    const int Places = 100, PaidPlaces = 3, Best = 10;

    /// <summary>For so many days the others had been playing when the player came.</summary>
    const int Before = 60;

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

    /// <summary>As the game calls them, by tab.</summary>
    static readonly string[] s_names = ["", "LEVEL", "TOURNAMENT", "FREE SPINS", "FIVE OF A KIND", "BIG WIN"];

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
            _ = DateTime.TryParse(scores.Week, CultureInfo.InvariantCulture, out DateTime over);
            Reward(player, scores.OfWeek, over, 7, "week");
            (scores.Week, scores.OfWeek, scores.Entered) = ($"{server.WeekStart:yyyy-MM-dd}", [], []);
        }
        if (scores.Month != $"{MonthStart:yyyy-MM}")
        {
            _ = DateTime.TryParse(scores.Month, CultureInfo.InvariantCulture, out DateTime over);
            Reward(player, scores.OfMonth, over, DateTime.DaysInMonth(over.Year, over.Month), "month");
            (scores.Month, scores.OfMonth) = ($"{MonthStart:yyyy-MM}", []);
        }
        return scores;
    }

    static long? PrizeOf(Player player, int rank) => rank <= PaidPlaces ? (PaidPlaces + 1 - rank) * 20 * player.Unit() : null;

    /// <summary>A period is over: its prizes go into the inbox.</summary>
    void Reward(Player player, Dictionary<int, long> own, DateTime from, double days, string period)
    {
        foreach ((int tab, long score) in own)
            if (RankOf(score, tab, from, days) is var rank && PrizeOf(player, rank) is { } prize)
                server.Desk<Commerce.Inbox>().Present(player, $"Place {rank} of the {period}: {s_names[tab]}", prize);
    }

    /// <summary>A tie goes to the others.</summary>
    int RankOf(long score, int tab, DateTime from, double days) =>
        1 + server.Desk<People>().At(server.StartOf(from).AddDays(days)).Count(person => ScoreOf(person, tab, from, days) >= score);

    bool IsAmong(int places, Scores scores, int tab) =>
        scores.OfWeek.GetValueOrDefault(tab) is > 0 and long score && RankOf(score, tab, server.WeekStart, server.DaysSince(server.WeekStart)) <= places;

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
        TellPlace(request, tab);
    }

    public void TellPlace(Request request, int tab)
    {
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
        request.Add("all").With(Board(request.Player, tab, scores.Ever, request.Player.Account.Began().AddDays(-Before), hasPrizes: false));
        request.Add("month", ("leftTime", server.SecondsUntil(server.StartOf(nextMonth))))
            .With(Board(request.Player, tab, scores.OfMonth, MonthStart));
        request.Add("week", ("leftTime", server.SecondsUntil(server.StartOf(nextWeek))), ("type", tab))
            .With(Board(request.Player, tab, scores.OfWeek, server.WeekStart));
    }

    /// <summary>The places, and behind them the player's own line once more.</summary>
    IEnumerable<XElement> Board(Player player, int tab, Dictionary<int, long> own, DateTime from, bool hasPrizes = true)
    {
        double days = server.DaysSince(from);
        long score = tab == Level ? player.Account.Level : own.GetValueOrDefault(tab);
        (string Name, string Facebook, long Avatar, long Score) self = (NameOf(player), FacebookOf(player), AvatarOf(player), score);
        return server.Desk<People>().At(server.Now).Select(person => (person.Name, Facebook: "0", person.Avatar, Score: ScoreOf(person, tab, from, days)))
            .Append(self).Where(line => line.Score > 0).OrderByDescending(line => line.Score).Take(Places).Select((line, place) => Write(line, place + 1))
            .Append(Write(self, RankOf(score, tab, from, days))
                .Set(("myself", 1), ("desc", hasPrizes ? "The best three win a prize." : "Here it is all for the glory.")));

        XElement Write((string Name, string Facebook, long Avatar, long Score) line, int rank) => Xml.Element("r",
            ("rank", rank), ("fb", line.Facebook), ("avatar", line.Avatar), ("score", line.Score), ("p_name", line.Name),
            ("bonus", hasPrizes ? PrizeOf(player, rank) : null));
    }

    /// <summary>What others do is drawn for each day, so that nobody has done more in a week than ever. The last day may not be over.</summary>
    static long ScoreOf(Person person, int tab, DateTime from, double days)
    {
        if (tab == Level)
            return person.Level;
        IEnumerable<double> scores = Enumerable.Range(0, (int)Math.Ceiling(days)).Select(day => ScoreOf(person, tab, from.AddDays(day)) * Part(day));
        return (long)(tab == BigWin ? scores.Append(0).Max() : scores.Sum());

        // a great win comes at one moment of its day, the rest in the course of it
        double Part(int day) => tab != BigWin ? Math.Min(1, days - day) : days - day > person.Luck($"{from.AddDays(day):yyyy-MM-dd}") ? 1 : 0;
    }

    static double ScoreOf(Person person, int tab, DateTime day)
    {
        double feats = 1 / (1.01 - person.Luck($"{tab}/{day:yyyy-MM-dd}"));       // up to 100: a great day puts a few far ahead
        return feats * tab switch { BigWin => 200_000, Tournament => 0.1, FiveOfAKind => 0.3, _ => 3 };
    }

    /// <summary>Who hasn't chosen a picture (0) is shown with his face from Facebook, if he is known there.</summary>
    public static long AvatarOf(Player player) => player.Get<Statistics.Face>().Avatar ?? 0;

    public static string FacebookOf(Player player) => player.Account.HasFacebook() ? player.Account.FacebookUser() : "0";

    public static string NameOf(Player player) => player.Account.Name == "" ? $"Guest {player.Id}" : player.Account.Name;
}
