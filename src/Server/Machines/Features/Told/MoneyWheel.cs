namespace Server.Machines.Features.Told;

/// <summary>
/// Some wilds multiply. Three bonus symbols turn the money wheel: coins, free spins, five jackpots, or a better wheel.
/// Now and then a jackpot comes by itself.
/// </summary>
sealed class MoneyWheel : Teller
{
    const string Five = Four + ",0";
    const int Coins = 0, Spins = 1, Tier = 2, Upgrade = 3;
    static readonly int[] s_jackpots = [8, 20, 40, 100, 500], s_factors = [2, 3, 2, 5, 2, 3, 2, 4, 10];

    /// <summary>The bets on a line that open the jackpots, the lowest first.</summary>
    static readonly int[] s_unlockBets = [1, 1, 1, 20, 50];

    static readonly (int Kind, int Value, int Weight)[][] s_wheels =
    [
        [(Upgrade, 0, 12), (Coins, 4, 14), (Tier, -1, 10), (Coins, 10, 8), (Spins, 8, 8), (Coins, 6, 12),
            (Upgrade, 0, 12), (Coins, 3, 14), (Tier, -2, 4), (Coins, 15, 5), (Spins, 12, 4), (Coins, 5, 12)],
        [(Tier, -5, 1), (Coins, 12, 30), (Tier, -2, 16), (Coins, 25, 14), (Spins, 15, 12), (Coins, 15, 24),
            (Tier, -4, 3), (Coins, 10, 30), (Tier, -3, 8), (Coins, 40, 8), (Spins, 20, 6), (Coins, 20, 20)],
    ];

    public override string[] Asks => [Draft.Free, "wilds", "jackpot"];

    public override string Describe(MachineState state, long stake) => Draft.Entry(192, Five, s_jackpots, s_unlockBets);

    protected override void Tell(Draft spin)
    {
        if (spin.IsAsked("wilds"))
            spin.Put(Symbols.Wild, spin.PickCells(3));
        if (spin.IsPaid && spin.Comes("money-wheel", 110))
            Turn(spin);
        else if (spin.Comes("jackpot", 700) && spin.Weigh(120, 50, 20, Open(spin, 3) ? 6 : 0, Open(spin, 4) ? 1 : 0) is var tier)
        {
            spin.Show(s_jackpots[tier] * spin.Stake, isJackpot: true);
            spin.Tell(192, Five, "", "", $"{-1 - tier}~{s_jackpots[tier] * spin.Stake}");
        }
        if (MultiplyingWilds.Choose(spin, spin.IsAsked("wilds")) is { Count: > 0 } factors)
            spin.Tell(190, string.Join('|', factors.Select(cells => $"{cells.Key}-{Draft.Text(cells)}")));
    }

    /// <summary>The bet is high enough for the jackpot.</summary>
    static bool Open(Draft spin, int tier) => spin.State.Bet >= s_unlockBets[tier];

    static void Turn(Draft spin)
    {
        spin.Celebrate(Symbols.Bonus, 0, 2, 4);
        spin.Tell(155, 4);
        List<string> wheels = [];
        List<int> stops = [];
        (int kind, int value) = (Upgrade, 0);
        while (kind == Upgrade)
        {
            (int Kind, int Value, int Weight)[] wheel = [.. s_wheels[wheels.Count].Select(segment =>
                segment with { Value = Unlocked(segment.Value, spin.State, s_unlockBets) })];
            stops.Add(spin.IsAsked("money-wheel") ? wheels.Count : spin.Weigh([.. wheel.Select(segment => segment.Weight)]));
            wheels.Add(Draft.Text(wheel.Select(segment => $"{segment.Kind}~{segment.Value}")));
            (kind, value, _) = wheel[stops[^1]];
        }

        long jackpot = kind == Tier ? s_jackpots[-value - 1] * spin.Stake : 0, coins = kind == Coins ? value * spin.Stake : 0;
        if (kind == Coins && spin.Comes("money-wheel", 6))
        {
            wheels.Add(Draft.Text(s_factors));
            stops.Add(spin.Weigh([.. s_factors.Select(factor => 30 / factor)]));
            coins *= s_factors[stops[^1]];
        }
        spin.FreeSpins = kind == Spins ? value : 0;
        spin.Show(jackpot + coins, jackpot > 0);
        // a jackpot without its tier is left to the wheel to announce
        spin.Tell(192, Five, string.Join('|', wheels), string.Join('|', stops), jackpot > 0 ? $"0~{jackpot}" : "", coins);
    }
}
