namespace Server.Machines.Features.Games;

/// <summary>Respins in which the King may bring more prizes, and the Queen may double some.</summary>
sealed class RoyalRespins : LinkRespins
{
    const double Visit = 0.07;

    protected override int PlayType => 202;

    protected override string Tell(string respins, string end, int[] crowned, int[] raised, SortedDictionary<int, int> board) =>
        $"202:{Pots}_{List(crowned)}_{respins}_{Write(board.Where(prize => raised.Contains(prize.Key)))}_{end}";

    /// <summary>The King's prizes. He leaves the last cells to luck.</summary>
    protected override int[] Crown(SortedDictionary<int, int> board, Random random) => board.Count < 10 && random.NextDouble() < Visit
        ? Land(board, Enumerable.Range(0, Cells).Except(board.Keys).Shuffled(random).Take(2), 1, random) : [];

    protected override int[] Raise(SortedDictionary<int, int> board, Random random)
    {
        int[] raised = random.NextDouble() < Visit ? [.. board.Keys.Where(cell => board[cell] > 0).Shuffled(random).Take(3)] : [];
        foreach (int cell in raised)
            board[cell] *= 2;
        return raised;
    }
}
