using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>A symbol that turns its reel wild; and in free spins the wilds are kept as diamonds, which fall onto the last one.</summary>
sealed class SpreadingWilds : DrawnGame
{
    const int Spreader = 14, Rows = 3, Places = 12;

    public override string Describe(MachineState state, long stake) => $"143:{state.Collected}";

    protected override bool Begins(int[] cells) => cells.Contains(Spreader);

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        int[] spreaders = Find(cells, Spreader), wilds = WholeReels(spreaders, Rows);
        foreach (int cell in wilds.Where(cell => cells[cell] == Symbols.Scatter))
            cells[cell] = Symbols.Wild;
        return [Spin(cells, null, ("isExpWild", List(spreaders)), ("wilds", List(wilds)))];
    }

    protected override XElement Free(int[] cells, MachineState state, Random random)
    {
        if (state.FreeLeft > 1)
        {
            state.Collected = Math.Min(Places, state.Collected + Find(cells, Symbols.Wild).Length);
            return Spin(cells);
        }
        string hit = List(SomeOf(cells.Length, state.Collected, random));
        state.Collected = 0;
        return Spin(WithoutScatters(cells), $"143:0_{hit}", ("wilds", hit));
    }
}
