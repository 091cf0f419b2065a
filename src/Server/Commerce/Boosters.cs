namespace Server.Commerce;

/// <summary>The boosters that run for a player.</summary>
sealed class Boosters(GameServer server)
{
    public sealed class Running
    {
        /// <summary>End of each, by kind.</summary>
        public Dictionary<int, DateTime> Until = [];
    }

    public bool Runs(Player player, int kind) => player.Get<Running>().Until.GetValueOrDefault(kind) > server.Now;

    /// <summary>Starts them, or makes them last longer, and lists them as gained.</summary>
    public void Grant(Request request, IReadOnlyCollection<Booster> boosters)
    {
        if (boosters.Count == 0)
            return;
        foreach (Booster booster in boosters)
            if (booster.IsTimed)
                Start(request.Player, booster);
            else if (booster.Kind == Booster.VipPoints)
                server.Desk<Players.Vip>().Add(request, booster.Amount);
        request.Element("gainProp").Add(boosters.Select(booster => booster.Write("time")));
    }

    void Start(Player player, Booster booster)
    {
        if (booster.Kind == Booster.CocktailFrenzy && !Runs(player, booster.Kind))
            server.Desk<Players.TimedBonuses>().Hasten(player);
        Dictionary<int, DateTime> until = player.Get<Running>().Until;
        until[booster.Kind] = (Runs(player, booster.Kind) ? until[booster.Kind] : server.Now).AddMinutes(booster.Minutes);
    }

    /// <summary>A taste of one, for free. The list of those that run may be in the reply by now, and is written anew.</summary>
    public void Surprise(Request request)
    {
        int[] kinds = [Booster.DoubleExperience, Booster.SuperPiggy, Booster.LevelBoost];
        Surprise(request, new(kinds[server.Random.Next(kinds.Length)], 10));
    }

    public void Surprise(Request request, Booster gift)
    {
        Start(request.Player, gift);
        request.Add("freeProp").Add(gift.Write("time"));
        Tell(request);
    }

    [AddsTo(Shared.Lobby, Shared.Spin, Purchases.Shop, Purchases.PiggyBank, Purchases.HourlyWheel, Purchases.Tournament)]
    void Tell(Request request)
    {
        request.Element("playerProp").ReplaceNodes(request.Player.Get<Running>().Until
            .Where(booster => booster.Value > server.Now)
            .Select(booster => new Booster(booster.Key, 1).Write("leftTime", server.SecondsUntil(booster.Value))));
        request.Element("cashback").SetAttributeValue("coins", request.Player.Get<Players.DailyWheel.Days>().CashBack);
    }
}
