using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Hold and spin: six prize symbols stay where they are, and the other cells spin again for more of them.</summary>
abstract class RespinGame : PrizeGame
{
    protected const int Needed = 6, Respins = 3;

    protected override bool Begins(int[] cells) => cells.Count(icon => icon == Symbol) >= Needed;

    /// <summary>Lets prizes land on the free ones of some cells; returns those cells.</summary>
    protected static int[] Land(SortedDictionary<int, int> board, IEnumerable<int> cells, double chance, Random random)
    {
        int[] landed = [.. cells.Where(cell => !board.ContainsKey(cell) && random.NextDouble() < chance)];
        foreach (int cell in landed)
            board[cell] = DrawPrize(random);
        return landed;
    }

    /// <summary>A respin: prize symbols on some cells, and on the others symbols that count for nothing.</summary>
    protected XElement Respin(int size, IEnumerable<int> prizes, string play, string? saves, int pays, Random random)
    {
        int[] cells = [.. Enumerable.Range(0, size).Select(_ => random.Next(1, 11))];
        foreach (int cell in prizes)
            cells[cell] = Symbol;
        return Spin(cells, play, ("lines", "no"), ("saves", saves), ("pays", pays));
    }

    /// <summary>The reels that spin longer, as only one prize symbol or two are missing.</summary>
    protected string Suspense(int[] cells, int rows)
    {
        int[] reels = [.. Enumerable.Range(1, cells.Length / rows - 1).Where(reel => cells.Take(reel * rows).Count(icon => icon == Symbol) >= Needed - 2)];
        return reels.Length > 0 ? $";155:{List(reels)}" : "";
    }
}
