using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>
/// Chilies with prizes come in the lowest row and climb one cell with each spin. A wild behind one of them wins its prize and turns them
/// all wild. Scatters win picks that hold the free spins.
/// </summary>
sealed class Chilies : PrizeGame
{
    const int Rows = 4, Reels = 5, Lines = 40, Picks = 5, OneMorePick = -1;
    const double Comes = 0.1;

    /// <summary>The chilies' prizes by cell.</summary>
    static Dictionary<int, long> Board(MachineState state) => state.Sheet("chilies");

    /// <summary>The bet that they came with, and the spins that have moved them.</summary>
    static ref long Bet(MachineState state) => ref state.Counts[0];
    static ref long Moves(MachineState state) => ref state.Counts[1];

    public override string Describe(MachineState state, long stake) => $"175:{Jackpots}_{Bet(state)}_{Tell(state, stakes => $"{stakes * Bet(state) * Lines}")}";

    protected override bool Begins(int[] cells) => Find(cells, Symbols.Scatter).Length >= 3;

    protected override XElement Plain(int[] cells, MachineState state, Random random) => Climb(cells, state, hasJackpots: true, random);

    protected override XElement Free(int[] cells, MachineState state, Random random) => Climb(cells, state, hasJackpots: false, random);

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        List<int> picks = [];
        while (picks.Count(pick => pick > 0) < Picks)
            picks.Add(random.Next(6) == 0 ? OneMorePick : random.Next(1, 4));
        int spins = picks.Where(pick => pick > 0).Sum();
        XElement spin = Free(cells, state, random);
        Tell(spin, $"176:{Picks}_{List(picks)}_{spins}");
        spin.SetAttributeValue("spins", spins);
        return [spin];
    }

    /// <param name="hasJackpots">A jackpot has a show of its own, for which free spins leave no room.</param>
    static XElement Climb(int[] cells, MachineState state, bool hasJackpots, Random random)
    {
        Dictionary<int, long> board = Move(state, hasJackpots, random);
        foreach (int cell in board.Keys.Where(cell => !hasJackpots && board[cell] < 0 && cells[cell] == Symbols.Wild))
            cells[cell] = 9;
        int[] paying = [.. board.Keys.Where(cell => cells[cell] == Symbols.Wild)];
        string play = $"175:{Pots}_{state.Bet}_{Tell(state, Coins)}_{List(paying.Select(cell => Name(cell, state)))}".TrimEnd('_');
        if (paying.Length == 0)
            return Spin(cells, play);

        string wilds = List(board.Keys.Where(cell => cells[cell] != Symbols.Scatter));
        int[] prizes = [.. paying.Select(cell => (int)board[cell])];
        return Spin(cells, $"{play};178:{wilds}", ("wilds", wilds), ("pays", prizes.Where(prize => prize > 0).Sum()),
            ("prize", prizes.Where(prize => prize < 0).Sum(Stakes)));
    }

    /// <summary>There is never more than one jackpot among them.</summary>
    static Dictionary<int, long> Move(MachineState state, bool hasJackpots, Random random)
    {
        Dictionary<int, long> board = Board(state);
        KeyValuePair<int, long>[] staying = [.. board.Where(chili => Bet(state) == state.Bet && chili.Key % Rows < Rows - 1)];
        board.Clear();
        Bet(state) = state.Bet;
        Moves(state)++;
        foreach ((int cell, long prize) in staying)
            board[cell + 1] = prize;
        for (int reel = 0; reel < Reels; reel++)
        {
            if (random.NextDouble() >= Comes)
                continue;
            long prize = DrawPrize(random);
            bool mayBeJackpot = hasJackpots && board.Values.All(other => other > 0);
            if (prize > 0 || mayBeJackpot)
                board[reel * Rows] = prize;
        }
        return board;
    }

    /// <summary>Two characters that stay the same as it climbs: its reel, and the spin that brought it.</summary>
    static string Name(int cell, MachineState state) => $"{cell / Rows}{(Moves(state) - cell % Rows) % 10}";

    static string Tell(MachineState state, Func<int, string> coins) =>
        List(Board(state).Select(chili => $"{Name(chili.Key, state)}~{chili.Key}~{Math.Min(0, chili.Value)}~{coins(Stakes((int)chili.Value))}"));
}
