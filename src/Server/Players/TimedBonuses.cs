namespace Server.Players;

/// <summary>Two gifts that are ready again after some hours. What the next one brings is settled beforehand: the game shows it before it asks.</summary>
sealed class TimedBonuses(GameServer server)
{
    const int MostCocktails = 5;
    static readonly TimeSpan s_instantWait = TimeSpan.FromHours(4), s_cocktailWait = TimeSpan.FromHours(1);

    public sealed class Waiting
    {
        public DateTime Instant, Cocktail;
        public long InstantBonus;

        /// <summary>Grows with each cocktail of a day. The one that waits keeps its factor over midnight.</summary>
        public int CocktailFactor = 1;

        /// <summary>Of the last one.</summary>
        public DateTime CocktailDay;
    }

    [AddsTo(Shared.Lobby)]
    void TellInstant(Request request)
    {
        Waiting waiting = request.Player.Get<Waiting>();
        long unit = request.Player.Unit();
        long[] options = [15 * unit, 25 * unit, 50 * unit];
        if (!options.Contains(waiting.InstantBonus))
            waiting.InstantBonus = options[server.Random.Next(options.Length)];
        request.Add("instant",
            ("left", server.SecondsUntil(waiting.Instant)),
            ("bonus", waiting.InstantBonus),
            ("options", string.Join(',', options)));
    }

    [Answers("getInstantReward")]
    void GiveInstant(Request request)
    {
        Waiting waiting = request.Player.Get<Waiting>();
        if (waiting.Instant > server.Now || waiting.InstantBonus == 0)
            throw request.RefuseCollected();
        request.Player.Pay((long)((float)Vip.Of(request.Player).HourlyBonus * waiting.InstantBonus), "Instant reward");
        waiting.Instant = server.Now + s_instantWait;
        waiting.InstantBonus = 0;
        TellInstant(request);
    }

    /// <summary>Frenzy has begun: of the wait that runs, a quarter is left.</summary>
    public void Hasten(Player player)
    {
        Waiting waiting = player.Get<Waiting>();
        if (waiting.Cocktail > server.Now)
            waiting.Cocktail = server.Now + (waiting.Cocktail - server.Now) / 4;
    }

    [AddsTo(Shared.Lobby, Shared.Spin, Shared.MachineSync, Commerce.Purchases.Shop)]
    void TellCocktail(Request request) => AddCocktail(request, BonusOf(request.Player));

    static long BonusOf(Player player) => 3 * player.UsualStake() * player.Get<Waiting>().CocktailFactor;

    void AddCocktail(Request request, long bonus)
    {
        Waiting waiting = request.Player.Get<Waiting>();
        request.Add("cocktail", ("left", server.SecondsUntil(waiting.Cocktail)), ("bonus", bonus), ("m", waiting.CocktailFactor));
    }

    /// <summary>The reply names what was paid: the game adds just that.</summary>
    [Answers("getCocktailBonus")]
    void GiveCocktail(Request request)
    {
        Waiting waiting = request.Player.Get<Waiting>();
        if (waiting.Cocktail > server.Now)
            throw request.RefuseCollected();
        long bonus = BonusOf(request.Player);
        request.Player.Pay(bonus, "Cocktail");
        bool isFrenzy = server.Desk<Commerce.Boosters>().Runs(request.Player, Commerce.Booster.CocktailFrenzy);
        waiting.Cocktail = server.Now + (isFrenzy ? s_cocktailWait / 4 : s_cocktailWait);
        waiting.CocktailFactor = waiting.CocktailDay == server.Today ? Math.Min(MostCocktails, waiting.CocktailFactor + 1) : 2;
        waiting.CocktailDay = server.Today;
        AddCocktail(request, bonus);
    }
}
