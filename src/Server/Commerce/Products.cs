using Server.Players;

namespace Server.Commerce;

/// <summary>Something that the store sells.</summary>
/// <param name="Pid">Without "_", which joins it to its price in some replies.</param>
/// <param name="Units">Coins, in the measure that grows with the player's level.</param>
/// <param name="Days">A card that pays its coins every day for so long.</param>
sealed record Product(string Pid, decimal Price, long Units, int VipPoints, int Days = 0)
{
    public Booster[] Boosters { get; init; } = [];

    public long CoinsFor(Player player) => Units * player.Unit();
}

static class Products
{
    public const string MonthlyCard = "monthly.card", SecondDailySpin = "mega.spin.299", TournamentWheel = "tournament.wheel.499";
    public const string LuckyWheel = "lucky.wheel.299", MultiplierSpin = "multiplier.spin.199";

    /// <summary>The shop's coin packs, the smallest first.</summary>
    public static readonly Product[] Packs =
    [
        new("coins.199", 1.99m, 100, 20),
        new("coins.499", 4.99m, 300, 50),
        new("coins.999", 9.99m, 750, 100) { Boosters = [new(Booster.DoubleExperience, 30)] },
        new("coins.1999", 19.99m, 1800, 200) { Boosters = [new(Booster.DoubleExperience, 60)] },
        new("coins.4999", 49.99m, 5500, 500) { Boosters = [new(Booster.DoubleExperience, 120), new(Booster.SuperPiggy, 120)] },
        new("coins.9999", 99.99m, 13_000, 1000) { Boosters = [new(Booster.DoubleExperience, 240), new(Booster.SuperPiggy, 240)] },
    ];

    /// <summary>Boosters on sale; those of one kind stand together.</summary>
    public static readonly Product[] BoosterPacks =
    [
        new("xp.299", 2.99m, 0, 30, 1) { Boosters = [new(Booster.DoubleExperience, 24 * 60)] },
        new("xp.799", 7.99m, 0, 80, 3) { Boosters = [new(Booster.DoubleExperience, 3 * 24 * 60)] },
        new("piggy.299", 2.99m, 0, 30, 1) { Boosters = [new(Booster.SuperPiggy, 24 * 60)] },
        new("cocktail.299", 2.99m, 0, 30, 1) { Boosters = [new(Booster.CocktailFrenzy, 24 * 60)] },
        new("cashback.299", 2.99m, 0, 30, 1) { Boosters = [new(Booster.DoubleCashBack, 24 * 60)] },
        new("level.299", 2.99m, 0, 30, 1) { Boosters = [new(Booster.LevelBoost, 24 * 60)] },
    ];

    static readonly Product[] s_others =
    [
        new(FirstBuy, 1.99m, 300, 40),
        new(MonthlyCard, 9.99m, 50, 100, 30),
        new(PiggyBank.Pid, 2.99m, 0, 30),
        new(SecondDailySpin, 2.99m, 0, 30),
        new(TournamentWheel, 4.99m, 0, 50),
        new(LuckyWheel, 2.99m, 0, 30),
        new(MultiplierSpin, 1.99m, 0, 20),
    ];

    static readonly Dictionary<string, Product> s_byPid = Packs.Concat(BoosterPacks).Concat(s_others).ToDictionary(product => product.Pid);

    /// <summary>One for a player who has never bought, at a third of its price.</summary>
    public const string FirstBuy = "first.buy.199";

    public static Product? Find(string pid) => s_byPid.GetValueOrDefault(pid);
}
