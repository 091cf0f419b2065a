namespace Server.Machines.Features.Games;

/// <summary>A rectangle of prize symbols on reels of three rows, which pays as one.</summary>
/// <param name="Corner">Its lowest cell on the left.</param>
readonly record struct Block(int Corner, int Rows, int Columns)
{
    const int ReelRows = 3, Reels = 5;

    /// <summary>All that are two cells wide and high at least, the largest first.</summary>
    static readonly Block[] s_large =
    [
        .. from corner in Enumerable.Range(0, ReelRows * Reels)
           from rows in Enumerable.Range(2, ReelRows - 1)
           from columns in Enumerable.Range(2, Reels - 1)
           where corner % ReelRows + rows <= ReelRows && corner / ReelRows + columns <= Reels
           orderby rows * columns descending
           select new Block(corner, rows, columns),
    ];

    public int Area => Rows * Columns;

    /// <summary>The game numbers a single cell by itself.</summary>
    public int Index => Area == 1 ? Corner : 1000 * Rows + 100 * Columns + Corner;

    IEnumerable<int> Cells
    {
        get
        {
            for (int cell = 0; cell < Area; cell++)
                yield return Corner + cell / Rows * ReelRows + cell % Rows;
        }
    }

    public static List<Block> Join(IEnumerable<int> cells)
    {
        (SortedSet<int> left, List<Block> blocks) = ([.. cells], []);
        foreach (Block block in s_large.Where(block => block.Cells.All(left.Contains)))
        {
            blocks.Add(block);
            left.ExceptWith(block.Cells);
        }
        return [.. left.Select(cell => new Block(cell, 1, 1)), .. Enumerable.Reverse(blocks)];
    }

    public override string ToString() => $"{Rows}x{Columns}~{Corner}~{Index}";
}
