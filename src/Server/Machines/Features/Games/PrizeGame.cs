namespace Server.Machines.Features.Games;

/// <summary>A game with prizes on symbols. A prize is a number of stakes, or -1 to -4 for the jackpots from Mini to Grand.</summary>
abstract class PrizeGame : DrawnGame
{
    protected const int Mini = -1, Minor = -2, Major = -3, Grand = -4;

    static readonly int[] s_jackpots = [10, 25, 100, 500];

    static readonly (int Prize, int Weight)[] s_prizes =
        [(1, 5200), (2, 2600), (3, 1100), (5, 600), (8, 220), (Mini, 200), (Minor, 70), (Major, 8), (Grand, 2)];

    /// <summary>How the lobby's play data begins: what the jackpots hold, and their multiples of the stake.</summary>
    protected static string Jackpots { get; } = $"{Pots}_{List(s_jackpots)}";

    protected virtual int Symbol => 20;

    protected static int DrawPrize(Random random) => random.Weigh(s_prizes);

    /// <summary>A prize for every prize symbol, by cell.</summary>
    protected SortedDictionary<int, int> DrawPrizes(int[] cells, Random random) => new(Find(cells, Symbol).ToDictionary(cell => cell, _ => DrawPrize(random)));

    public static int Stakes(int prize) => prize < 0 ? s_jackpots[-prize - 1] : prize;

    protected static string Write(int prize) => prize < 0 ? prize.ToString() : Coins(prize);

    /// <summary>Cell, kind and prize of each.</summary>
    protected static string Write(IEnumerable<KeyValuePair<int, int>> prizes) =>
        List(prizes.Select(prize => $"{prize.Key}~{(prize.Value < 0 ? 1 : 0)}~{Write(prize.Value)}"));
}
