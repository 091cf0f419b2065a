using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Three respins on the reels themselves, and three again after each new prize. A full board wins the Grand, too.</summary>
abstract class LinkRespins : RespinGame
{
    protected const int Cells = 15, Rows = 3;

    /// <summary>Multiples of the stake from which a prize is written in the second colour, and in the third.</summary>
    const string Colors = "3,8";

    const double Lands = 0.055;

    protected abstract int PlayType { get; }

    /// <param name="respins">Kind, respins left, locked prizes and the way to the Grand.</param>
    /// <param name="end">Jackpot, total, and the prizes outside the respins.</param>
    protected abstract string Tell(string respins, string end, int[] crowned, int[] raised, SortedDictionary<int, int> board);

    /// <summary>Cells that get a prize when the reels stand.</summary>
    protected virtual int[] Crown(SortedDictionary<int, int> board, Random random) => [];

    /// <summary>Cells whose prize grows when the reels stand.</summary>
    protected virtual int[] Raise(SortedDictionary<int, int> board, Random random) => [];

    public override string Describe(MachineState state, long stake) => Keep(0, 0, "", "");

    string Keep(long bet, int left, string prizes, string progress) => $"{PlayType}:{Jackpots}_{bet}_0_{left}_{prizes}_{progress}_{Colors}";

    protected override XElement Plain(int[] cells, MachineState state, Random random) =>
        Spin(cells, Tell("___", $"__{Write(DrawPrizes(cells, random))}", [], [], []) + Suspense(cells, Rows));

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        SortedDictionary<int, int> board = DrawPrizes(cells, random);
        int left = Respins;
        yield return Spin(WithoutScatters(cells), Tell($"0_{left}_{Write(board)}_{Progress()}", "", [], [], board) + Suspense(cells, Rows), ("saves", Saves()));

        while (left > 0)
        {
            int[] landed = Land(board, Enumerable.Range(0, Cells), Lands, random), crowned = Crown(board, random);
            left = board.Count == Cells ? 0 : landed.Length + crowned.Length > 0 ? Respins : left - 1;
            string before = Write(board);
            int[] raised = Raise(board, random);
            int grand = board.Count == Cells ? Stakes(Grand) : 0, total = left > 0 ? 0 : board.Values.Sum(Stakes) + grand;
            string play = Tell($"0_{left}_{before}_{Progress()}{(grand > 0 ? "-" + Coins(grand) : "")}", $"{Coins(grand)}_{Coins(total)}",
                crowned, raised, board);
            yield return Respin(Cells, board.Keys.Except(crowned), play, Saves(), total, random);
        }

        string Progress() => $"{Cells}-{board.Count}";

        string? Saves() => left > 0 ? Keep(state.Bet, left, Write(board), Progress()) : null;
    }
}
