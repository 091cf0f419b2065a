using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.Framework.Engine;

/// <summary>Here: the cells of the current reel panel. A slot index counts them column by column, each from its row 0 on.</summary>
public partial class NewSlotModel
{
    readonly List<List<int>> _colIconIndexMap = [];

    public ColunmsConfigVo? colunmsConfig;
    public LinesConfigVo? lineConfigInfo;

    /// <summary>Cells of the columns, joined by "_".</summary>
    public string curSlotPanleCfg = "";

    public int ColCount => colunmsConfig?.colunms.Count ?? 0;

    public int GetColCount(int position) => colunmsConfig!.colunms[position].iconCount;

    /// <summary>Rows of the column with that configured index, or -1.</summary>
    public int GetColRowCount(int colIndex) =>
        colunmsConfig != null && colunmsConfig.colunmMaps.TryGetValue(colIndex, out ColunmConfig? column) ? column.iconCount : -1;

    public void UpdateColIndexMap()
    {
        _colIconIndexMap.Clear();
        int first = 0;
        foreach (int rows in new Fields(curSlotPanleCfg, '_', "lineCfgName").Ints())
        {
            _colIconIndexMap.Add([.. Enumerable.Range(first, rows)]);
            first += rows;
        }
    }

    /// <summary>The cell of a slot index, or null when no column holds it.</summary>
    public GridLocation? FindIconColIndex(int iconIndex)
    {
        for (int column = 0; column < _colIconIndexMap.Count; column++)
            if (_colIconIndexMap[column].IndexOf(iconIndex) is >= 0 and var row)
                return new(column, row);
        return null;
    }

    public List<GridLocation> FindColIcons(int colIndex) =>
        colIndex >= 0 && colIndex < _colIconIndexMap.Count
            ? [.. _colIconIndexMap[colIndex].Select((_, row) => new GridLocation(colIndex, row))]
            : [];

    public int TramsfornIconColIndex(GridLocation iconColIndex) =>
        iconColIndex.rowIndex + _colIconIndexMap.Take(iconColIndex.colIndex).Sum(column => column.Count);
}
