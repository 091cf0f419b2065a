using System.Globalization;

namespace Game.Data.Commerce;

/// <summary>A kind of purchase: what the partners hear of it, and how the server verifies it.</summary>
/// <param name="Number">What the selling screen gives: one of these, or the number of a promotion.</param>
/// <param name="Tag">Its name in the lines about it.</param>
sealed record PurchaseKind(int Number, string Tag)
{
    public const int First = 1, Gift = 2, OutOfCoins = 4, ShopPack = 5, Product = 7, PiggyBank = 30, DailyWheel = 31, TournamentWheel = 32, Monthly = 33,
        MultiplierWheel = 34, LuckyWheel = 35, Pack = 36, NoAds = 37, Booster = 38, Premium = 39, Special = 40;
    public const int Banner = 888888;

    static readonly PurchaseKind[] s_all =
    [
        new(First, "FIRST"),
        new(Gift, "GIFT"),
        new(OutOfCoins, "EVENT"),
        new(ShopPack, "SHOP"),
        new(Monthly, "MONTHLY"),
        new(Pack, "ACT"),
        new(NoAds, "AD"),
        new(Booster, "PROP") { IsAnnounced = false },
        new(Premium, "PREMIUM") { IsAnnounced = false },
        new(Special, "SPECIAL") { IsAnnounced = false },
        new(DailyWheel, "MEGA") { PackNumber = 0, Sells = () => Player.V_PlayerDayPayBonus.Pid2, Action = "getMegaSpinPay", Source = 1 },
        new(PiggyBank, "PIGY") { PackNumber = 0, Sells = () => Player.V_PigInfo.PigPid, Action = "getPiggyPay", Source = 3, JournalType = 1 },
        new(TournamentWheel, "TOUR_MEGA") { PackNumber = 0, Sells = () => Race.V_GetRaceEndInfo?.TurntablePid, Action = "tourSpinPay", Source = 2 },
        new(MultiplierWheel, "MUL")
        {
            IsAnnounced = false,
            Sells = () => Settings.SpinTurntable_pid,
            Action = "winMultiplyPay",
            ReportsPayment = false,
            ReportsPlayer = false,
        },
        new(LuckyWheel, "SUPER_MEGA") { IsAnnounced = false, Sells = () => Settings.SpinTurntable2_pid, Action = "luckySpinPay", ReportsPlayer = false },
    ];

    /// <summary>The one product that it sells now; null for packs of the shop, which differ in nothing but their tags.</summary>
    public Func<string?>? Sells { get; init; }

    public bool IsPack => Sells is null;

    /// <summary>Brings boosters in place of coins.</summary>
    public bool IsBooster => Tag is "PROP" or "PREMIUM";

    /// <summary>Its name is told when its offer opens, too; else its number.</summary>
    public bool IsAnnounced { get; init; } = true;

    /// <summary>The number with which it counts as a pack when its product has changed meanwhile.</summary>
    public int PackNumber { get; init; } = Number;

    /// <summary>The action that verifies it, and the names of the receipt and its signature there.</summary>
    public string Action { get; init; } = "getPayVerify";
    public string ReceiptField => IsPack ? "pay" : "str1";
    public string SignField => IsPack ? "sign" : "str2";

    /// <summary>Type of its record in the journal of pending purchases, 0 for none.</summary>
    public int JournalType { get => IsPack ? 3 : field; init; }

    /// <summary>What the partners are told: the payment, and the player's state when he bought.</summary>
    public bool ReportsPayment { get; init; } = true;
    public bool ReportsPlayer { get; init; } = true;

    /// <summary>Where its coins come from in the partners' lines, -1 when they aren't told.</summary>
    public int Source { get => IsPack ? 0 : field; init; } = -1;

    public string OfferTag => IsAnnounced ? Tag : TagOf(Number);

    public static PurchaseKind Of(int number) => Array.Find(s_all, kind => kind.Number == number) ?? new(number, TagOf(number));

    /// <summary>Whose product is it? Null for a pack of the shop.</summary>
    public static PurchaseKind? SellerOf(string pid) => Array.Find(s_all, kind => kind.Sells?.Invoke() == pid);

    public static PurchaseKind PackOf(int number) => Of(number) is { IsPack: true } pack ? pack : new(number, TagOf(number));

    static string TagOf(int number) => number > 3 ? "ACTI" + number.ToString("n0", CultureInfo.InvariantCulture) : "";
}
