namespace Server.Machines.Features.Told;

/// <summary>
/// Balls mark their cell on a card, of which each bet has its own. A full row, column or diagonal pays its cells; the free one in the
/// middle gets its prize from a reel.
/// </summary>
sealed class Bingo : Teller
{
    const int Ball = 20, Side = 5, Middle = 12;
    const string CardOf = "card ";
    static readonly int[] s_jackpots = [8, 20, 60, 300], s_start = [1, 9, 15, 23], s_reel = [1, 2, -1, 3, 5, -2, 2, 10, -3, 1, -4];

    static readonly int[][] s_lines =
    [
        .. Enumerable.Range(0, Side).SelectMany(i => (int[][])[Line(i * Side, 1), Line(i, Side)]), Line(0, Side + 1), Line(Side - 1, Side - 1),
    ];

    public override string[] Asks => [Draft.Free, "ball", "middle"];

    static int[] Line(int first, int step) => [.. Enumerable.Range(0, Side).Select(i => first + i * step)];

    public override string Describe(MachineState state, long stake) => Draft.Entry(177, Four, s_jackpots, state.Bet,
        s_start.Select(cell => $"{cell}-1"),
        string.Join('|', state.Sheets.Keys.Where(name => name.StartsWith(CardOf)).Select(name => long.Parse(name[CardOf.Length..])).ToArray()
            .Select(bet => $"{bet}={Draft.Text(Entries(state, bet))}={Draft.Text(Hints(state.Sheet(CardOf + bet)))}")));

    static Dictionary<int, long> Codes(MachineState state, long bet) => state.Sheet($"jackpots {bet}");

    static string[] Entries(MachineState state, long bet) => [.. state.Sheet(CardOf + bet)
        .Select(cell => $"{cell.Key}~{cell.Value}" + (Codes(state, bet).TryGetValue(cell.Key, out long code) ? $"~{code}" : ""))];

    static int[] Missing(Dictionary<int, long> card, int[] line) => Array.FindAll(line, cell => cell != Middle && !card.ContainsKey(cell));

    static int[] Hints(Dictionary<int, long> card) =>
        [.. s_lines.Select(line => Missing(card, line)).Where(missing => missing.Length == 1).Select(missing => missing[0]).Distinct()];

    protected override void Tell(Draft spin)
    {
        spin.Put(Symbols.Wild, [Middle]);
        long bet = spin.State.Bet;
        Dictionary<int, long> card = spin.State.Sheet(CardOf + bet), codes = Codes(spin.State, bet);
        if (card.Count == 0)
            Begin(spin, card);

        int[] balls = spin.IsAsked("bingo") ? Missing(card, s_lines[0]) : spin.IsAsked("middle") ? Missing(card, s_lines[^1])
            : spin.Comes("ball", 6) ? spin.PickCells(1 + spin.Weigh(6, 3, 1)) : [];
        if (balls.Length == 0)
            return;
        spin.Put(Ball, balls);
        string[] landed = [.. balls.Select(cell => $"{cell}~{Mark(spin, card, codes, cell)}")], entries = Entries(spin.State, bet);
        int[] won = [.. s_lines.Where(line => Missing(card, line).Length == 0).SelectMany(line => line).Distinct()];
        if (won.Length == 0)
        {
            spin.Tell(177, Four, bet, landed, entries, Hints(card));
            return;
        }

        long[]? reel = won.Contains(Middle) ? [.. s_reel.Select(prize => prize < 0 ? prize : prize * spin.Stake)] : null;
        int stop = reel is null ? -1 : spin.Weigh(60, 60, 20, 40, 20, 8, 60, 10, 3, 60, 1);
        long[] prizes = [.. won.SelectMany(cell => cell == Middle ? [reel![stop]] : (long[])[card[cell], codes.GetValueOrDefault(cell)])];
        long jackpots = prizes.Where(prize => prize < 0).Sum(code => s_jackpots[-code - 1] * spin.Stake),
            total = jackpots + prizes.Where(prize => prize > 0).Sum();
        spin.Show(total, jackpots > 0);
        codes.Clear();
        Begin(spin, card);
        spin.Tell(177, Four, bet, landed, entries, "", won, reel, stop, Pairs(card, '-'), jackpots, total);
    }

    static void Begin(Draft spin, Dictionary<int, long> card)
    {
        card.Clear();
        foreach (int cell in s_start)
            card[cell] = spin.Stake;
    }

    /// <summary>Returns what stands on the ball.</summary>
    static long Mark(Draft spin, Dictionary<int, long> card, Dictionary<int, long> codes, int cell)
    {
        card.TryAdd(cell, 0);
        if (!codes.ContainsKey(cell) && spin.Random.Next(25) == 0)
            return codes[cell] = -1 - spin.Weigh(70, 24, 5, 1);
        long coins = spin.Stake * spin.OneOf(1, 1, 2, 2, 2, 4, 4, 6) / 2;
        card[cell] += coins;
        return coins;
    }
}
