using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>
/// The player chooses between respins, in which prize symbols grow together into blocks, and free spins with wilds that fill their reels.
/// The respins are drawn at once, and thrown away if he takes the free spins.
/// </summary>
sealed class BlockRespins : RespinGame
{
    public const int OfferedRespins = 5, OfferedFreeSpins = 8;
    const int Cells = 15, Rows = 3;
    const double Lands = 0.08;

    static readonly string s_offer = $"{OfferedRespins},{OfferedFreeSpins}", s_openChoice = $";158:0_{s_offer}";

    /// <summary>What a large block pays for each of its cells; 0 is a jackpot that fits its size.</summary>
    static readonly (int Stakes, int Weight)[] s_rates = [(3, 20), (4, 30), (6, 25), (10, 11), (0, 14)];

    public override string Describe(MachineState state, long stake) => Keep(0, 0, 0, "");

    static string Keep(int left, int all, long bet, string blocks) => $"159:{Jackpots}_{left}-{all}_{bet}_0_{blocks}";

    public static bool IsOpen(MachineState state) => state.Saved.EndsWith(s_openChoice, StringComparison.Ordinal);

    public static void TakeRespins(MachineState state) =>
        state.Saved = state.Saved.Replace(s_openChoice, "").Replace("_0-0_", $"_{OfferedRespins}-{OfferedRespins}_");

    protected override XElement Plain(int[] cells, MachineState state, Random random) => Spin(cells, $"159:{Pots}{Suspense(cells, Rows)}");

    protected override XElement Free(int[] cells, MachineState state, Random random) => Find(cells, Symbols.Wild) is { Length: > 0 } wilds
        ? Spin(cells, null, ("isExpWild", List(wilds)), ("wilds", List(WholeReels(wilds, Rows)))) : Spin(cells);

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        SortedDictionary<int, int> board = DrawPrizes(cells, random);
        List<Block> blocks = Block.Join(board.Keys);
        yield return Spin(cells, $"158:{s_offer};159:{Pots}_1_0-0__{List(blocks)}{Suspense(cells, Rows)}",
            ("saves", Keep(0, 0, state.Bet, List(blocks)) + s_openChoice));

        for (int left = OfferedRespins - 1; left >= 0; left--)
        {
            Block[] before = [.. blocks, .. Land(board, Enumerable.Range(0, Cells), Lands, random).Select(cell => new Block(cell, 1, 1))];
            blocks = Block.Join(board.Keys);
            string play = $"159:{Pots}_1_{left}-{OfferedRespins}_{string.Join('-', before.Except(blocks).Select(block => block.Index))}_";
            if (left > 0)
            {
                yield return Respin(Cells, board.Keys, play + List(blocks), Keep(left, OfferedRespins, state.Bet, List(blocks)), 0, random);
                continue;
            }
            int[] prizes = [.. blocks.Select(block => block.Area == 1 ? board[block.Corner] : DrawPrize(block, random))];
            string opened = List(blocks.Select((block, place) => $"{block}~{place}~{Write(prizes[place])}{Choices(block)}"));
            yield return Respin(Cells, board.Keys, $"{play}{opened}_0_{Coins(prizes.Sum(Stakes))}", null, prizes.Sum(Stakes), random);
        }
    }

    static int JackpotOf(Block block) => block.Area switch { Cells => Grand, >= 8 => Major, _ => Minor };

    static int DrawPrize(Block block, Random random) =>
        block.Area < Cells && random.Weigh(s_rates) is > 0 and var rate ? rate * block.Area : JackpotOf(block);

    /// <summary>A large block is tapped, and rolls through all that it might pay.</summary>
    static string Choices(Block block) =>
        block.Area == 1 ? "" : $"~{string.Join('|', s_rates.Select(rate => rate.Stakes > 0 ? rate.Stakes * block.Area : JackpotOf(block)))}=";
}
