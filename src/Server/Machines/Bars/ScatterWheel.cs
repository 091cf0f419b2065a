namespace Server.Machines.Bars;

/// <summary>Three wheels on the reels turn a wheel: free spins, coins, or tokens for the machine's collect bar.</summary>
sealed class ScatterWheel : Bar
{
    public const int Wheel = 9;

    const int Coins = 3, Tokens = 4, CoinStakes = 8, TokenCount = 8;

    static readonly int[] s_spins = [5, 8, 12];

    public override Trick[] Tricks =>
    [
        new("wheel", 146, spin => Turn(spin, spin.Random.Next(5))),
        new("wheel-spins", 0, spin => Turn(spin, 0)),
        new("wheel-tokens", 0, spin => Turn(spin, Tokens)),
        new("wheels", 11.3, spin => spin.Strew(Wheel, 1, 2)),
    ];

    static void Turn(Draft spin, int result)
    {
        spin.Strew(Wheel, 3, 3);
        if (result == Tokens && Collector.Bar(spin.State).Count + TokenCount >= Collector.Needed)
            result = Coins;     // the game would show the full bar before the wheel that fills it
        if (result == Tokens)
        {
            spin.Say("ic_nums", Collector.Needed);
            spin.Say("ic_bonus", Collector.Add(spin, TokenCount).Worth);
        }
        else if (result == Coins)
            spin.Coins = CoinStakes * spin.Stake;
        else
            spin.FreeSpins = s_spins[result];
        spin.Tell(result < Coins ? 37 : 39, $"{result}_{List(s_spins)},{CoinStakes * spin.Stake},{TokenCount}");
    }
}
