using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Respins on two boards, which begin with the same prizes. A pick may add respins, and a full board pays twice.</summary>
sealed class TwinRespins : RespinGame
{
    const int Board = 15, FirstRespins = 5;
    const double Lands = 0.028, Pick = 0.3;

    /// <summary>Now and then it rains prizes, which may fill a board.</summary>
    const double Rains = 0.35, RainOnceIn = 30;
    const string FullBoard = "full-board";

    static readonly int[] s_picks = [2, 3, 4];

    public override string Describe(MachineState state, long stake) => $"157:{Jackpots}_0_0-0__0";

    public override string[] Asks => [FullBoard];

    protected override void Arrange(Machine machine, int[] cells, string asked, Random random)
    {
        if (asked == FullBoard)
            Array.Fill(cells, Symbol);
    }

    protected override XElement Plain(int[] cells, MachineState state, Random random) => Spin(cells, $"157:{Pots}{Suspense(cells, 3)}");

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        SortedDictionary<int, int> board = DrawPrizes(cells, random);
        int[] first = [.. board.Keys];
        foreach (int cell in first)
            board[cell + Board] = board[cell];
        (int used, int all) = (0, FirstRespins);
        double lands = random.OnceIn(RainOnceIn) ? Rains : Lands;
        int pickAt = random.NextDouble() < Pick ? random.Next(FirstRespins) + 1 : 0;
        string copies = List(first.Select(cell => $"{cell}~0~{cell + Board}"));
        yield return Spin(WithoutScatters(cells), $"157:{Pots}_1_0-{all}_{copies}_{Prizes()}{Suspense(cells, 3)}", ("saves", Saves()));

        while (used < all)
        {
            Land(board, Enumerable.Range(0, 2 * Board), lands, random);
            int added = ++used == pickAt ? s_picks[random.Next(s_picks.Length)] : 0;
            all += added;
            (int Panel, int Rate, int Stakes)[] panels = [Panel(1, Board), Panel(2, 0)];
            int total = used < all ? 0 : panels.Sum(panel => panel.Rate * panel.Stakes);
            string end = used < all ? "" : $"{List(panels.Where(panel => panel.Rate > 1).Select(panel => $"{panel.Panel}-{panel.Rate}"))}_0_0_{Coins(total)}";
            string play = $"157:{Pots}_1_{used}-{all}__{Prizes()}_{(added > 0 ? $"{added}-{List(s_picks)}" : "")}_{end}";
            yield return Respin(2 * Board, board.Keys, play, Saves(), total, random);
        }

        (int, int, int) Panel(int number, int from)
        {
            int[] prizes = [.. board.Where(prize => prize.Key >= from && prize.Key < from + Board).Select(prize => prize.Value)];
            return (number, prizes.Length == Board ? 2 : 1, prizes.Sum(Stakes));
        }

        string Prizes() => List(board.Select(prize => $"{prize.Key}~{Write(prize.Value)}"));

        string? Saves() => used < all ? $"157:{Jackpots}_1_{used}-{all}_{Prizes()}_{state.Bet}" : null;
    }
}
