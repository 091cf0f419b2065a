using System.Xml.Linq;

namespace Server.Players;

/// <summary>The wheel of the day: it turns once a day, and days in a row, friends and VIP level add to it.</summary>
sealed class DailyWheel(GameServer server)
{
    const int FirstSpins = 15;

    /// <summary>What cash back brings of a day's loss: one part in so many, and with all that makes more of it never more than half.</summary>
    const int PartsOfLoss = 20;

    static readonly int[] s_wheel = [15, 25, 40, 20, 60, 15, 30, 50, 20, 100];

    /// <summary>Factors from so many days or friends on.</summary>
    static readonly (int From, double Factor)[] s_days = [(1, 0), (2, 0.1), (3, 0.2), (5, 0.4), (7, 0.7), (14, 1)];
    static readonly (int From, double Factor)[] s_friends = [(0, 0), (1, 0.05), (5, 0.1), (10, 0.2), (20, 0.3), (40, 0.5)];

    public sealed class Days
    {
        public DateTime Last;
        public int InARow;

        /// <summary>Days towards the amazing slot, which is ready after the third.</summary>
        public int TowardsTheSlot;

        /// <summary>Stakes less wins since the last turn, by how many times boosters and the quest of the day count them.</summary>
        public Dictionary<int, long> Lost = [];

        /// <summary>What that brings back.</summary>
        public long CashBack;
    }

    bool IsReady(Player player) => player.Get<Days>().Last.Date != server.Today;

    /// <summary>A newcomer gets to the reels first: the wheel waits until he has played a little, lingers or asks for it.</summary>
    bool IsWelcome(Request request) => request.Player.Account.Began() != server.Today
        || request.Player.Get<Statistics.Counts>().Spins >= FirstSpins || request.Text("refresh") == "True";

    [AddsTo(Shared.Lobby)]
    void Offer(Request request)
    {
        if (IsReady(request.Player) && IsWelcome(request))
            request.Add("signMega", ("megagold", Amounts(request.Player)));
        AddNextDay(request);
    }

    void AddNextDay(Request request)
    {
        request.Add("signDaysLeftTime", ("left", IsReady(request.Player) ? 0 : server.SecondsLeftToday), ("max", s_wheel.Max() * request.Player.Unit()));
        int days = request.Player.Get<Days>().TowardsTheSlot;
        request.Add("amazingSlot", ("status", days >= 3 ? 1 : 0), ("days", Math.Min(3, days)));
    }

    static string Amounts(Player player) => string.Join(',', s_wheel.Select(factor => factor * player.Unit()));

    [Answers("dailyMegaSpin")]
    void Spin(Request request)
    {
        Player player = request.Player;
        if (!IsReady(player))
        {
            AddNextDay(request);
            return;
        }
        Days days = player.Get<Days>();
        days.InARow = days.Last.Date >= server.Yesterday ? days.InARow + 1 : 1;
        days.TowardsTheSlot++;
        days.Last = server.Today;

        long bonus = s_wheel[server.Random.Next(s_wheel.Length)] * player.Unit();
        Vip.Level vip = Vip.Of(player);
        int friends = server.Desk<People>().FriendsOf(player).Count;
        long cashBack = (long)(days.CashBack * (decimal)vip.CashBack);
        XElement[] parts =
        [
            Part("signDays", "days", s_days, days.InARow, bonus),
            Part("signFriends", "friends", s_friends, friends, bonus),
            Xml.Element("signVip",
                ("rule", string.Join(',', Vip.Levels.Select((level, number) => $"{number}_{level.DailyBonus - 1}"))),
                ("mul", vip.DailyBonus - 1),
                ("vip", Vip.LevelOf(player.Account)),
                ("bonus", (long)(bonus * (decimal)(vip.DailyBonus - 1)))),
        ];
        request.Add("signMega", ("bonus", bonus), ("megagold", Amounts(player)));
        request.Add("cashBack", ("base", days.CashBack), ("mul", vip.CashBack), ("bonus", cashBack));
        request.Root.Add(parts);
        AddNextDay(request);
        server.Desk<Vip>().Add(request, 10);
        player.Pay(bonus + parts.Sum(part => (long)part.Attribute("bonus")!), "Daily wheel");
        player.Pay(cashBack, "Cash back");
        days.CashBack = 0;
        days.Lost.Clear();
    }

    static XElement Part(string name, string countName, (int From, double Factor)[] steps, int count, long bonus)
    {
        double factor = steps.Last(step => count >= step.From).Factor;
        return Xml.Element(name,
            ("rule", string.Join(',', steps.Select(step => $"{step.From}_{step.Factor}"))),
            ("mul", factor),
            (countName, count),
            ("bonus", (long)(bonus * (decimal)factor)));
    }

    /// <summary>A part of what the day loses comes back with the next one, as far as the game can show it.</summary>
    [AddsTo(Shared.Spin, Shared.PickGame)]
    void GatherCashBack(Request request)
    {
        if (request.Spin is not { } spin)
            return;
        Days days = request.Player.Get<Days>();
        int factor = (server.Desk<Commerce.Boosters>().Runs(request.Player, Commerce.Booster.DoubleCashBack) ? 2 : 1)
            * (server.Desk<Quests>().DoublesCashBack(request) ? 2 : 1);
        if (days.Lost.Count == 0)
            days.Lost[1] = days.CashBack * PartsOfLoss;     // gathered when only lost spins counted
        days.Lost[factor] = days.Lost.GetValueOrDefault(factor) + spin.Bet - spin.Win;
        double back = days.Lost.Sum(part => (double)part.Key * Math.Max(0, part.Value)) / PartsOfLoss,
            most = Math.Max(0, days.Lost.Values.Sum()) / 2 / Vip.Of(request.Player).CashBack;
        days.CashBack = (long)Math.Min(int.MaxValue, Math.Min(back, most));
        if (!spin.IsGame)
            request.Element("cashback").SetAttributeValue("coins", days.CashBack);      // the boosters have told it without this spin
    }

    const int WithCards = 7;

    /// <summary>Coins, and what comes with them: 0 nothing, 7 cards, else the number of a booster.</summary>
    static readonly (int Units, int With)[] s_slot =
    [
        (15, Commerce.Booster.DoubleExperience), (15, 0), (20, WithCards), (20, 0), (25, Commerce.Booster.SuperPiggy), (30, 0),
        (40, Commerce.Booster.LevelBoost), (60, Commerce.Booster.DoubleCashBack), (100, 0),
    ];

    [Answers("getAmazingSlot")]
    void SpinAmazingSlot(Request request)
    {
        Days days = request.Player.Get<Days>();
        if (days.TowardsTheSlot < 3)
            throw request.RefuseCollected();
        days.TowardsTheSlot = 0;
        int index = server.Random.Next(s_slot.Length);
        long bonus = s_slot[index].Units * request.Player.Unit();
        request.Player.Pay(bonus, "Amazing slot");
        request.Add("result",
            ("wheel", string.Join(',', s_slot.Select(prize => $"{prize.Units * request.Player.Unit()}-{prize.With}"))),
            ("index", index),
            ("bonus", bonus));
        if (s_slot[index].With == WithCards)
            server.Desk<Cards.Packs>().Give(request, 3);
        else if (s_slot[index].With != 0)
            server.Desk<Commerce.Boosters>().Surprise(request, new(s_slot[index].With, 10));
    }
}
