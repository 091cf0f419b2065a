using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Every wild throws a coin into a bag, which two of them open: it drops wilds onto cells, one perhaps with a jackpot, or fills whole reels.</summary>
sealed class MoneyBag : PrizeGame
{
    const int Needed = 2, OntoCells = 0, OntoReels = 1;

    /// <summary>The first cell of each reel, then the number of all cells.</summary>
    static readonly int[] s_starts = [0, 6, 13, 20, 27, 33];

    static readonly (int Jackpot, int Weight)[] s_jackpots = [(0, 926), (Mini, 52), (Minor, 18), (Major, 3), (Grand, 1)];

    public override string Describe(MachineState state, long stake) => $"198:{Jackpots}_";

    protected override bool Begins(int[] cells) => Find(cells, Symbols.Wild).Length >= Needed;

    protected override bool IsAwaited(bool isFreeSpin) => true;

    protected override XElement Plain(int[] cells, MachineState state, Random random) => Spin(cells, Thrown(cells));

    protected override XElement Free(int[] cells, MachineState state, Random random) =>
        Begins(cells) ? Open(cells, 0, random) : Plain(cells, state, random);

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random) => [Open(cells, random.Weigh(s_jackpots), random)];

    /// <param name="jackpot">0 for none. It has a show of its own, for which free spins leave no room.</param>
    static XElement Open(int[] cells, int jackpot, Random random)
    {
        cells = WithoutScatters(cells);
        return random.Next(4) == 0 ? FillReels(cells, jackpot, random) : DropCoins(cells, jackpot, random);
    }

    static string Thrown(int[] cells) => $"198:{Pots}_{List(Find(cells, Symbols.Wild))}".TrimEnd('_');

    static XElement FillReels(int[] cells, int jackpot, Random random)
    {
        int[] reels = [.. SomeOf(s_starts.Length - 1, random.Next(1, 3), random).Order()];
        int[] wilds = [.. reels.SelectMany(reel => Enumerable.Range(s_starts[reel], s_starts[reel + 1] - s_starts[reel])).Shuffled(random)];
        return Drop(cells, $"{OntoReels}_{List(reels)}", wilds, jackpot);
    }

    static XElement DropCoins(int[] cells, int jackpot, Random random)
    {
        int[] hit = [.. SomeOf(cells.Length, cells.Length, random).Where(cell => cells[cell] != Symbols.Wild).Take(random.Next(4, 10))];
        return Drop(cells, $"{OntoCells}_{string.Join('~', hit.Chunk(3).Select(List))}", hit, jackpot);
    }

    /// <summary>One of the wilds may bring a jackpot.</summary>
    static XElement Drop(int[] cells, string way, int[] wilds, int jackpot)
    {
        string play = $"{Thrown(cells)}_{way}";
        return jackpot < 0
            ? Spin(cells, $"{play}_{wilds[^1]}_{jackpot}_{Coins(Stakes(jackpot))}", ("wilds", List(wilds)), ("prize", Stakes(jackpot)))
            : Spin(cells, play, ("wilds", List(wilds)));
    }
}
