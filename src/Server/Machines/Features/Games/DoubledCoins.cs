using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Five coins or more pay and light a lamp. With the fifth lamp the best of them doubles, or becomes a jackpot.</summary>
sealed class DoubledCoins : PrizeGame
{
    const int Needed = 5, Lamps = 5;

    /// <summary>0 doubles the coin.</summary>
    static readonly (int Prize, int Weight)[] s_gifts = [(0, 600), (Mini, 280), (Minor, 100), (Major, 18), (Grand, 2)];

    /// <summary>The bets on a line that open the jackpots from Mini to Grand.</summary>
    static readonly int[] s_unlockBets = [1, 1, 20, 50];

    protected override int Symbol => 22;

    public override string Describe(MachineState state, long stake) => $"187:{Jackpots}_{List(s_unlockBets)}_{Lit(state.Collected)}_{state.Counts[0]}";

    protected override bool Begins(int[] cells) => cells.Count(icon => icon == Symbol) >= Needed;

    /// <param name="kind">Of the free spins that the scatters win, from 1 to 3.</param>
    string Tell(string coins, string doubled, int lamps, int kind = 1) => $"187:{Pots}_{kind}_{coins}_{doubled}___{Lit(lamps)}";

    string Lit(int lamps) => List(Enumerable.Repeat(Symbol, lamps));

    /// <summary>Lamps belong to one bet; another one puts them out.</summary>
    static int Burning(MachineState state)
    {
        if (state.Counts[0] != state.Bet)
            (state.Counts[0], state.Collected) = (state.Bet, 0);
        return state.Collected;
    }

    protected override XElement Plain(int[] cells, MachineState state, Random random) => Spin(cells,
        Tell("", "", Burning(state), Math.Max(1, Find(cells, Symbols.Scatter).Length - 2)));

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        SortedDictionary<int, int> coins = new(DrawPrizes(cells, random).ToDictionary(coin => coin.Key, coin => Unlocked(coin.Value, state, s_unlockBets)));
        (string shown, string doubled, int lamps) = (List(coins.Select(coin => $"{coin.Key}~{Write(coin.Value)}")), "", Burning(state) + 1);
        state.Collected = lamps % Lamps;
        if (lamps == Lamps && coins.MaxBy(coin => coin.Value) is (var cell, > 0 and var best))
        {
            coins[cell] = random.Weigh(s_gifts) is < 0 and var jackpot ? Unlocked(jackpot, state, s_unlockBets) : 2 * best;
            doubled = $"{cell}~{Write(coins[cell])}";
        }
        return [Spin(cells, Tell(shown, doubled, lamps), ("pays", coins.Values.Sum(Stakes)))];
    }
}
