using Game.Framework.Reels.Results;

namespace Game.Framework.Engine;

/// <summary>Here: columns, cells and symbols that play types except from what is usual.</summary>
public partial class NewSlotModel
{
    readonly List<int> _unGrayIconLs = [], _unRollCols = [], _unPlayAnimRewordIcon = [], topAnimGirdIndexLs = [], cantChangeIndexLs = [];
    readonly List<GridLocation> _unAppearAnimGrids = [], _unPlayAnimGrids = [];

    // ---- symbols that are never grey; two play types may ask for the same one

    public void AddUnGrayIcon(int icon) => _unGrayIconLs.Add(icon);

    public void RemoveUnGrayIcon(int icon) => _unGrayIconLs.Remove(icon);

    public bool CheckInUnGrayLs(int icon) => _unGrayIconLs.Contains(icon);

    // ---- columns that stand still

    public int UnRollColsCount => _unRollCols.Count;

    public void AddUnRollCols(int colIndex) => AddOnce(_unRollCols, colIndex);

    public void RemoveUnRollCols(int colIndex) => _unRollCols.Remove(colIndex);

    public void ResetUnRollCols() => _unRollCols.Clear();

    public bool CheckInUnRollCols(int colIndex) => _unRollCols.Contains(colIndex);

    // ---- cells whose symbols land without an animation

    public void AddUnAppearAnimGrid(GridLocation grid) => AddOnce(_unAppearAnimGrids, grid);

    public void CleanUnAppearAnimGrid() => _unAppearAnimGrids.Clear();

    public bool CheckInUnAppearAnimGrid(GridLocation grid) => _unAppearAnimGrids.Contains(grid);

    // ---- cells and symbols that win without an animation

    public void AddUnPlayAnimGrid(GridLocation grid) => AddOnce(_unPlayAnimGrids, grid);

    public void CleanUnPlayAnimGrid() => _unPlayAnimGrids.Clear();

    public bool CheckInUnPlayAnimGrid(GridLocation grid) => _unPlayAnimGrids.Contains(grid);

    public void AddUnPlayAnimRewordIcon(int icon) => AddOnce(_unPlayAnimRewordIcon, icon);

    public void CleanUnPlayAnimRewordIcon() => _unPlayAnimRewordIcon.Clear();

    public bool CheckInUnPlayRewordAnimIcon(int icon) => _unPlayAnimRewordIcon.Contains(icon);

    // ---- cells whose animation lies above the others

    public void AddGridAnimTop(int slotIndex) => topAnimGirdIndexLs.Add(slotIndex);

    public bool CheckGridAnimTop(int slotIndex) => topAnimGirdIndexLs.Contains(slotIndex);

    // ---- cells that keep their symbol during a spin

    public void AddIndexToCantChangeLs(int slotIndex) => cantChangeIndexLs.Add(slotIndex);

    public bool CheckIndexInCantChangeLs(int slotIndex) => cantChangeIndexLs.Contains(slotIndex);

    static void AddOnce<T>(List<T> list, T item)
    {
        if (!list.Contains(item))
            list.Add(item);
    }
}
