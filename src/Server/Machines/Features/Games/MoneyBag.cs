using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Every wild throws a coin into a bag, which two of them open: it drops wilds onto cells, one perhaps with a jackpot, or fills whole reels.</summary>
sealed class MoneyBag : PrizeGame
{
    const int Needed = 2, Rows = 3, Reels = 5, CoinsInStep = 2, OntoCells = 0, OntoReels = 1;

    static readonly (int Jackpot, int Weight)[] s_jackpots = [(0, 926), (Mini, 52), (Minor, 18), (Major, 3), (Grand, 1)];

    public override string Describe(MachineState state, long stake) => $"198:{Jackpots}_";

    protected override bool Begins(int[] cells) => Find(cells, Symbols.Wild).Length >= Needed;

    protected override XElement Plain(int[] cells, MachineState state, Random random) => Spin(cells, Thrown(cells));

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        cells = WithoutScatters(cells);
        return [random.Next(4) == 0 ? FillReels(cells, random) : DropCoins(cells, random)];
    }

    static string Thrown(int[] cells) => $"198:{Pots}_{List(Find(cells, Symbols.Wild))}".TrimEnd('_');

    static XElement FillReels(int[] cells, Random random)
    {
        int[] reels = [.. SomeOf(Reels - 1, random.Next(1, 3), random).Select(reel => reel + 1)];      // never the first one
        return Drop(cells, $"{OntoReels}_{List(reels)}", WholeReels(reels.Select(reel => reel * Rows), Rows), random);
    }

    static XElement DropCoins(int[] cells, Random random)
    {
        int[] hit = [.. SomeOf(cells.Length, cells.Length, random).Where(cell => cells[cell] != Symbols.Wild).Take(random.Next(2, 5))];
        return Drop(cells, $"{OntoCells}_{string.Join('~', hit.Chunk(CoinsInStep).Select(List))}", hit, random);
    }

    /// <summary>One of the wilds may bring a jackpot.</summary>
    static XElement Drop(int[] cells, string way, int[] wilds, Random random)
    {
        string play = $"{Thrown(cells)}_{way}";
        return random.Weigh(s_jackpots) is < 0 and int jackpot
            ? Spin(cells, $"{play}_{wilds[^1]}_{jackpot}_{Coins(Stakes(jackpot))}", ("wilds", List(wilds)), ("prize", Stakes(jackpot)))
            : Spin(cells, play, ("wilds", List(wilds)));
    }
}
