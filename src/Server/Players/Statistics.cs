using System.Xml.Linq;

namespace Server.Players;

/// <summary>What a player has done, his badges for it, and where his coins have come from.</summary>
sealed class Statistics(GameServer server)
{
    const int BigWin = 10, VipPointsOfBadge = 5;

    public sealed class Counts
    {
        public int Spins, FreeSpins, BigWins, FiveOfAKind, TournamentPrizes;

        /// <summary>Level of each badge; there is one for each tab of <see cref="Boards"/>.</summary>
        public Dictionary<int, int> Badges = [];
    }

    /// <summary>What a badge's next level takes: five times the last.</summary>
    static long Needed(int kind, int level) => (kind == Boards.Level ? 5 : 2) * (long)Math.Pow(kind == Boards.Level ? 2 : 5, level);

    static long PointsOf(Player player, int kind)
    {
        Counts counts = player.Get<Counts>();
        return kind switch
        {
            Boards.Level => player.Account.Level,
            Boards.Tournament => counts.TournamentPrizes,
            Boards.FreeSpins => counts.FreeSpins,
            Boards.FiveOfAKind => counts.FiveOfAKind,
            _ => counts.BigWins,
        };
    }

    [AddsTo(Shared.Spin, Shared.PickGame)]
    void Count(Request request)
    {
        if (request.Spin is not { } spin)
            return;
        Player player = request.Player;
        Counts counts = player.Get<Counts>();
        Boards boards = server.Desk<Boards>();
        counts.BigWins += spin.IsWorth(BigWin) ? 1 : 0;
        boards.Count(player, Boards.BigWin, spin.Win, isRecord: true);
        if (spin.IsGame)
            return;
        counts.Spins++;
        if (spin.IsFree)
        {
            counts.FreeSpins++;
            boards.Count(player, Boards.FreeSpins, 1);
            if (!spin.GoesOn)
                boards.TellPlace(request, Boards.FreeSpins);
        }
        if (spin.HasFiveOfAKind)
        {
            counts.FiveOfAKind++;
            boards.Count(player, Boards.FiveOfAKind, 1);
        }
        if (spin.IsFiveCheered)
            boards.TellPlace(request, Boards.FiveOfAKind);
        if (spin.IsWorth(BigWin))
        {
            boards.Count(request, Boards.BigWin, spin.Win, isRecord: true);      // the show of such a win tells of a place on the board
            Ads.Offer(player, Ads.BigWinPlace, 2 * spin.Win);
        }
        if (spin.RoundWin > 0)
            Ads.Offer(player, Ads.RoundPlace, spin.RoundWin);
        boards.Count(player, Boards.Level, player.Account.Level, isRecord: true);
        if (!spin.GoesOn)       // the coins on the screen rest until a series is over
            RaiseBadges(request, counts);
    }

    void RaiseBadges(Request request, Counts counts)
    {
        for (int kind = Boards.Level; kind <= Boards.BigWin; kind++)
        {
            int level = counts.Badges.GetValueOrDefault(kind);
            if (PointsOf(request.Player, kind) < Needed(kind, level))
                continue;
            counts.Badges[kind] = ++level;
            long bonus = 10 * level * request.Player.Unit();
            request.Player.Pay(bonus, "Badges");
            request.Element("medalBonus").Add(Xml.Element("mb", ("lvl", level), ("type", kind), ("bonus", bonus),
                ("vp", server.Desk<Vip>().Add(request, VipPointsOfBadge))));
        }
    }

    [Answers("getBadge")]
    void ShowBadges(Request request) => TellBadges(request);

    [AddsTo(Shared.Lobby)]
    void TellBadges(Request request)
    {
        Player player = request.Player;
        XElement badges = request.Element("medals");
        for (int kind = Boards.Level; kind <= Boards.BigWin; kind++)
        {
            int level = player.Get<Counts>().Badges.GetValueOrDefault(kind);
            badges.Add(Xml.Element("medal", ("type", kind), ("lvl", level), ("point", PointsOf(player, kind)),
                ("nextPoint", Needed(kind, level)), ("bonus", 10 * (level + 1) * player.Unit())));
        }
    }

    [AddsTo(Shared.Lobby)]
    void ShowFace(Request request) => request.Add("profile", ("avatar", request.Player.Get<Face>().Avatar ?? 0),
        ("fbid", request.Player.Account.HasFacebook() ? request.Player.Account.FacebookUser() : null));

    /// <summary>For who quits, which he can in the lobby and in the scene of a pick game.</summary>
    [AddsTo(Shared.Lobby, Shared.PickGame)]
    void SumUp(Request request)
    {
        Counts counts = request.Player.Get<Counts>();
        request.Add("exit", ("freespin", counts.FreeSpins), ("bigwin", counts.BigWins), ("badges", counts.Badges.Count),
            ("vp", request.Player.Account.VipPoints), ("cashback", request.Player.Get<DailyWheel.Days>().CashBack));
    }

    /// <summary>The picture that a player has chosen.</summary>
    public sealed class Face
    {
        public long? Avatar;
    }

    [Answers("updateAvatar")]
    void ChangeAvatar(Request request)
    {
        request.Player.Get<Face>().Avatar = Math.Clamp(request.Number("avatar"), 0, 29);
        request.Add("result");
    }

    [Answers("coinsTracker")]
    void TrackCoins(Request request) => request.Add("trackers").With(request.Player.Get<Earnings>().Coins
        .Where(source => source.Value > 0)
        .OrderByDescending(source => source.Value)
        .Select(source => Xml.Element("tracker", ("title", source.Key), ("coins", source.Value))));
}
