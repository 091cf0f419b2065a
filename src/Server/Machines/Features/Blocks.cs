namespace Server.Machines.Features;

/// <summary>The three middle reels turn together, and stop on one symbol of 3 x 3 cells.</summary>
sealed class Blocks : Feature
{
    const int First = 3, Cells = 9;

    /// <summary>The number of its first piece, the symbol that it counts as, and how often it comes in a hundred spins.</summary>
    static readonly (int Piece, int Symbol, int Chance)[] s_blocks = [(Symbols.FirstPiece, 1, 30), (74, 5, 62), (83, Symbols.Wild, 8)];

    public override RoundSpin? Plan(Machine machine, bool isFreeSpin, string asked, Random random)
    {
        int[] cells = machine.ReelsFor(isFreeSpin).Draw(random);
        int luck = random.Next(100);
        (int piece, int symbol, _) = asked != "" ? s_blocks[^1] : s_blocks.First(block => (luck -= block.Chance) < 0);
        var counted = new Dictionary<int, (int, int)>();
        for (int i = 0; i < Cells; i++)
        {
            cells[First + i] = piece + i;
            counted[First + i] = (symbol, 1);
        }
        return new(new("spin")) { Icons = cells, Counted = counted };
    }
}
