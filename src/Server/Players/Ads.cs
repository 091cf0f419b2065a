namespace Server.Players;

/// <summary>Rewarded videos: where they may be offered, and what they pay.</summary>
sealed class Ads(GameServer server)
{
    const int MostInADay = 20;

    public sealed class Watched
    {
        public DateTime Day;
        public int Count;

        /// <summary>Wins that a video pays twice, by the place that offers it. Each once.</summary>
        public Dictionary<string, long> Doubles = [];
    }

    public void Offer(Player player, string place, long coins) => player.Get<Watched>().Doubles[place] = coins;

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request) => request.Add("video",
        ("isAd", HasMore(request.Player) ? 1 : 0),
        ("bonus", Reward(request.Player)),
        ("noCoinsBonus", Reward(request.Player)),
        ("advertiser", "vungle_sandbox"),
        ("bigwin", "true"), ("freespin", "true"), ("tournament", "true"), ("lvlup", "true"), ("lobby", "true"), ("mail", "true"));

    [Answers("getAds")]
    void Show(Request request) => Tell(request);

    bool HasMore(Player player)
    {
        Watched watched = player.Get<Watched>();
        if (watched.Day != server.Now.Date)
            (watched.Day, watched.Count) = (server.Now.Date, 0);
        return watched.Count < MostInADay;
    }

    static long Reward(Player player) => 2 * player.Unit();

    [Answers("getAdBonus")]
    void Pay(Request request)
    {
        if (request.Text("complete") == "true" && HasMore(request.Player))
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
    [Answers("getPromotionBag", "getDownloadBonus", "getPromotionBonus")]
    void Promote(Request request) => request.Add("promotion");
}
