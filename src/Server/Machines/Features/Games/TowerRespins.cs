using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Respins on a board twice as high as the reels. Its upper rows open one by one as prizes land, sooner at a high bet.</summary>
sealed class TowerRespins : RespinGame
{
    const int Reels = 5, Rows = 4, Height = 8;
    const long HighBet = 50;
    const double Lands = 0.045;

    public override string Describe(MachineState state, long stake) => $"153:{Jackpots}_{HighBet}_-1_0___";

    /// <summary>Tells how many are added during free spins.</summary>
    public override void OnFreeSpins(XElement result, Machine machine, MachineState state, int spins, bool isFirst, Random random)
    {
        if (!isFirst)
            Tell(result, $"154:{spins}");
    }

    /// <summary>Cells are counted as on the high board, also on the reels.</summary>
    SortedDictionary<int, int> DrawBoard(int[] cells, Random random) =>
        new(DrawPrizes(cells, random).ToDictionary(prize => prize.Key / Rows * Height + prize.Key % Rows, prize => prize.Value));

    protected override XElement Plain(int[] cells, MachineState state, Random random)
    {
        SortedDictionary<int, int> board = DrawBoard(cells, random);
        return Spin(cells, $"153:{Pots}_{Write(board)}_0_{List(board.Keys)}{Suspense(cells, Rows)}");
    }

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        SortedDictionary<int, int> board = DrawBoard(cells, random);
        (int left, int first, int step) = (Respins, board.Count, state.Bet >= HighBet ? 4 : 5);
        yield return Spin(WithoutScatters(cells), Tell(0) + Suspense(cells, Rows), ("saves", Saves()));

        while (left > 0)
        {
            int open = Rows + Missing().Count(count => count == 0);
            left = Land(board, Enumerable.Range(0, Reels * Height).Where(cell => cell % Height < open), Lands, random).Length > 0 ? Respins : left - 1;
            int total = left > 0 ? 0 : board.Values.Sum(Stakes);
            yield return Respin(Reels * Height, board.Keys, Tell(total), Saves(), total, random);
        }

        IEnumerable<int> Missing() => Enumerable.Range(1, Height - Rows).Select(row => Math.Max(0, first + row * step - board.Count));

        string Tell(int total) => $"153:{Pots}_{Write(board)}_1_{List(board.Keys)}_{left}_{List(Missing())}_{Coins(total)}";

        string? Saves() => left > 0 ? $"153:{Jackpots}_{HighBet}_{left}_{state.Bet}_{Write(board)}_{List(board.Keys)}_{List(Missing())}" : null;
    }
}
