using System.Xml.Linq;

namespace Server.Players;

/// <summary>Coins that gather part by part until they are collected. Every fifth collect is a spin of a wheel.</summary>
sealed class HourlyBonus(GameServer server)
{
    const int Part = 900, Full = 3600, CollectsToTheWheel = 4;

    /// <summary>How many times as much is on the wheel that is bought, where the VIP level has a part in each amount.</summary>
    static decimal Richer(Player player) => 4 * (decimal)Vip.Of(player).HourlyBonus;

    /// <summary>None pays less than the full collect whose place the wheel takes.</summary>
    static readonly int[] s_wheel = [60, 65, 70, 60, 80, 65, 70, 120, 60, 65, 75, 60, 150, 65, 90];

    public sealed class Progress
    {
        public DateTime Since;

        /// <summary>Collects since the wheel was last turned.</summary>
        public int Steps;

        /// <summary>What TURBO made of the bonus when the game last heard of it, and of the wheel when it was opened: that is paid.</summary>
        public int Shown = 1, OnWheel = 1;
    }

    [AddsTo(Shared.Lobby, Shared.Spin, Shared.MachineSync)]
    void Tell(Request request)
    {
        int turbo = Get(request.Player).Shown = Factor(request.Player, Commerce.Promotions.Turbo);
        Describe(request, false, 0, IsWheelNext(request.Player), turbo);
    }

    [Answers("getSlotClaim")]
    void Claim(Request request)
    {
        Player player = request.Player;
        Progress progress = Get(player);
        int parts = SecondsGathered(player) / PartTime(player);
        bool isCollect = request.Number("stu") == 1, isWheel = IsWheelNext(player);
        int turbo = isCollect && isWheel ? progress.OnWheel : progress.Shown;
        if (!isCollect || parts == 0)
        {
            progress.OnWheel = turbo;
            Describe(request, isCollect, 0, isWheel, turbo);
            return;
        }
        long bonus = isWheel
            ? s_wheel[server.Random.Next(s_wheel.Length)] * player.Unit() * turbo
            : parts * PartOf(player, turbo);
        player.Pay(isWheel ? (long)(bonus * (decimal)Vip.Of(player).HourlyBonus) : bonus, "Turbo bonus");
        progress.Since = server.Now;
        progress.Steps = isWheel ? 0 : progress.Steps + 1;
        Describe(request, true, bonus, isWheel, isWheel ? turbo : Factor(player, Commerce.Promotions.Turbo));
    }

    static bool IsWheelNext(Player player) => player.Get<Progress>().Steps == CollectsToTheWheel;

    Progress Get(Player player)
    {
        Progress progress = player.Get<Progress>();
        if (progress.Since == default)
            progress.Since = server.Now.AddSeconds(-Full);
        return progress;
    }

    int Factor(Player player, Commerce.Promotion promotion) => server.Desk<Commerce.Promotions>().Factor(player, promotion);

    int PartTime(Player player) => Part / Factor(player, Commerce.Promotions.Faster);

    int FullTime(Player player) => Full / Part * PartTime(player);

    /// <summary>A happy hour's time counts twice, also after it. While it runs, the game hears of parts that take half as long.</summary>
    int SecondsGathered(Player player)
    {
        DateTime since = Get(player).Since;
        TimeSpan gathered = server.Now - since + server.Desk<Commerce.Promotions>().RunSince(player, Commerce.Promotions.Faster, since);
        return (int)Math.Min(FullTime(player), gathered.TotalSeconds / Factor(player, Commerce.Promotions.Faster));
    }

    static long PartOf(Player player, int turbo) => (long)(player.Unit() * 15 * (decimal)Vip.Of(player).HourlyBonus) * turbo;

    void Describe(Request request, bool isCollect, long bonus, bool isWheel, int turbo)
    {
        Player player = request.Player;
        Progress progress = Get(player);
        XElement claim = request.Add("playerclaim",
            ("claimtime", FullTime(player)),
            ("lasttime", SecondsGathered(player)),
            ("onetime", PartTime(player)),
            ("onegold", PartOf(player, turbo)),
            ("claimgold", PartOf(player, turbo) * (Full / Part)),
            ("bonus", bonus),
            ("stu", isCollect ? 1 : 0),
            ("progress", progress.Steps * 0.2m),
            ("bagnum", server.Desk<Commerce.Inbox>().Count(player)),
            ("vipBonus", isWheel ? Vip.Of(player).HourlyBonus : null),
            ("megagold", isWheel || IsWheelNext(player) ? Amounts(player, turbo)
                : string.Join(',', s_wheel.Select(_ => PartOf(player, turbo) * (Full / Part)))),       // the most that the next collect can bring
            ("extragold", isWheel ? Amounts(player, Richer(player)) : null),
            ("extraprice", isWheel ? $"{Commerce.Products.SecondHourlySpin}_{Commerce.Products.Find(Commerce.Products.SecondHourlySpin)!.Price}_3" : null))
            .With(isWheel ? Commerce.Products.Find(Commerce.Products.SecondHourlySpin)!.Boosters.Select(booster => booster.Write("time")) : []);
        request.TellBalance(claim, "gold");
    }

    static long Worth(Player player, int segment, decimal times) => (long)(times * segment * player.Unit());

    static string Amounts(Player player, decimal times) => string.Join(',', s_wheel.Select(segment => Worth(player, segment, times)));

    /// <summary>The bought spin of the second wheel.</summary>
    public long SpinAgain(Player player) => Worth(player, s_wheel[server.Random.Next(s_wheel.Length)], Richer(player));
}
