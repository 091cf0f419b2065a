using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Bolts on the first two reels switch the power on, and every coin on the other three pays.</summary>
sealed class PowerCoins : PrizeGame
{
    const int Bolt = 15, Rows = 3;

    public override string Describe(MachineState state, long stake) => $"189:{Jackpots}_";

    static bool HasPower(int[] cells) => cells[..Rows].Contains(Bolt) && cells[Rows..(2 * Rows)].Contains(Bolt);

    protected override bool Begins(int[] cells) => HasPower(cells) && cells.Contains(Symbol);

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random) => [Plain(cells, state, random)];

    protected override XElement Plain(int[] cells, MachineState state, Random random)
    {
        SortedDictionary<int, int> coins = DrawPrizes(cells, random);
        return HasPower(cells)
            ? Spin(cells, $"189:{Pots}_{List(Find(cells, Bolt))}_{Write(coins)}_2,3,4_{List(coins.Keys)}", ("pays", coins.Values.Sum(Stakes)))
            : Spin(cells, $"189:{Pots}__{Write(coins)}");
    }
}
