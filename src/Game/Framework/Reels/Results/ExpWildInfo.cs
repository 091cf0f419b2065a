namespace Game.Framework.Reels.Results;

/// <summary>Wilds that grow over their columns.</summary>
public class ExpWildInfo
{
    public List<int> needChangeCols = [];

    /// <summary>The cells to cover, by column and from row 0 on.</summary>
    public Dictionary<int, List<GridLocation>> colCovers = [];

    public ExpWildInfo(string dataStr)
    {
        foreach (IGrouping<int, GridLocation> column in GridLocation.Find(new Fields(dataStr, ',', "isExpWild").Ints()).GroupBy(cell => cell.colIndex))
        {
            needChangeCols.Add(column.Key);
            colCovers[column.Key] = [.. column.OrderBy(cell => cell.rowIndex)];
        }
    }

    public bool NeedChangeCheck(int colIndex) => needChangeCols.Contains(colIndex);
}
