namespace Server.Players;

/// <summary>Two quests that begin with a purchase: the best win, or the best round of free spins, of the next hour is paid once more.</summary>
sealed class MatchUps(GameServer server)
{
    /// <summary>The reward is at least so many units, so that nobody has bought nothing.</summary>
    const int LeastUnits = 20;

    /// <summary>It is at most so many times what the purchase has brought: the win may be one of the highest bet.</summary>
    const int MostTimes = 10;

    static readonly TimeSpan s_length = TimeSpan.FromHours(1);

    public sealed class MatchUp
    {
        /// <summary>Null while none has been bought.</summary>
        public Quests.Kind? Kind;

        public DateTime Bought;

        /// <summary>Coins that the purchase has brought.</summary>
        public long Coins;

        public long Best;
    }

    Quests Quests => server.Desk<Quests>();

    /// <summary>The quest that is on sale: one a day can be bought.</summary>
    Quests.Kind? Offered(Player player) => player.Get<MatchUp>() is { Kind: null } match && server.DateOf(match.Bought) != server.Today
        ? new Quests.Kind?[] { Quests.Kind.BestFreeSpins, Quests.Kind.BestWin }.FirstOrDefault(kind => Quests.Runs(player, kind!.Value))
        : null;

    long SecondsLeft(MatchUp match) => server.SecondsUntil(match.Bought + s_length);

    /// <summary>Any purchase begins the one that is on sale, or the hour of the one that runs anew.</summary>
    public void Begin(Player player, long coins)
    {
        MatchUp match = player.Get<MatchUp>();
        if (match.Kind != null && SecondsLeft(match) > 0)
            (match.Bought, match.Coins) = (server.Now, match.Coins + coins);
        else if (Offered(player) is { } kind)
            (match.Kind, match.Bought, match.Coins, match.Best) = (kind, server.Now, coins, LeastUnits * player.Unit());
    }

    [AddsTo(Shared.Lobby, Shared.Spin, Shared.PickGame)]
    void Tell(Request request)
    {
        MatchUp match = request.Player.Get<MatchUp>();
        if ((match.Kind ?? Offered(request.Player)) is not { } kind)
            return;
        bool runs = match.Kind != null && SecondsLeft(match) > 0;
        if (runs && request.Spin is { } spin)
        {
            long most = MostTimes * Math.Max(match.Coins, LeastUnits * request.Player.Unit());
            match.Best = Math.Max(match.Best, Math.Min(most, kind == Quests.Kind.BestWin ? spin.Win : spin.RoundWin));
        }
        if (request.Spin is { IsGame: true })
            return;         // the next spin tells

        // 0 offered, 1 running, 2 over. One that is over keeps some time: the game forgets a quest without.
        int status = match.Kind is null ? 0 : runs ? 1 : 2;
        long left = runs ? SecondsLeft(match) : server.SecondsLeftToday;
        if (kind == Quests.Kind.BestWin)
            Quests.Add(request, "matchUpHighestWin", "BestWin")?.Set(("status", status - 1), ("reward", match.Best), ("leftTime", 1000 * left));
        else
            Quests.Add(request, "matchUpHighestFreespin", "BestFreeSpins")?.Set(("status", status), ("reward", match.Best), ("leftTime", left),
                ("purchase", match.Coins));
    }

    [Answers("getMHFBonus", "getMHWBonus")]
    void Collect(Request request)
    {
        MatchUp match = request.Player.Get<MatchUp>();
        if (match.Kind is null || SecondsLeft(match) > 0)
            throw request.RefuseCollected();
        request.Player.Pay(match.Best, "Quests");
        (match.Kind, match.Best, match.Coins) = (null, 0, 0);
        request.Add("result");
    }
}
