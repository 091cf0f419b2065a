using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Respins; and in free spins wilds grow down to the foot of their reels.</summary>
sealed class LightningRespins : LinkRespins
{
    protected override int PlayType => 180;

    protected override string Tell(string respins, string end, int[] crowned, int[] raised, SortedDictionary<int, int> board) => $"180:{Pots}_{respins}_{end}";

    protected override XElement Free(int[] cells, MachineState state, Random random)
    {
        int[] tops = [.. Find(cells, Symbols.Wild).GroupBy(cell => cell / Rows, (_, wilds) => wilds.Max()).Where(top => top % Rows > 0)];
        int[] covered = [.. tops.SelectMany(top => Enumerable.Range(top - top % Rows, top % Rows))];
        foreach (int cell in covered.Where(cell => cells[cell] == Symbols.Scatter))
            cells[cell] = Symbols.Wild;
        return Spin(cells, tops.Length > 0 ? $"181:{List(tops.Select(top => $"{top}-{Symbols.Wild}-{top % Rows + 1}"))}" : null, ("wilds", List(covered)));
    }
}
