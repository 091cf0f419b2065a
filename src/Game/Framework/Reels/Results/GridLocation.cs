using Game.Framework.Engine;

namespace Game.Framework.Reels.Results;

/// <summary>A cell of the reel panel; row 0 is the column's first.</summary>
public sealed record GridLocation(int colIndex = 0, int rowIndex = 0)
{
    /// <summary>The cells of some slot indexes, without those that lie on no column.</summary>
    public static List<GridLocation> Find(IEnumerable<int> slotIndexes)
    {
        var cells = new List<GridLocation>();
        foreach (int slotIndex in slotIndexes)
            if (NewSlotModel.Instance.FindIconColIndex(slotIndex) is { } cell)
                cells.Add(cell);
        return cells;
    }
}
