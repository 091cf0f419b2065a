namespace Server.Players;

/// <summary>
/// Rewarded videos: where they may be offered, and what they pay. Also the ads that interrupt now and then, until the player buys them
/// away.
/// </summary>
sealed class Ads(GameServer server)
{
    const int MostInADay = 20, BreaksFromLevel = 8;
    const string BreakPlace = "lobbyinterstitial", TaskPlace = "task";

    static readonly TimeSpan s_betweenBreaks = TimeSpan.FromHours(1);

    /// <summary>Where ads only interrupt; they pay nothing.</summary>
    static readonly HashSet<string> s_breakPlaces = [BreakPlace, "shopinterstitial", "spininterstitial", "outinterstitial", "beforegame"];

    public sealed class Watched
    {
        public DateTime Day;
        public int Count;
        public DateTime LastBreak;
        public bool HasBoughtQuiet, HasPromotionBonus;

        /// <summary>Wins that a video pays twice, by the place that offers it. Each once.</summary>
        public Dictionary<string, long> Doubles = [];
    }

    public void Offer(Player player, string place, long coins) => player.Get<Watched>().Doubles[place] = coins;

    bool HasBreaks(Player player) => server.Options.HasAds && player.Account.Level >= BreaksFromLevel && !player.Get<Watched>().HasBoughtQuiet;

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request)
    {
        string more = HasMore(request.Player) ? "true" : "false";
        request.Add("video",
            ("isAd", more == "true" ? 1 : 0),
            ("bonus", Reward(request.Player)),
            ("noCoinsBonus", Reward(request.Player)),
            ("advertiser", "vungle_sandbox"),
            (BreakPlace, TakeBreak(request) ? "true" : null),
            ("interstitial", "30_5_120"), ("game", more), ("exit", more), ("collect", more),
            ("bigwin", more), ("freespin", more), ("tournament", more), ("lvlup", more), ("lobby", more), ("mail", more));
        if (HasBreaks(request.Player))
            request.Add("skipAds").Add(Commerce.Products.NoAds.Write("purchase", request.Player));
    }

    /// <summary>Only on the way back from a machine.</summary>
    bool TakeBreak(Request request)
    {
        Player player = request.Player;
        Watched watched = player.Get<Watched>();
        if (request.Text("backlobby") != bool.TrueString || !HasBreaks(player)
            || server.Now < (watched.LastBreak == default ? player.Account.Created : watched.LastBreak) + s_betweenBreaks)
            return false;
        watched.LastBreak = server.Now;
        return true;
    }

    [Answers("getAds")]
    void Show(Request request) => Tell(request);

    bool HasMore(Player player)
    {
        Watched watched = player.Get<Watched>();
        if (watched.Day != server.Now.Date)
            (watched.Day, watched.Count) = (server.Now.Date, 0);
        return watched.Count < MostInADay;
    }

    static long Reward(Player player) => 3 * player.UsualStake();

    [Answers("getAdBonus")]
    void Pay(Request request)
    {
        if (request.Text("complete") == "true" && request.Text("source") == TaskPlace)
            server.Desk<Tasks>().FinishOne(request.Player);
        else if (request.Text("complete") == "true" && !s_breakPlaces.Contains(request.Text("source")) && HasMore(request.Player))
        {
            Watched watched = request.Player.Get<Watched>();
            watched.Count++;
            long coins = watched.Doubles.Remove(request.Text("source"), out long win) ? 2 * win : Reward(request.Player);
            request.Player.Pay(coins, "Videos");
            request.Add("ad", ("bonus", coins));
        }
        Tell(request);
    }

    // Other games that are promoted: there are none, but who asks for their gifts gets an answer.
    [Answers("getPromotionBag", "getDownloadBonus")]
    void Promote(Request request) => request.Add("promotion");

    /// <summary>For a first look at another game, whichever it is.</summary>
    [Answers("getPromotionBonus")]
    void ThankForLook(Request request)
    {
        Watched watched = request.Player.Get<Watched>();
        if (watched.HasPromotionBonus)
        {
            request.Add("promotion");
            return;
        }
        watched.HasPromotionBonus = true;
        request.Player.Pay(Reward(request.Player), "Gifts");
        request.Add("result", ("bonus", Reward(request.Player)));
    }
}
