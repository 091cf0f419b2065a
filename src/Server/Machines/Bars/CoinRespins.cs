using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Five coins hold their cells for three respins, and three again after each new one. In the end they pay what stands on them.</summary>
sealed class CoinRespins() : JackpotBar(107, hasMini: false)
{
    const int Coin = 20, Needed = 5, Respins = 3;
    const double Lands = 0.045;
    const string Name = "respins";

    public override Trick[] Tricks => [new(Name, 190, Spin), new("coins", 12, Tease)];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        $"{base.Describe(machine, state, entry)}_{Kept(state).Count}_" + (Kept(state).Count > 0 ? $"{Respins}_{Labels(state, machine)}" : "0");

    /// <summary>What stands on each held coin: stakes, or a jackpot from -1 down.</summary>
    static Dictionary<int, long> Board(MachineState state) => state.Sheet("coins");

    static string Labels(MachineState state, Machine machine) => List(Board(state).Select(coin =>
        coin.Value < 0 ? $"{coin.Key}-1-{-1 - coin.Value}" : $"{coin.Key}-0-{coin.Value * state.Bet * machine.Lines.Count}"));

    static long Draw(Draft spin) => spin.OneOf(1, 1, 1, 2, 2, 3, 5, 8);

    /// <summary>Some coins land, but too few to be held.</summary>
    void Tease(Draft spin) => Tell(spin, 0, 0, List(spin.Strew(Coin, 1, 3).Select(cell => $"{cell}-0-{Draw(spin) * spin.Stake}")));

    void Spin(Draft spin)
    {
        (Dictionary<int, long> board, Progress left) = (Board(spin.State), Kept(spin.State));
        spin.HasLines = board.Count == 0;       // the first one is a paid spin
        int[] landed = board.Count == 0 ? spin.PickCells(Needed)
            : [.. Enumerable.Range(0, spin.Cells.Length).Where(cell => !board.ContainsKey(cell) && spin.Random.NextDouble() < Lands)];
        foreach (int cell in landed)
            board[cell] = spin.OnceIn(25) ? -1 - DrawTier(spin) : Draw(spin);
        left.Count = board.Count == spin.Cells.Length ? 0 : landed.Length > 0 ? Respins : left.Count - 1;
        spin.Put(Coin, board.Keys);
        string labels = Labels(spin.State, spin.Machine);
        if (left.Count > 0)
        {
            Tell(spin, left.Count, Respins, labels);
            spin.GoOn(Name, isFree: true);
            return;
        }
        spin.HasJackpot = board.Values.Any(value => value < 0);
        spin.Coins = board.Values.Sum(value => value < 0 ? Stakes(-1 - (int)value) : value) * spin.Stake;
        Tell(spin, 0, Respins, labels, spin.Coins);
        board.Clear();
    }
}
