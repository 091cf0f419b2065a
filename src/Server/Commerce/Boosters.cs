using System.Xml.Linq;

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
        Dictionary<int, DateTime> until = request.Player.Get<Running>().Until;
        foreach (Booster booster in boosters)
            if (booster.IsTimed)
                until[booster.Kind] = (Runs(request.Player, booster.Kind) ? until[booster.Kind] : server.Now).AddMinutes(booster.Minutes);
            else if (booster.Kind == Booster.VipPoints)
                server.Desk<Players.Vip>().Add(request, booster.Amount);
        request.Element("gainProp").Add(boosters.Select(booster => booster.Write("time")));
    }

    [AddsTo(Shared.Lobby, Shared.Spin, Purchases.Shop, Purchases.PiggyBank, Purchases.DailyWheel, Purchases.Tournament)]
    void Tell(Request request)
    {
        request.Add("playerProp").With(request.Player.Get<Running>().Until
            .Where(booster => booster.Value > server.Now)
            .Select(booster => new Booster(booster.Key, 1).Write("leftTime", server.SecondsUntil(booster.Value))));
        request.Add("cashback", ("coins", request.Player.Get<Players.DailyWheel.Days>().CashBack));
    }
}
